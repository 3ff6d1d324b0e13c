/*
 * Makes the same four choices on both screens that offer them and then reads the record back from
 * the service. That checks the value stored for each label, and not only what the screen shows as
 * selected.
 */
import { waitFor } from '@testing-library/react-native';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

test.each([
  ['the account', 'ModalAccountPrivacy', 'Save'],
  ['the welcome', 'ModalApplicationWelcome', 'Continue'],
] as const)('each choice of privacy in %s is saved as what it says', async (_, name, button) => {
  // Both screens are given the same props, although the account's modal takes none.
  const props = { step: 'STEP_4_PRIVACY_VISIBILITY', userLoggedIn: { id: 'leo' } } as const;
  const { fetchFromService } = await renderScreen(name, props, { as: 'leo' });
  for (const [row, choice] of [
    [/^Email Visibility/, 'Public'],
    [/^Phone Number Visibility/, 'Administrators'],
    [/^Title Visibility in Bookings/, 'Company Members'],
    [/^Name Visibility in Bookings/, 'Network Members'],
  ] as const) {
    await tap(row);
    await tap(choice, 'radio');
  }
  await tap(button);
  await waitFor(async () =>
    expect((await (await fetchFromService('/users/v1.0/leo')).json()).user).toMatchObject({
      bookingTitleVisibilityType: 'company',
      emailVisibilityType: 'public',
      phoneNumberVisibilityType: 'admins',
      profileInBookingsVisibility: 'USER_PROFILE_IN_BOOKINGS_VISIBILITY_NETWORK',
    }),
  );
});
