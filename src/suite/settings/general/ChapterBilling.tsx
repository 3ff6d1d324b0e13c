/*
 * Draws the billing part of the general settings: a main switch for chargeCardEnabled, then two
 * texts and the alternative currencies. Chapter shows what is inside it just while the switch is
 * on. The texts are bound through the input helper of the settings, while the currencies get the
 * current values and have requests and modals of their own.
 */
import { useIntl } from 'react-intl';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import type { Settings } from '../OrganizationSettings';
import { Chapter } from './Chapter';
import { SectionAltCurrencies } from './SectionAltCurrencies';

export function ChapterBilling({ input, toggle, values }: Settings) {
  const intl = useIntl();
  // Each of the two names is formatted once and used as label, as placeholder and inside the
  // helper text, so that the three agree in every language.
  const billingDetails = intl.formatMessage({ defaultMessage: 'Billing Details' });
  const bankAccount = intl.formatMessage({
    id: 'suite-page-organization-settings-payments-bank-info-title',
    defaultMessage: 'Bank Account',
  });
  return (
    <Chapter
      {...toggle('chargeCardEnabled')}
      iconLeftNameAndroid="payment"
      label={intl.formatMessage({ defaultMessage: 'Billing' })}
      textHelper={intl.formatMessage({
        defaultMessage:
          'Bill members with one-off and recurring charges. Create bills manually or automatically with plans. Collect payments automatically by connecting the payment gateway. Members can include expenses into the bill.',
      })}
    >
      <SectionGroupInputTextarea
        {...input('billingAddress', '')}
        label={billingDetails}
        numberOfLines={1}
        placeholder={billingDetails}
        textHelper={intl.formatMessage(
          { defaultMessage: '{billingDetails} help users recognize your business on bills and receipts.' },
          { billingDetails },
        )}
      />
      <SectionGroupInputTextarea
        {...input('bankDetails', '')}
        label={bankAccount}
        numberOfLines={1}
        placeholder={bankAccount}
        textHelper={intl.formatMessage({ defaultMessage: '{bankAccount} appears on a bill footer.' }, { bankAccount })}
      />
      <SectionAltCurrencies organization={values} />
    </Chapter>
  );
}
