/*
 * The main account screen: the person's name and photo, ways to the other account screens, the
 * legal texts, sharing the app and logging out. The person shown comes from the store, and opening
 * the screen asks the service for them anew. Tapped rows open a modal, a page or an embedded
 * browser, while logging out and sharing run as actions that talk to the service.
 */
import { defineMessage, useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { openURLEmbedded } from '@/components/feedback/openURL';
import { useShareLink } from '@/components/feedback/useShareLink';
import { useAction } from '@/components/helpers/useAction';
import { menuButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { getBuildNumber, getVersion } from '@/platform/device';
import { FETCH_FAILURE_UNAUTHORIZED, toTypedError } from '@/store/errors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { useTrackEvent } from '@/store/useUsageEvents';
import { getNetworkId, getNetworkTitle } from '@/suite/organizations/selectors';
import { getFullName } from '@/suite/people/names';
import { getUserLoggedIn, getUserRef } from '@/suite/people/selectors';
import { getAppPrivacyUrl, getAppTermsUrl } from './legal-links';
import { ProfileHead } from './ProfileHead';
import { fetchAccountLogout, fetchUserGet } from './requests';

const logOutText = defineMessage({ id: 'suite-page-account-info-log-out', defaultMessage: 'Log out' });

/** Whoever the service no longer knows wanted just that. */
function throwUnlessSignedOut(error: unknown) {
  // A log-out refused as unauthorized means that the session is already gone, so it counts as
  // done. Any other error, such as a lost connection, is thrown again and must reach the caller,
  // or the person would believe they were logged out.
  if (toTypedError(error).type !== FETCH_FAILURE_UNAUTHORIZED) throw error;
}

export default function PageAccountMain() {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const user = useAppSelector(getUserLoggedIn);
  const userRef = useAppSelector(getUserRef);
  // Signed out there is no `userRef` to ask for, so undefined takes the place of the arguments.
  useRequest(fetchUserGet, userRef ? { userRef } : undefined);
  // The `catch` belongs inside the action, so that an expected refusal is settled before
  // `useAction` sees the outcome.
  const logOut = useAction(() => dispatch(fetchAccountLogout()).catch(throwUnlessSignedOut));
  // Version 3.4.0 with build 218 reads "3.4.0 (218)".
  const version = `${getVersion()} (${getBuildNumber()})`;
  return (
    <>
      <NavBarForPages rightButtons={[menuButton('NAVBAR_BUTTON_ACCOUNT_MAIN_LOG_OUT', logOutText, logOut.run)]} />
      <PageBodySafeAreaScrollView>
        <ProfileHead name={getFullName(user)} photoUrl={user?.photoUrl} />
        <Pages />
        <LegalPages />
        <SectionGroup
          footer={intl.formatMessage(
            { id: 'suite-page-account-main-version', defaultMessage: 'Version {version}' },
            { version },
          )}
        >
          <ShareApp />
        </SectionGroup>
      </PageBodySafeAreaScrollView>
    </>
  );
}

/**
 * The profile is a modal and has no `href`; the three pages have one next to their `onTap`, and
 * both must name the same screen. A border separates a row from the next, so the last row goes
 * without.
 */
function Pages() {
  const intl = useIntl();
  const { openModal, openPage } = useScreen();
  return (
    <SectionGroup>
      <ButtonFull
        isBorderBottom
        label={intl.formatMessage({
          id: 'suite-page-account-main-profile-description',
          defaultMessage: 'Name, Phone Number, About',
        })}
        onTap={() => openModal('ModalAccountProfile')}
      />
      <ButtonFull
        href={getHref('PageAccountPaymentMethods')}
        isBorderBottom
        label={intl.formatMessage({ defaultMessage: 'Payment Methods' })}
        onTap={() => openPage('PageAccountPaymentMethods')}
      />
      <ButtonFull
        href={getHref('PageAccountCalendarSync')}
        isBorderBottom
        label={intl.formatMessage({ id: 'suite-page-account-main-calendar-sync', defaultMessage: 'Calendar Sync' })}
        onTap={() => openPage('PageAccountCalendarSync')}
      />
      <ButtonFull
        href={getHref('PageAccountPrivacyAndSecurity')}
        label={intl.formatMessage({
          id: 'suite-page-account-main-privacy-and-security-title',
          defaultMessage: 'Privacy and Security',
        })}
        onTap={() => openPage('PageAccountPrivacyAndSecurity')}
      />
    </SectionGroup>
  );
}

/**
 * Both addresses come from the store rather than from constants. Each is used twice, as the row's
 * `href` and for opening it embedded on a tap, so the two can't lead to different texts.
 */
function LegalPages() {
  const intl = useIntl();
  const privacyUrl = useAppSelector(getAppPrivacyUrl);
  const termsUrl = useAppSelector(getAppTermsUrl);
  return (
    <SectionGroup>
      <ButtonFull
        href={privacyUrl}
        isBorderBottom
        label={intl.formatMessage({ defaultMessage: 'Privacy Policy' })}
        onTap={() => openURLEmbedded(privacyUrl)}
      />
      <ButtonFull
        href={termsUrl}
        label={intl.formatMessage({ defaultMessage: 'Terms of Use' })}
        onTap={() => openURLEmbedded(termsUrl)}
      />
    </SectionGroup>
  );
}

/**
 * Invites others to the app under the title of the current network. The link isn't known here:
 * `useShareLink` gets it and the row shows as loading until that is done.
 */
function ShareApp() {
  const intl = useIntl();
  const appTitle = useAppSelector(getNetworkTitle);
  const networkRef = useAppSelector(getNetworkId);
  const track = useTrackEvent();
  const shareLink = useShareLink();
  // Ends in "Download it here." because the link is put right behind this text when it is shared.
  const invitation = intl.formatMessage(
    { defaultMessage: "Hey, I'm inviting you to join me on the {appTitle} app. Download it here." },
    { appTitle },
  );
  // The tap is tracked before there is a link, so the event also counts shares that fail or are
  // cancelled.
  const share = () => {
    track('AMPLITUDE_EVENT_ACCOUNT_MAIN_SHARE_APP_TAP');
    // Nothing waits for the promise, hence `void`; progress shows through `isRunning`. The network
    // goes along so that the link is made for its app.
    void shareLink.run(invitation, { networkRef, type: 'appLink' });
  };
  return (
    <ButtonFull
      iconRightNameAndroid="share"
      isLoading={shareLink.isRunning}
      label={intl.formatMessage({ defaultMessage: 'Share {appTitle}' }, { appTitle })}
      onTap={share}
    />
  );
}
