/*
 * Edits the signed-in person's own profile in a modal. OwnRecord hands over the record, and
 * useProfileForm makes one form and one photo field from it. The field groups share that single
 * profile object, so they all write to the same values, and Save sends the edit and then closes
 * the modal.
 */
import { useIntl } from 'react-intl';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { User } from '@/suite/people/types';
import { fetchUserUpdate } from '../requests';
import { OwnRecord } from './OwnRecord';
import { ProfileAbout, ProfilePhoneNumber, ProfilePhotoAndName, useProfileForm } from './ProfileFields';

export default function ModalAccountProfile() {
  return <OwnRecord render={(user) => <ProfileForm user={user} />} />;
}

function ProfileForm({ user }: { user: User }) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const profile = useProfileForm(user);
  const { form } = profile;
  const save = () =>
    form.submit(async (_, edit) => {
      // Only the edit is passed, not a whole user. If the update rejects, close is skipped and the
      // modal stays open with what was typed.
      await dispatch(fetchUserUpdate({ edit, userRef: user.id }));
      await close();
    });
  return (
    <>
      <NavBarForModals rightButtons={[saveButton('NAVBAR_BUTTON_ACCOUNT_INFO_SAVE', save, form.canSubmit)]} />
      <ModalBodyKeyboardAwareScrollView>
        <ProfilePhotoAndName profile={profile} />
        <ProfileAbout profile={profile} />
        <ProfilePhoneNumber profile={profile} />
        <ConnectedEmail />
      </ModalBodyKeyboardAwareScrollView>
    </>
  );
}

/** Only shown: it is changed on a page of its own. */
function ConnectedEmail() {
  const intl = useIntl();
  // Comes from the settings slice and not from the user that fills the form, so it is no field of
  // the form and no part of its edit.
  const email = useAppSelector(({ settingsReducers }) => settingsReducers.email);
  // The page's title is a message of its own, put into the footer's sentence as a value, so the
  // footer names the page as that message does in the current language.
  const privacyAndSecurity = intl.formatMessage({
    id: 'suite-page-account-privacy-and-security-title',
    defaultMessage: 'Privacy and Security',
  });
  return (
    <SectionGroup
      footer={intl.formatMessage(
        { defaultMessage: 'Change the email on {privacyAndSecurity} page.' },
        { privacyAndSecurity },
      )}
    >
      <ListItemLabelValue
        iconLeftNameAndroid="email"
        label={intl.formatMessage({ defaultMessage: 'Email' })}
        value={email}
      />
    </SectionGroup>
  );
}
