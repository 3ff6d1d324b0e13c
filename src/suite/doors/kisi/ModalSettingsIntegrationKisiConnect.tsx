/*
 * Logs in to Kisi with one form that has two steps: domain, email and password first, then a code
 * if Kisi asks for it. `isCodeAsked` is kept among the form's values and decides which fields are
 * shown, whether the code is required and sent, and what the button says. The first attempt goes
 * without a code; the error that demands one sets the flag, and the next submit sends all four
 * values.
 */
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { FooterSubmit } from '@/components/buttons/FooterSubmit';
import { useErrorAlert } from '@/components/helpers/useErrorAlert';
import { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputText } from '@/components/sections/SectionGroupInputText';
import { EXCEPTION_KISI_LOGIN_2FA_REQUIRED } from '@/store/error-types';
import { toTypedError } from '@/store/errors';
import type { ConnectProps } from '@/suite/integrations/types';
import { useAccountChange } from '@/suite/integrations/useAccountChange';
import { isFilled } from '@/utils/checks';
import type { KisiAccount } from './types';

const useLogInForm = () =>
  useForm({
    initial: { code: '', domain: '', email: '', isCodeAsked: false, password: '' },
    rules: {
      domain: isFilled,
      email: isFilled,
      password: isFilled,
      // While no code is asked for, an empty one passes, as otherwise a field that isn't on screen
      // would block the first attempt. Once the flag is set, an empty code fails.
      code: (code, { isCodeAsked }) => !isCodeAsked || isFilled(code),
    },
  });

/** Logs in to Kisi, which may ask for a second factor. */
export default function ModalSettingsIntegrationKisiConnect({ onDone, organizationId }: ConnectProps<KisiAccount>) {
  const intl = useIntl();
  const alertError = useErrorAlert();
  // `onDone` is handed to the hook and isn't called in this component.
  const { connect } = useAccountChange('kisi', { organizationId }, onDone);
  const form = useLogInForm();
  // `logIn` and `onError` see the flag as it was in their render. The first demand for a code
  // therefore finds it false and the second finds it true, which tells a code that is needed from
  // one that was refused.
  const { isCodeAsked } = form.values;

  // Errors other than the demand for a second factor are shown as an alert and leave the form on
  // its current step.
  const onError = (error: unknown) => {
    if (toTypedError(error).type !== EXCEPTION_KISI_LOGIN_2FA_REQUIRED) alertError(error);
    // Asked for it again, because this one was wrong.
    else if (isCodeAsked) form.reject('code');
    else form.change({ isCodeAsked: true });
  };
  // Spreading `false` adds nothing, so the first attempt has no `code` key at all, not an empty
  // one. Domain, email and password stay in the form's values after their fields leave the screen,
  // which lets the second attempt send them again.
  const logIn = () =>
    form.submit(
      ({ code, domain, email, password }) => connect({ domain, email, password, ...(isCodeAsked && { code }) }),
      onError,
    );
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        {isCodeAsked ? <CodeField form={form} /> : <LogInFields form={form} />}
      </ModalBodyKeyboardAwareScrollView>
      <FooterSubmit
        form={form}
        label={
          isCodeAsked
            ? intl.formatMessage({ defaultMessage: 'Verify' })
            : intl.formatMessage({ defaultMessage: 'Connect' })
        }
        onTap={logIn}
      />
    </ModalBodyColumn>
  );
}

/**
 * The type is taken from the hook, so both field groups follow along when the form's values
 * change.
 */
interface FieldsProps {
  form: ReturnType<typeof useLogInForm>;
}

function LogInFields({ form }: FieldsProps) {
  const intl = useIntl();
  // Each label serves three times: as label, as placeholder and inside the error, which for the
  // first field reads "Type a valid Domain." in English.
  const getTexts = (label: string) => ({
    label,
    placeholder: label,
    textErrorAndroid: intl.formatMessage({ defaultMessage: 'Type a valid {label}.' }, { label }),
  });
  return (
    <SectionGroup>
      <ListItemInputText
        {...form.input('domain')}
        {...getTexts(intl.formatMessage({ defaultMessage: 'Domain' }))}
        autoCapitalize="none"
        autoCorrect={false}
        isBorderBottom
        isPaddingLeftAndroid
      />
      <ListItemInputText
        {...form.input('email')}
        {...getTexts(intl.formatMessage({ defaultMessage: 'Email' }))}
        autoCapitalize="none"
        autoCorrect={false}
        iconLeftNameAndroid="email"
        isBorderBottom
        isRequired
      />
      <ListItemInputText
        {...form.input('password')}
        {...getTexts(intl.formatMessage({ defaultMessage: 'Password' }))}
        autoCapitalize="none"
        iconLeftNameAndroid="vpn-key"
        type="password"
      />
    </SectionGroup>
  );
}

/**
 * Takes the place of the log-in fields, so `autoFocus` lets people type the code without tapping
 * the field first.
 */
function CodeField({ form }: FieldsProps) {
  const intl = useIntl();
  const label = intl.formatMessage({ defaultMessage: 'Code' });
  return (
    <SectionGroupInputText
      {...form.input('code')}
      autoCapitalize="none"
      autoCorrect={false}
      autoFocus
      isPaddingLeftAndroid
      label={label}
      placeholder={label}
      textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a valid {label}.' }, { label })}
      textHelper={intl.formatMessage({
        defaultMessage: "Kisi's two-factor authentication code for extra security.",
      })}
    />
  );
}
