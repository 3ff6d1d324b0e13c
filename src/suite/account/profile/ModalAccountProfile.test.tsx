/*
 * Edits a profile through the modal and reads the outcome from the store: the changed fields have
 * their new values, and the surname and email keep theirs.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getUserLoggedIn } from '@/suite/people/selectors';
import { renderScreen } from '@/test/renderScreen';

test('a profile is saved whole, once every field is right', async () => {
  const { store } = await renderScreen('ModalAccountProfile', {}, { as: 'leo' });
  const save = () => screen.getByRole('button', { name: 'Save' });
  const phoneNumber = screen.getByLabelText('Phone Number');
  // This number fails the form's rule, which keeps Save disabled; the one typed below, with +49,
  // passes.
  fireEvent.changeText(phoneNumber, '030 1234567');
  fireEvent(phoneNumber, 'blur');
  expect(save()).toBeDisabled();

  fireEvent.changeText(phoneNumber, '+49 (30) 123-4567');
  fireEvent.changeText(screen.getByLabelText('First Name'), 'Leonhard');
  fireEvent.press(save());
  // The second press comes before the first save is awaited, and the record must still end up
  // right.
  fireEvent.press(save());
  await waitFor(() =>
    expect(getUserLoggedIn(store.getState())).toMatchObject({
      email: 'leo@fernhill.example',
      name: 'Leonhard',
      phoneNumber: '+49 (30) 123-4567',
      surname: 'Brandt',
    }),
  );
});
