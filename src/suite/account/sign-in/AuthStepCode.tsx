/*
 * Asks for the mailed code and offers another one when it fails to arrive or is refused.
 * `useCodeForm` takes `onCode` and returns the field's props, the error and the busy state, which
 * steer the field, the link back to the address and `ResendButton`. Checking and sending are left
 * to the callbacks, so this step holds neither the session nor the address itself.
 */
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { ButtonBigSecondary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { useAction } from '@/components/helpers/useAction';
import { InputCode } from '@/components/inputs/InputCode';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { getSignInErrorText } from './sign-in-errors';
import { useCodeForm } from './useCodeForm';

const RESEND_PAUSE_MSEC = 10_000;

interface Props {
  email: string;
  onCode: (code: string) => Promise<unknown>;
  onEmailWrong: () => void;
  onResend: () => Promise<unknown>;
}

export function AuthStepCode({ email, onCode, onEmailWrong, onResend }: Props) {
  const intl = useIntl();
  const { error, input, isBusy } = useCodeForm(onCode);
  const textInvalid = intl.formatMessage({
    id: 'utils-auth-code-invalid',
    defaultMessage: 'Type a valid code from the email message.',
  });
  // Goes into the helper text as the value of `{cta}`, so a translation can place the link
  // anywhere in the sentence.
  const cta = (
    <ActionLinkBlue isDisabled={isBusy} onTap={onEmailWrong}>
      {intl.formatMessage({ id: 'utils-auth-code-description-cta', defaultMessage: 'Wrong email?' })}
    </ActionLinkBlue>
  );
  return (
    <>
      {Platform.OS !== 'ios' && (
        <SectionTitle
          label={intl.formatMessage({ id: 'utils-auth-code-section-label', defaultMessage: 'Verify your email' })}
        />
      )}
      <InputCode
        {...input}
        autoFocus
        label={intl.formatMessage({ id: 'utils-auth-code', defaultMessage: 'Confirmation Code' })}
        textError={getSignInErrorText(intl, error, textInvalid)}
        textHelper={intl.formatMessage(
          { id: 'utils-auth-code-description', defaultMessage: "We've sent the code to {emailAddress}. {cta}" },
          { cta, emailAddress: email },
        )}
      />
      <ResendButton
        isDisabled={isBusy}
        isEmpty={input.value === ''}
        isRefused={error !== undefined}
        onResend={onResend}
      />
    </>
  );
}

interface ResendProps {
  isDisabled: boolean;
  isEmpty: boolean;
  /** A code counts once, also where its answer got lost. */
  isRefused: boolean;
  onResend: () => Promise<unknown>;
}

/** Comes once a code is missing after the pause in which it usually arrives, and stays. */
function ResendButton({ isDisabled, isEmpty, isRefused, onResend }: ResendProps) {
  const intl = useIntl();
  // Goes from false to true and not back, so the button doesn't vanish when typing starts again.
  const [isShown, setIsShown] = useState(false);
  const [isPausing, setIsPausing] = useState(true);
  // Set while rendering, which React then repeats at once; `!isShown` ends the repetition. With
  // '12' typed after 10 seconds the button stays away, and clearing the field brings it. A code
  // refused after 3 seconds shows it too, but disabled for the 7 that remain.
  if (!isShown && (isRefused || (isEmpty && !isPausing))) setIsShown(true);
  // Runs at mount and again after a successful resend, which sets `isPausing` back to true. The
  // cleanup stops the timer when the step is left.
  useEffect(() => {
    if (!isPausing) return;
    const timer = setTimeout(() => setIsPausing(false), RESEND_PAUSE_MSEC);
    return () => clearTimeout(timer);
  }, [isPausing]);

  // Whoever wasn't sent a code can ask for it again at once.
  const resend = useAction(() => onResend().then(() => setIsPausing(true)), { onError: () => undefined });
  if (!isShown) return null;
  return (
    <ButtonsBigWrapper>
      <ButtonBigSecondary
        isDisabled={isDisabled || isPausing || resend.isRunning}
        label={intl.formatMessage({ id: 'utils-auth-button-resend', defaultMessage: "Haven't received the code?" })}
        onTap={resend.run}
      />
    </ButtonsBigWrapper>
  );
}
