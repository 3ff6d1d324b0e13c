import { ModalBodyScrollView, NavBarForModals, saveButton, useForm } from '../../../components';
import { useScreen } from '../../../navigation/useScreen';
import { useAppDispatch } from '../../../store/store';
import { fetchUserUpdate } from '../requests';
import type { User } from '../types';
import { OwnRecord } from './OwnRecord';
import { getPrivacyValues, PrivacyFields } from './PrivacyFields';

export default function ModalAccountPrivacy() {
  return <OwnRecord render={(user) => <PrivacyForm user={user} />} />;
}

function PrivacyForm({ user }: { user: User }) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const form = useForm({ initial: getPrivacyValues(user) });
  const save = () =>
    form.submit(async (values) => {
      await dispatch(fetchUserUpdate({ user: { ...user, ...values }, userRef: user.id }));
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
