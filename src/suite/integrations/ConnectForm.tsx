/*
 * Builds a form from a list of key fields and connects an account with what was typed. The fields
 * decide everything that differs between vendors: inputs, starting values, rules and the names
 * under which the values are sent. On submission the form's values go to `connect` as the account,
 * and `onDone` is handed to the hook that makes the connection.
 */
import { type TypedMessageDescriptor, useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { FooterSubmit } from '@/components/buttons/FooterSubmit';
import { useForm } from '@/components/helpers/useForm';
import { SectionGroupInputText } from '@/components/sections/SectionGroupInputText';
import { isFilled } from '@/utils/checks';
import { HelpText } from './HelpText';
import type { AccountScope, IntegrationAccount, OnDone, VendorKey } from './types';
import { useAccountChange } from './useAccountChange';

/** Something that the vendor gave to its customer, and that it knows them by. */
export interface KeyField {
  /** Where the vendor explains it. */
  helpUrl?: string;
  /**
   * Turns the input into a password field.
   */
  isSecret?: boolean;
  /** What the service calls it. */
  key: string;
  /** The vendor's own term, in every language. */
  label: string;
  /**
   * A descriptor and not a finished text, because it is translated only when the form renders;
   * `label` needs no translation.
   */
  textHelper: TypedMessageDescriptor;
}

/**
 * `fields` also sets the order of the inputs, and the first one gets the focus.
 */
interface Props<Account extends IntegrationAccount> {
  fields: readonly KeyField[];
  onDone: OnDone<Account>;
  scope: AccountScope;
  vendor: VendorKey;
}

/** Connects an account by the keys to it. */
export function ConnectForm<Account extends IntegrationAccount>({ fields, onDone, scope, vendor }: Props<Account>) {
  const intl = useIntl();
  const { connect } = useAccountChange(vendor, scope, onDone);
  // Fields with the keys 'user' and 'token' start as { user: '', token: '' }, and both must be
  // filled. Keys have to differ within the list: two equal ones would share a single value, and
  // React needs them to tell the inputs apart.
  const form = useForm<Record<string, string>>({
    initial: Object.fromEntries(fields.map(({ key }) => [key, ''])),
    rules: Object.fromEntries(fields.map(({ key }) => [key, isFilled])),
  });
  // The Android error picks its article by the label's first letter, in either case: 'API key'
  // gives 'Type an API key.' and 'Token' gives 'Type a Token.' Capitals and corrections are turned
  // off because a key has to be sent exactly as it was typed.
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        {fields.map(({ helpUrl, isSecret, key, label, textHelper }, index) => (
          <SectionGroupInputText
            {...form.input(key)}
            autoCapitalize="none"
            autoCorrect={false}
            autoFocus={index === 0}
            isPaddingLeftAndroid
            isRequired
            key={key}
            label={label}
            placeholder={label}
            textErrorAndroid={
              /^[aeiou]/i.test(label)
                ? intl.formatMessage({ defaultMessage: 'Type an {variable}.' }, { variable: label })
                : intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label })
            }
            textHelper={<HelpText text={intl.formatMessage(textHelper)} url={helpUrl} />}
            type={isSecret ? 'password' : 'text'}
          />
        ))}
      </ModalBodyKeyboardAwareScrollView>
      <FooterSubmit
        form={form}
        label={intl.formatMessage({ defaultMessage: 'Connect' })}
        onTap={() => form.submit((account) => connect({ account }))}
      />
    </ModalBodyColumn>
  );
}
