/*
 * Takes the email address and has a code sent there through `onContinue`. The rules given to
 * `useForm` judge the address, and a failure of the request comes back through `form.reject` as
 * the refusal of the same field. One error text under the field therefore serves three cases: a
 * mistyped ending, a refusal and an invalid address.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { useForm } from '@/components/helpers/useForm';
import { SectionGroupInputEmail } from '@/components/sections/SectionGroupInputText';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { toTypedError } from '@/store/errors';
import { useAppSelector } from '@/store/store';
import { getNetworkTitle } from '@/suite/organizations/selectors';
import { isEmailFilledAndValid, isFilled } from '@/utils/checks';
import { getSignInErrorText } from './sign-in-errors';

/**
 * An address with this ending can be well-formed, so the slip for '.com' needs a check of its own.
 */
const endsWithCon = (email: string) => email.endsWith('.con');

interface Props {
  /**
   * Fills the field at first: the address of a link, or the one sent before when somebody comes
   * back from the code step.
   */
  email: string;
  /** Has a code sent to the address. */
  onContinue: (email: string) => Promise<unknown>;
}

export function AuthStepEmail({ email, onContinue }: Props) {
  const intl = useIntl();
  const networkTitle = useAppSelector(getNetworkTitle);
  const form = useForm({
    initial: { email },
    rules: { email: (address) => isEmailFilledAndValid(address) && !endsWithCon(address) },
  });
  const textInvalid = intl.formatMessage({ defaultMessage: 'The email is incorrect.' });
  // The second callback gets the raw error, so `toTypedError` comes before the text is chosen.
  // `textInvalid` is handed over as the wording for a wrong address, while a lost connection gets
  // its own.
  const submit = () =>
    form.submit(
      (values) => onContinue(values.email),
      (error) => form.reject('email', getSignInErrorText(intl, toTypedError(error), textInvalid)),
    );

  const input = form.input('email');
  const typed = form.values.email;
  const refusal = form.getRefusal('email');
  // Whoever taps it too early reads what is wrong. What was refused may be sent again.
  const isMarked = !input.isValid && refusal === undefined;
  const textError = endsWithCon(typed)
    ? intl.formatMessage(
        {
          id: 'utils-auth-email-invalid-typo-error',
          defaultMessage: 'The email seems incorrect. Did you mean {email}?',
        },
        { email: typed.replace(/con$/, 'com') },
      )
    : (refusal ?? textInvalid);
  return (
    <>
      {Platform.OS !== 'ios' && (
        <SectionTitle
          label={intl.formatMessage({ id: 'utils-auth-email-section-label', defaultMessage: 'Enter your email' })}
        />
      )}
      <SectionGroupInputEmail
        {...input}
        autoFocus
        // An empty field is no mistake yet.
        onBlur={() => isFilled(typed) && input.onBlur()}
        onSubmitEditing={Platform.OS === 'web' ? submit : undefined}
        returnKeyType="done"
        textError={textError}
        footer={intl.formatMessage(
          {
            id: 'utils-auth-email-description',
            defaultMessage:
              '{networkTitle} will send you an email with a confirmation code. If you received an invitation, use that email address.',
          },
          { networkTitle },
        )}
      />
      <ButtonsBigWrapper>
        <ButtonBigPrimary
          isDisabled={form.isBusy || isMarked || (Platform.OS === 'ios' && !isFilled(typed))}
          isLoading={form.isBusy}
          label={intl.formatMessage({ defaultMessage: 'Continue' })}
          onTap={submit}
          style={{ marginTop: 16 }}
        />
      </ButtonsBigWrapper>
    </>
  );
}
