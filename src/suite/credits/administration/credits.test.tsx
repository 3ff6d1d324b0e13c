/*
 * Runs the administrators' credit screens from tap to result: first a member's balances, then the
 * packages on sale. Each test signs in as an administrator and goes through the real forms. The
 * steps build on each other, so an amount changed early shifts the numbers expected later.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';

test('an administrator gives credits that lapse, and takes no more than there are', async () => {
  const props = { membershipSelectedId: '2', organizationId };
  const { fetchFromService } = await renderScreen('PageOrganizationCommunityUserCredits', props, { as: 'nora' });
  await screen.findByText('✦ 24');
  await tap('Expiring +');
  fireEvent.changeText(await screen.findByDisplayValue('10'), '2.5');
  await tap('Give');
  // The expiring part goes from 8 to 10.5 with the 2.5 given, and the total from 24 to 26.5. The
  // permanent part stays at 16.
  expect(await screen.findByText('✦ 10.5')).toBeOnTheScreen();
  expect(screen.getByText('✦ 26.5')).toBeOnTheScreen();

  await tap('Permanent -');
  // One more than the 16 permanent credits, although the total of 26.5 would cover it.
  fireEvent.changeText(await screen.findByDisplayValue('10'), '17');
  await tap('Charge');
  expect((await answerAlert('OK')).text).toBe("You can't charge more that the member has.");
  fireEvent.changeText(screen.getByDisplayValue('17'), '16');
  await tap('Charge');
  expect(await screen.findByText('✦ 0')).toBeOnTheScreen();
  // With no permanent credits left, the total and the expiring part show the same amount.
  expect(screen.getAllByText('✦ 10.5')).toHaveLength(2);
  const path = `/transactions/v1.2/credits?organizationRef=${organizationId}&userRef=leo`;
  const { transactionsCredits } = await (await fetchFromService(path)).json();
  // The latest comes first. The two entries stand next to each other, so the refused charge of 17
  // left none.
  expect(transactionsCredits.slice(0, 2)).toMatchObject([
    { amount: -16, type: 'TRANSACTION_CREDITS_TYPE_CHARGE_ADMIN_PERMANENT' },
    { amount: 2.5, type: 'TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_EXPIRING' },
  ]);
});

test('an administrator sells a new package of credits, changes its price and takes it back', async () => {
  await renderScreen('PageOrganizationCommunityCreditOptionsMain', { organizationId }, { as: 'nora' });
  await screen.findByText('€150.00');
  await tap('Create Credit Option');
  fireEvent.changeText(await screen.findByLabelText('Credits, ✦'), '12.5');
  fireEvent.changeText(screen.getByLabelText('Price, €'), '20');
  await tap('Save');
  await tap('✦ 12.5, €20.00');
  await tap('Edit');
  // Zero is a valid price, so a package can be free.
  fireEvent.changeText(await screen.findByLabelText('Price, €'), '0');
  await tap('Save');
  expect(await screen.findByText('€0.00')).toBeOnTheScreen();
  await tap('Delete');
  await answerAlert('OK');
  expect(await screen.findByText('€150.00')).toBeOnTheScreen();
  expect(screen.queryByText('✦ 12.5')).toBeNull();
});
