/*
 * Lets the person change their e-mail and privacy settings, end their other sessions and delete
 * the account. The sections are independent and read what they need from the store, which the
 * settings request on opening brings up to date. Both destructive buttons work alike: a tap asks
 * for confirmation, the confirmed action disables the button while it runs, and a message follows
 * if it succeeds.
 */
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { alertSuccess } from '@/components/feedback/alerts';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { SectionButton } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getUserRef } from '@/suite/people/selectors';
import { fetchSessionSignoutOther, fetchSettingsGet, fetchUserDelete } from './requests';

export default function PageAccountPrivacyAndSecurity() {
  // The e-mail may have been changed on another device.
  useRequest(() => fetchSettingsGet(), {});
  return (
    <PageBodySafeAreaScrollView>
      <EmailAndPrivacy />
      <OtherSessions />
      <AccountDeletion />
    </PageBodySafeAreaScrollView>
  );
}

/**
 * Shows the e-mail and privacy rows in one section or in two, depending on whether an address is
 * connected.
 */
function EmailAndPrivacy() {
  const intl = useIntl();
  const { openModal } = useScreen();
  const email = useAppSelector(({ settingsReducers }) => settingsReducers.email);
  const notConnected = intl.formatMessage({
    id: 'suite-page-account-privacy-and-security-email-value-not-connected',
    defaultMessage: 'Not connected',
  });
  // Built once for both layouts. The border is drawn only with an address, as only then does the
  // privacy row follow within the same section. An empty address is treated like a missing one
  // here, in the value shown and in the choice of layout.
  const emailRow = (
    <ButtonFull
      iconLeftNameAndroid="email"
      isBorderBottom={Boolean(email)}
      label={intl.formatMessage({ defaultMessage: 'Email' })}
      onTap={() => openModal('ModalAccountEmailEdit')}
      value={email || notConnected}
    />
  );
  const privacyRow = (
    <ButtonFull
      iconLeftNameAndroid="visibility"
      label={intl.formatMessage({
        id: 'suite-page-account-privacy-and-security-button-privacy',
        defaultMessage: 'Privacy',
      })}
      onTap={() => openModal('ModalAccountPrivacy')}
    />
  );
  if (email) {
    return (
      <SectionGroup>
        {emailRow}
        {privacyRow}
      </SectionGroup>
    );
  }
  // The notice is the footer of a section, so the e-mail row needs a section to itself; otherwise
  // the notice would stand below the privacy row.
  return (
    <>
      <SectionGroup
        footer={intl.formatMessage({
          id: 'suite-page-account-privacy-and-security-email-notice',
          defaultMessage: 'Connect your email to login to your account.',
        })}
      >
        {emailRow}
      </SectionGroup>
      <SectionGroup>{privacyRow}</SectionGroup>
    </>
  );
}

/**
 * Ends the sessions on other devices and browsers; this one goes on.
 */
function OtherSessions() {
  const intl = useIntl();
  const confirm = useConfirmation();
  const logOut = useAction(async () => {
    // Called directly, without a dispatch, unlike the deletion below. If it rejects, the success
    // message is skipped.
    await fetchSessionSignoutOther();
    alertSuccess({
      text: intl.formatMessage({
        id: 'suite-alerts-success-sessions-other-signed-out',
        defaultMessage: 'You have been signed out of all other sessions.',
      }),
    });
  });
  // Serves as the button's label and as the title of the question.
  const label = intl.formatMessage({
    id: 'suite-page-account-privacy-and-security-sessions-button',
    defaultMessage: 'Log Out',
  });
  const text = intl.formatMessage({ defaultMessage: 'Are you sure you want to log out of all other sessions?' });
  return (
    <SectionButton
      footer={intl.formatMessage({
        defaultMessage:
          'This will log you out on all devices and browsers where you previously logged in, except this one.',
      })}
      header={intl.formatMessage({
        id: 'suite-page-account-privacy-and-security-sessions-title',
        defaultMessage: 'Other Sessions',
      })}
      isDestructive
      isDisabled={logOut.isRunning}
      label={label}
      onTap={() => confirm({ text, title: label }, logOut.run)}
      typeAndroid="outlined"
    />
  );
}

/**
 * Deletes the account for good. No navigation is needed here: once the store has no `userRef`, the
 * request to log in appears on this screen.
 */
function AccountDeletion() {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  // The request takes a string, while the store has no `userRef` for somebody signed out, which is
  // also the state after a deletion.
  const userRef = useAppSelector(getUserRef) ?? '';
  const deletion = useAction(async () => {
    // Awaited before the message, so nobody reads that their account is gone when the service
    // refused. The message doesn't depend on this section still being in view, which matters
    // because the person is signed out by then.
    await dispatch(fetchUserDelete({ userRef }));
    alertSuccess({ text: intl.formatMessage({ defaultMessage: 'You have deleted your account.' }) });
  });
  // Says that there is no way back, since this question is the only step between the tap and the
  // deletion.
  const question = {
    text: intl.formatMessage({
      defaultMessage:
        'Are you sure you want to delete your account along with all personal data? This action is irreversible.',
    }),
    title: intl.formatMessage({ defaultMessage: 'Delete Account' }),
  };
  return (
    <SectionButton
      footer={intl.formatMessage({ defaultMessage: 'Delete your account along with all personal data.' })}
      header={intl.formatMessage({ defaultMessage: 'Account' })}
      isDestructive
      isDisabled={deletion.isRunning}
      label={intl.formatMessage({ defaultMessage: 'Delete' })}
      onTap={() => confirm(question, deletion.run)}
      typeAndroid="outlined"
    />
  );
}
