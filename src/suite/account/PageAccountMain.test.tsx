import { act, fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import { renderScreen } from '../../test/renderScreen';

test('the app is shared by one short link, however often', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  const { fetchFromService } = await renderScreen('PageAccountMain', {}, { as: 'leo' });
  const fetchSpy = jest.fn(fetchFromService);
  globalThis.fetch = fetchSpy as typeof fetch;

  const tapShare = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Share Fernhill' })));
  await tapShare();
  await tapShare();
  expect(share).toHaveBeenCalledTimes(2);
  expect(share.mock.lastCall?.[0].message).toMatch(
    /^Hey, I'm inviting you to join me on the Fernhill app\..* http\S+$/,
  );
  expect(fetchSpy).toHaveBeenCalledTimes(1);
});
