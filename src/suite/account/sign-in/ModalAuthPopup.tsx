import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { useAction } from '@/components/helpers/useAction';
import { useIsOpen } from '@/components/helpers/useIsOpen';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { useScreen } from '@/navigation/useScreen';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { type TypedError, toTypedError } from '@/store/errors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNetworkId, getNetworkTitle } from '@/suite/organizations/selectors';
import { getIsSignedIn } from '@/suite/people/selectors';
import { fetchAuthEmailCodeRequest, fetchAuthEmailCodeValidateLogin, fetchSettingsGet } from '../requests';
import { openWelcomeIfNeeded } from '../welcome/welcome';
import { AuthStepCode } from './AuthStepCode';
import { AuthStepEmail } from './AuthStepEmail';

interface Props {
  /** What the person had tapped: it runs once they are signed in and welcomed. */
  callbackOnAuthSuccess?: () => void;
  /** From a sign-in link, which signs in by itself when it has a `hash` as well. */
  email?: string;
  hash?: string;
}

/** A link that arrives while it is open starts it anew. */
export default function ModalAuthPopup(props: Props) {
  return <AuthPopup key={`${props.email} ${props.hash}`} {...props} />;
}

function AuthPopup({ callbackOnAuthSuccess, email: emailOfLink = '', hash }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const networkId = useAppSelector(getNetworkId);
  const title = useAppSelector(getNetworkTitle);
  const [email, setEmail] = useState(emailOfLink);
  const [step, setStep] = useState<'link' | 'email' | 'code'>(emailOfLink && hash ? 'link' : 'email');
  const [failure, setFailure] = useState<TypedError>();
  const isOpen = useIsOpen();

  /** The session is open by then: only the settings tell the app whose it is. */
  const enter = useAction(
    async () => {
      const settings = await dispatch(fetchSettingsGet()).catch(() => dispatch(fetchSettingsGet()));
      // Whoever has left meanwhile is signed in all the same, but no longer wants what they had tapped.
      if (isOpen.current) await close(() => openWelcomeIfNeeded(settings, callbackOnAuthSuccess));
      else openWelcomeIfNeeded(settings);
    },
    { onError: (error) => setFailure(toTypedError(error)) },
  );
  // In another tab, by the mail's link.
  const isSignedIn = useAppSelector(getIsSignedIn);
  const goOn = useEffectEvent(() => void enter.run());
  useEffect(() => {
    if (isSignedIn) goOn();
  }, [isSignedIn]);

  const signIn = async (proof: { code: string } | { hash: string }) => {
    const request = { email, locale: intl.locale, networkId, ...proof };
    await dispatch(fetchAuthEmailCodeValidateLogin(request)).catch(async (error) => {
      // The session may be open, though its answer got lost: the code counts only once.
      await dispatch(fetchSettingsGet()).catch(() => {
        throw error;
      });
    });
    await enter.run();
  };
  const requestCode = (address: string) => dispatch(fetchAuthEmailCodeRequest({ email: address, networkId }));

  const signInByLink = useEffectEvent(() => {
    if (step === 'link' && hash) signIn({ hash }).catch(() => setStep('email'));
  });
  useEffect(() => signInByLink(), []);

  const renderStep = () => {
    if (failure && !enter.isRunning) {
      return <PageBodyError onRetry={enter.run} text={getErrorTypeForSuite(failure, intl)} />;
    }
    if (failure || step === 'link') return <PageBodyLoader />;
    return (
      <ModalBodyScrollView keyboardShouldPersistTaps="always">
        {step === 'email' ? (
          <AuthStepEmail
            email={email}
            onContinue={async (address) => {
              await requestCode(address);
              setEmail(address);
              setStep('code');
            }}
          />
        ) : (
          <AuthStepCode
            email={email}
            onCode={(code) => signIn({ code })}
            onEmailWrong={() => setStep('email')}
            onResend={() => requestCode(email)}
          />
        )}
      </ModalBodyScrollView>
    );
  };
  return (
    <>
      <NavBarForModals titleText={intl.formatMessage({ defaultMessage: 'Log In to {title}' }, { title })} />
      {renderStep()}
    </>
  );
}
