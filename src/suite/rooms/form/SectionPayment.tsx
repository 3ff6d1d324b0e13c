/*
 * Sets the hourly prices of a room in credits and in money, and the refund policy that both share.
 * The credits part depends on the location's creditsEnabled, while the money part is rendered for
 * each location. Each price joins a switch and a text field from the form in one
 * SectionPriceSwitch. The error texts are only handed over here; the conditions for a valid price
 * stand in getRoomRules in values.ts.
 */
import { useIntl } from 'react-intl';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { getCurrencySymbolByCurrencyCode } from '@/suite/payments/currencies';
import { SectionPriceSwitch } from '@/suite/payments/SectionPriceSwitch';
import { getRoomBookingRefundLabel, REFUND_THRESHOLD_ARRAY } from '../refunds';
import type { RoomFormState } from './RoomForm';

/**
 * Shared by the section and its two parts; Money leaves out isNew because its error text is the
 * same for new and existing rooms.
 */
interface Props {
  form: RoomFormState;
  /**
   * Decides only the wording of the credits error.
   */
  isNew: boolean;
  organization: Organization;
}

/** What an hour costs, and until when it is given back. */
export function SectionPayment({ form, isNew, organization }: Props) {
  const intl = useIntl();
  // One switched-on price is enough to show the refund select: money on and credits off shows it,
  // both off hides it. The threshold stays in the form's values either way.
  const { isCreditsEnabled, isMoneyEnabled } = form.values;
  return (
    <>
      {organization.creditsEnabled && <Credits form={form} isNew={isNew} organization={organization} />}
      <Money form={form} organization={organization} />
      {(isCreditsEnabled || isMoneyEnabled) && (
        <SectionGroupSelect
          {...form.select('bookingRefundThreshold')}
          iconLeftNameAndroid="update"
          items={getSelectItems(REFUND_THRESHOLD_ARRAY, (threshold) => getRoomBookingRefundLabel(intl, threshold))}
          label={intl.formatMessage({ defaultMessage: 'Refund Policy' })}
          textHelper={intl.formatMessage({
            defaultMessage:
              'Select whether bookings are refundable. Automatic refunds are issued for bookings deleted before the selected time.',
          })}
        />
      )}
    </>
  );
}

/**
 * Being a component of its own, it reads the emoji from the store only where the location has
 * credits.
 */
function Credits({ form, isNew, organization }: Props) {
  const intl = useIntl();
  // Looked up by the organization's id, since the emoji comes from the store's state and not from
  // the organization passed in.
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // The two error texts have separate message ids, so a change to one leaves the translations of
  // the other as they are.
  return (
    <SectionPriceSwitch
      header={intl.formatMessage({ defaultMessage: 'Payment' })}
      iconLeftNameAndroid="grade"
      input={form.input('priceCredits')}
      label={intl.formatMessage({ defaultMessage: 'Credits' })}
      labelPrice={intl.formatMessage(
        {
          id: 'suite-page-organization-bookings-property-create-price-points',
          defaultMessage: 'Price, {pointEmoji}/hr',
        },
        { pointEmoji: creditsEmoji },
      )}
      textError={
        isNew
          ? intl.formatMessage({
              id: 'suite-page-organization-bookings-property-create-error-price-credits',
              defaultMessage: 'Type a valid amount of credits.',
            })
          : intl.formatMessage({
              id: 'suite-page-organization-bookings-property-edit-error-price-credits',
              defaultMessage: 'Type a valid amount in credits.',
            })
      }
      toggle={form.toggle('isCreditsEnabled')}
    />
  );
}

/**
 * Takes just the currency code out of the organization.
 */
function Money({ form, organization: { currencyCode } }: Omit<Props, 'isNew'>) {
  const intl = useIntl();
  // The code is used twice: as it is for the price switch, and turned into a symbol for the label.
  return (
    <SectionPriceSwitch
      currencyCode={currencyCode}
      iconLeftNameAndroid="payment"
      input={form.input('priceMoney')}
      label={intl.formatMessage({ defaultMessage: 'Money' })}
      labelPrice={intl.formatMessage(
        {
          id: 'suite-page-organization-bookings-property-create-price-money',
          defaultMessage: 'Price, {currencySymbol}/hr',
        },
        { currencySymbol: getCurrencySymbolByCurrencyCode({ currencyCode, intl }) },
      )}
      textError={intl.formatMessage({
        id: 'suite-page-organization-bookings-property-create-error-price-money',
        defaultMessage: 'Type a valid amount.',
      })}
      toggle={form.toggle('isMoneyEnabled')}
    />
  );
}
