/*
 * Lets the signed-in person choose who sees their details. OwnRecord supplies the user,
 * PrivacyForm takes the visibility values from it into a form, and PrivacyFields reports each
 * choice back through form.change. Saving passes the edit to fetchUserUpdate and then closes the
 * modal.
 */
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { User } from '@/suite/people/types';
import { fetchUserUpdate } from '../requests';
import { OwnRecord } from './OwnRecord';
import { getPrivacyValues, PrivacyFields } from './PrivacyFields';

export default function ModalAccountPrivacy() {
  return <OwnRecord render={(user) => <PrivacyForm user={user} />} />;
}

function PrivacyForm({ user }: { user: User }) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const form = useForm({ initial: getPrivacyValues(user), record: user });
  const save = () =>
    form.submit(async (_, edit) => {
      // Awaited before close, so a rejected update leaves the modal open with the choices still in
      // it.
      await dispatch(fetchUserUpdate({ edit, userRef: user.id }));
      await close();
    });
  return (
    <>
      <NavBarForModals rightButtons={[saveButton('NAVBAR_BUTTON_ACCOUNT_PRIVACY_SAVE', save, form.canSubmit)]} />
      <ModalBodyScrollView>
        <PrivacyFields onChange={form.change} values={form.values} />
      </ModalBodyScrollView>
    </>
  );
}
