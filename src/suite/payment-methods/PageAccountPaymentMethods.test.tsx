/*
 * Deletes a saved card on the account's page in two attempts: after a refused question the card
 * stays, after a confirmed one the page says that there are no methods.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';

test('a saved card is deleted after a question', async () => {
  await renderScreen('PageAccountPaymentMethods', {}, { as: 'leo' });
  const remove = await screen.findByRole('button', { name: /^Delete, / });
  fireEvent.press(remove);
  await answerAlert('Cancel');
  expect(remove).toBeOnTheScreen();

  fireEvent.press(remove);
  expect((await answerAlert('OK')).title).toBe('Delete Payment Method');
  expect(await screen.findByText('No Payment Methods')).toBeOnTheScreen();
});
