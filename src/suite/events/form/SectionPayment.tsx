/*
 * Sets what a ticket costs in credits and in money, each with its own switch, and the refund
 * policy. Credits are offered only where the organization has them, money always, and the policy
 * appears once at least one of the switches is on. The values and switches all live in the form;
 * from the store comes just the emoji for the label of the credits price.
 */
import { useIntl } from 'react-intl';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { getCurrencySymbolByCurrencyCode } from '@/suite/payments/currencies';
import { SectionPriceSwitch } from '@/suite/payments/SectionPriceSwitch';
import { getRoomBookingRefundLabel, REFUND_THRESHOLD_ARRAY } from '@/suite/rooms/refunds';
import type { EventFormState } from './EventForm';

interface Props {
  form: EventFormState;
  organization: Organization;
}

/** What a ticket costs, and until when it is given back. */
export function SectionPayment({ form, organization: { creditsEnabled, id } }: Props) {
  const intl = useIntl();
  // Read even where credits aren't offered, because hooks have to run in the same order on every
  // render and can't move into the condition below.
  const pointEmoji = useAppSelector((state) => getCreditsEmoji(state, id));
  // isCreditsEnabled is the switch of the event, creditsEnabled the setting of the organization
  // that shows the section at all. getEventRules wants both before it checks the credits price, so
  // a hidden one isn't checked. The currency is the event's own if it has one: an event in CAD
  // stays in CAD although its organization uses EUR.
  const { currencyCode, isCreditsEnabled, isMoneyEnabled } = form.values;
  return (
    <>
      {creditsEnabled && (
        <SectionPriceSwitch
          header={intl.formatMessage({ defaultMessage: 'Payment' })}
          iconLeftNameAndroid="grade"
          input={form.input('creditsPrice')}
          label={intl.formatMessage({ defaultMessage: 'Credits' })}
          labelPrice={intl.formatMessage({ defaultMessage: 'Price, {pointEmoji}' }, { pointEmoji })}
          textError={intl.formatMessage({ defaultMessage: 'Type a valid amount of credits.' })}
          toggle={form.toggle('isCreditsEnabled')}
        />
      )}
      <SectionPriceSwitch
        currencyCode={currencyCode}
        iconLeftNameAndroid="payment"
        input={form.input('moneyPrice')}
        label={intl.formatMessage({ defaultMessage: 'Money' })}
        labelPrice={intl.formatMessage(
          { defaultMessage: 'Price, {currencySymbol}' },
          { currencySymbol: getCurrencySymbolByCurrencyCode({ currencyCode, intl }) },
        )}
        textError={intl.formatMessage({ defaultMessage: 'Type a valid amount.' })}
        toggle={form.toggle('isMoneyEnabled')}
      />
      {(isCreditsEnabled || isMoneyEnabled) && (
        <SectionGroupSelect
          {...form.select('refundThreshold')}
          iconLeftNameAndroid="update"
          items={getSelectItems(REFUND_THRESHOLD_ARRAY, (threshold) => getRoomBookingRefundLabel(intl, threshold))}
          label={intl.formatMessage({ defaultMessage: 'Refund Policy' })}
          textHelper={intl.formatMessage({
            defaultMessage:
              'Select whether tickets are refundable. Automatic refunds will be issued for tickets canceled before the selected time.',
          })}
        />
      )}
    </>
  );
}
