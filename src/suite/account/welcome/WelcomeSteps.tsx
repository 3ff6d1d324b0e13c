/*
 * Holds the steps of the welcome that are read rather than filled in, each drawn by
 * `WelcomePicture` as paragraphs over a single button. The greeting and the farewell pass the tap
 * straight on. The privacy and terms steps first send the consent and go on only when that has
 * succeeded, with the button shown as loading meanwhile. Which step follows is left to the caller.
 */
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { openURLEmbedded } from '@/components/feedback/openURL';
import { useAction } from '@/components/helpers/useAction';
import { Door } from '@/components/illustrations/Door';
import { ImageByUrl } from '@/components/media/ImageByUrl';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNetworkTitle } from '@/suite/organizations/selectors';
import { getAppPrivacyUrl, getAppTermsUrl } from '../legal-links';
import { fetchSettingsPrivacyContsent, fetchSettingsTermsContsent } from '../requests';
import { WelcomePicture } from './WelcomeBody';

interface Props {
  onContinue: () => void;
}

/**
 * A hook because it calls `useIntl`, so it has to be called at the top level of a component and
 * not under a condition.
 */
function useContinue() {
  const intl = useIntl();
  return intl.formatMessage({ defaultMessage: 'Continue' });
}

/**
 * Goes into `formatMessage` as a value, which makes the result a list of nodes instead of a
 * string. That is why each use sets a `key`.
 */
function LegalLink({ label, url }: { label: string; url: string }) {
  return (
    <ActionLinkBlue href={url} hrefOpenMobile={openURLEmbedded}>
      {label}
    </ActionLinkBlue>
  );
}

/**
 * Records nothing. `getWelcomeStep` goes by the privacy consent, so whoever leaves before giving
 * it begins here again.
 */
export function StepWelcome({ onContinue }: Props) {
  const intl = useIntl();
  const label = useContinue();
  const networkTitle = useAppSelector(getNetworkTitle);
  // Undefined both without a config and with one that names no logo; the step then has no image.
  const logoUrl = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig?.logoUrl);
  return (
    <WelcomePicture
      button={{ label, onTap: onContinue }}
      image={logoUrl ? <ImageByUrl style={styles.logo} styleHeight={80} styleWidth={80} url={logoUrl} /> : undefined}
      paragraphs={[
        intl.formatMessage({
          defaultMessage:
            'This app allows you to discover and get our products and services, participate in the community, and much more.',
        }),
        intl.formatMessage({ defaultMessage: "We'll walk you through a few simple steps to get started." }),
      ]}
      title={intl.formatMessage({ defaultMessage: 'Welcome to {networkTitle}' }, { networkTitle })}
    />
  );
}

export function StepPrivacy({ onContinue }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const label = useContinue();
  const url = useAppSelector(getAppPrivacyUrl);
  // `onContinue` hangs on the `then`, so a rejected request leaves the person at this step, free
  // to tap again.
  const consent = useAction(() => dispatch(fetchSettingsPrivacyContsent()).then(onContinue));
  // Both links read the same in English and lead to the same url. They have separate message ids
  // because other languages may inflect the term, one form for “outlined in the …” and another for
  // “agree to the …”.
  const privacyPolicyLocative = (
    <LegalLink
      key="locative"
      label={intl.formatMessage({ id: 'privacy-policy-locative', defaultMessage: 'Privacy Policy' })}
      url={url}
    />
  );
  const privacyPolicyInstrumental = (
    <LegalLink
      key="instrumental"
      label={intl.formatMessage({ id: 'privacy-policy-instrumental', defaultMessage: 'Privacy Policy' })}
      url={url}
    />
  );
  // `WelcomePicture` puts a break before each paragraph but the first, so these three become five
  // pieces of one text: paragraph, break, paragraph, break, paragraph.
  return (
    <WelcomePicture
      button={{ isLoading: consent.isRunning, label, onTap: consent.run }}
      image={<Door scene="privacy" />}
      paragraphs={[
        intl.formatMessage(
          {
            defaultMessage:
              'We use your information to enable features, personalize your experience, fulfill orders and services you request, and for other purposes outlined in the {privacyPolicyLocative}.',
          },
          { privacyPolicyLocative },
        ),
        intl.formatMessage({
          defaultMessage: 'You may receive email notifications from us and can opt out at any time.',
        }),
        intl.formatMessage(
          {
            defaultMessage:
              'By tapping Continue you confirm that you have carefully read and agree to the {privacyPolicyInstrumental}.',
          },
          { privacyPolicyInstrumental },
        ),
      ]}
      title={intl.formatMessage({ defaultMessage: 'Data & Privacy' })}
    />
  );
}

/**
 * The last thing that `getWelcomeStep` asks for. Whoever already has a name and a privacy consent
 * begins right here.
 */
export function StepTerms({ onContinue }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const label = useContinue();
  const url = useAppSelector(getAppTermsUrl);
  const consent = useAction(() => dispatch(fetchSettingsTermsContsent()).then(onContinue));
  // Serves as the heading and as the label of the first link. The link after “agree to the” has a
  // message id of its own, so that it can be inflected without changing the heading.
  const title = intl.formatMessage({ defaultMessage: 'Terms of Use' });
  const termsInstrumental = (
    <LegalLink
      key="instrumental"
      label={intl.formatMessage({ id: 'terms-of-use-instrumental', defaultMessage: 'Terms of Use' })}
      url={url}
    />
  );
  return (
    <WelcomePicture
      button={{ isLoading: consent.isRunning, label, onTap: consent.run }}
      image={<Door scene="terms" />}
      paragraphs={[
        intl.formatMessage(
          {
            defaultMessage:
              'Our {terms} govern your access to and use of our services, including our website, apps, email notifications, and other stuff.',
          },
          { terms: <LegalLink key="terms" label={title} url={url} /> },
        ),
        intl.formatMessage(
          {
            defaultMessage:
              'By tapping Continue you confirm that you have carefully read and agree to the {termsInstrumental}.',
          },
          { termsInstrumental },
        ),
      ]}
      title={title}
    />
  );
}

/**
 * Never what `getWelcomeStep` returns, as nothing is owed any more: a person comes here by
 * agreeing to the terms.
 */
export function StepDone({ onDone }: { onDone: () => void }) {
  const intl = useIntl();
  return (
    <WelcomePicture
      button={{ label: intl.formatMessage({ defaultMessage: 'Done' }), onTap: onDone }}
      image={<Door scene="lounge" />}
      paragraphs={[
        intl.formatMessage({
          defaultMessage:
            'Look around the app and let us know if you have any questions. You can find our contacts and guides on the Information page.',
        }),
      ]}
      title={intl.formatMessage({ defaultMessage: "You're All Set" })}
    />
  );
}

const styles = StyleSheet.create({ logo: { borderRadius: 16 } });
