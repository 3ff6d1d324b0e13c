/*
 * Opens the same guide as a member and then as an administrator, to check who can delete it and
 * that the deletion reaches the store.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';

const guide = { guideId: 'coffee', organizationId: 'old-brewery' };

test('an administrator deletes a guide, and members can’t', async () => {
  const member = await renderScreen('PageOrganizationInformationGuideMain', guide, { as: 'leo' });
  // Has to come before the checks for absent buttons: those don't wait, and would also pass while
  // the guide is still loading.
  expect(await screen.findByRole('heading', { name: 'The coffee machine' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
  expect(screen.queryByRole('button', { name: 'Edit' })).toBeNull();
  member.unmount();

  const { store } = await renderScreen('PageOrganizationInformationGuideMain', guide, { as: 'nora' });
  fireEvent.press(await screen.findByRole('button', { name: 'Delete' }));
  await answerAlert('OK');
  await waitFor(() => expect(store.getState().guidesReducers.guides).toEqual([]));
});
