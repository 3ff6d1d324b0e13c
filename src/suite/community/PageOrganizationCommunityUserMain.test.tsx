/*
 * Tests the page of a single member: editing, removing, giving up one's own administrator role,
 * sending an invitation again and choosing a company. Memberships are opened by id, mostly as the
 * administrator nora, and changes that matter beyond the screen are read back from the service.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';
/**
 * Asks the service and not the store, so a change shown only on the screen can't pass for a saved
 * one.
 */
const getMemberships = async (fetchFromService: (path: string) => Promise<Response>) =>
  (await (await fetchFromService(`/organizations/v1.0/${organizationId}/memberships`)).json()).memberships;

test('an administrator makes a member an administrator, and removes them', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationCommunityUserMain',
    { membershipSelectedId: '6', organizationId },
    { as: 'nora' },
  );
  expect(await screen.findByRole('heading', { name: 'Jonas Weber' })).toBeTruthy();
  await tap('Edit');
  await tap('Role, Member');
  await tap('Administrator', 'radio');
  fireEvent.changeText(await screen.findByLabelText('Notes'), 'Has a key');
  // Somebody else puts him into a company meanwhile.
  await fetchFromService('/companies/v1.1/kiln-studio/memberships/6', { method: 'POST' });
  await tap('Save');
  // The modal closes only after the update has resolved, so once the field is gone the service can
  // be asked.
  await waitFor(() => expect(screen.queryByLabelText('Notes')).toBeNull());
  // The company was set after the form had been opened. Finding kiln-studio here proves that
  // saving the role and the notes didn't write the old, empty company back.
  expect(await getMemberships(fetchFromService)).toContainEqual(
    expect.objectContaining({
      companyRef: 'kiln-studio',
      notes: 'Has a key',
      roleType: 'ADMIN_ROLE_TYPE',
      userRef: 'jonas',
    }),
  );

  await tap('Delete');
  expect((await answerAlert('OK')).title).toBe('Delete Member');
  // Asked repeatedly, since the deletion may still be under way right after the confirmation.
  await waitFor(async () =>
    expect(await getMemberships(fetchFromService)).not.toContainEqual(expect.objectContaining({ userRef: 'jonas' })),
  );
});

// Membership 1 is nora's own, which is what makes the form ask before it saves.
test('an administrator who gives up the role is asked first, and then sees what members see', async () => {
  await renderScreen(
    'PageOrganizationCommunityUserMain',
    { membershipSelectedId: '1', organizationId },
    { as: 'nora' },
  );
  expect(await screen.findByText('Payments')).toBeTruthy();
  await tap('Edit');
  await tap('Role, Administrator');
  await tap('Member', 'radio');
  await tap('Save');
  expect((await answerAlert('OK')).title).toBe('Change Role');
  // The payments and the delete button disappear without the page being opened again, so it has to
  // follow the changed role by itself.
  await waitFor(() => expect(screen.queryByText('Payments')).toBeNull());
  expect(screen.getByRole('heading', { name: 'Nora Lind' })).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
});

test('only an administrator sends an invitation again', async () => {
  const props = { membershipSelectedId: '9', organizationId };
  const { unmount } = await renderScreen('PageOrganizationCommunityUserMain', props, { as: 'nora' });
  await tap('Resend Invite');
  expect(await screen.findByText('Invite sent.')).toBeTruthy();
  // The first screen has to go before leo's is rendered, or its button could still be found.
  unmount();
  await renderScreen('PageOrganizationCommunityUserMain', props, { as: 'leo' });
  expect(await screen.findByText(/was invited, but the account isn't yet activated/)).toBeTruthy();
  // Checked after the text about the invitation has appeared, when the page is known to have
  // loaded.
  expect(screen.queryByRole('button', { name: 'Resend Invite' })).toBeNull();
});

test('a member without a company gets one', async () => {
  await renderScreen(
    'PageOrganizationCommunityUserMain',
    { membershipSelectedId: '7', organizationId },
    { as: 'nora' },
  );
  // The role narrows the match to the link on the page; the company is then tapped by its name in
  // the selection.
  await tap('Select Company', 'link');
  await tap('Kiln Studio');
  expect(await screen.findByRole('link', { name: 'Kiln Studio' })).toBeTruthy();
});
