/*
 * Changes the e-mail address of the account in two steps within one modal. The first step takes
 * the new address and has a code sent to it; the second takes that code, connects the address and
 * closes the modal. The address held by the modal links the two, since the code is only accepted
 * together with an address. Errors of both steps go through the same function, which is given the
 * step's own text for a wrong entry.
 */
import { useState } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { InputCode } from '@/components/inputs/InputCode';
import { doneButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroupInputEmail } from '@/components/sections/SectionGroupInputText';
import { useScreen } from '@/navigation/useScreen';
import { toTypedError } from '@/store/errors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useTrackEvent } from '@/store/useUsageEvents';
import { getNetworkId } from '@/suite/organizations/selectors';
import { isEmailFilledAndValid, isFilled } from '@/utils/checks';
import { fetchSettingsEmailCreate, fetchSettingsEmailSendCode } from './requests';
import { getSignInErrorText } from './sign-in/sign-in-errors';
import { useCodeForm } from './sign-in/useCodeForm';

const continueText = defineMessage({ defaultMessage: 'Continue' });

export default function ModalAccountEmailEdit() {
  // Undefined until a code has been sent, so this one value also decides which step is shown.
  // Nothing sets it back, so a different address means opening the modal again.
  const [email, setEmail] = useState<string>();
  return (
    <ModalBodyScrollView>
      {email === undefined ? <EmailStep onCodeSent={setEmail} /> : <CodeStep email={email} />}
    </ModalBodyScrollView>
  );
}

function EmailStep({ onCodeSent }: { onCodeSent: (email: string) => void }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const track = useTrackEvent();
  const networkId = useAppSelector(getNetworkId);
  const connected = useAppSelector(({ settingsReducers }) => settingsReducers.email) ?? '';
  const form = useForm({ initial: { email: connected }, rules: { email: isEmailFilledAndValid } });
  const input = form.input('email');
  const textInvalid = intl.formatMessage({
    id: 'suite-page-account-email-edit-email-invalid',
    defaultMessage: 'The email is incorrect or connected to another account.',
  });

  const sendCode = async ({ email }: { email: string }) => {
    // The form starts out with the connected address. Confirming it unchanged just closes the
    // modal, with no code sent and no event tracked.
    if (email === connected) return close();
    track('AMPLITUDE_EVENT_ACCOUNT_EMAIL_SEND_CODE_TAP');
    await dispatch(fetchSettingsEmailSendCode({ email, networkId }));
    // Reached only once the service has accepted the request. A rejected dispatch leaves the
    // person on this step with the address still in the field.
    onCodeSent(email);
  };
  // The refusal is attached to the field. An address that belongs to somebody else gets the same
  // text as a malformed one, while a missing connection gets its own.
  const onRefused = (error: unknown) =>
    form.reject('email', getSignInErrorText(intl, toTypedError(error), textInvalid));
  const submit = () => form.submit(sendCode, onRefused);
  return (
    <>
      <NavBarForModals
        rightButtons={[doneButton('NAVBAR_BUTTON_ACCOUNT_EMAIL_CONTINUE', continueText, submit, form.canSubmit)]}
      />
      <SectionGroupInputEmail
        {...input}
        iconLeftNameAndroid="email"
        isSmallIOS
        // An empty field is no mistake yet.
        onBlur={() => isFilled(input.value) && input.onBlur()}
        onSubmitEditing={Platform.OS === 'web' ? submit : undefined}
        returnKeyType="done"
        textError={form.getRefusal('email') ?? textInvalid}
      />
    </>
  );
}

function CodeStep({ email }: { email: string }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // The order matters: the modal closes only after the address is connected, so a wrong code
  // leaves it open with the error under the input.
  const { error, input } = useCodeForm(async (code) => {
    await dispatch(fetchSettingsEmailCreate({ code, email }));
    await close();
  });
  const textInvalid = intl.formatMessage({
    id: 'suite-page-account-email-edit-code-invalid',
    defaultMessage: 'Type the confirmation code from an email message.',
  });
  return (
    <InputCode
      {...input}
      autoFocus
      label={intl.formatMessage({
        id: 'suite-page-account-email-edit-code-label',
        defaultMessage: 'Confirmation Code',
      })}
      textError={getSignInErrorText(intl, error, textInvalid)}
    />
  );
}
