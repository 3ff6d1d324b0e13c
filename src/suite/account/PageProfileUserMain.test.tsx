import { screen } from '@testing-library/react-native';
import { renderScreen } from '../../test/renderScreen';

test('shows what the service tells of a person', async () => {
  await renderScreen('PageProfileUserMain', { userId: 'leo' }, { as: 'nora' });
  expect(await screen.findByRole('heading', { name: 'Leo Brandt' })).toBeTruthy();
  expect(screen.getByRole('button', { name: /leo@fernhill\.example/ })).toBeTruthy();
});

test('says so when there is no such person, and when nobody may ask', async () => {
  await renderScreen('PageProfileUserMain', { userId: 'nobody' });
  expect(await screen.findByText('This member may not exist or may have been removed.')).toBeTruthy();
});
