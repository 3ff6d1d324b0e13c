import { useIntl } from 'react-intl';
import { ListItemInputText } from '../../../components/list-items/ListItemInputText';
import { ListItemSwitch } from '../../../components/list-items/ListItemSwitch';
import { getSelectItems } from '../../../components/pickers/select-items';
import { SectionGroup } from '../../../components/sections/SectionGroup';
import { SectionGroupSelect } from '../../../components/sections/SectionGroupSelect';
import { useAppSelector } from '../../../store/store';
import { getCreditsEmoji } from '../../organizations/selectors';
import type { Organization } from '../../organizations/types';
import { getCurrencySymbolByCurrencyCode } from '../../payments/currencies';
import { getRoomBookingRefundLabel, REFUND_THRESHOLD_ARRAY } from '../refunds';
import type { RoomFormState } from './RoomForm';

interface Props {
  form: RoomFormState;
  organization: Organization;
}

/** What an hour costs, and until when it is given back. */
export function SectionPayment({ form, organization }: Props) {
  const intl = useIntl();
  const { isCreditsEnabled, isMoneyEnabled } = form.values;
  return (
    <>
      {organization.creditsEnabled && <Credits form={form} organization={organization} />}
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

function Credits({ form, organization }: Props) {
  const intl = useIntl();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const { isCreditsEnabled } = form.values;
  return (
    <SectionGroup header={intl.formatMessage({ defaultMessage: 'Payment' })}>
      <ListItemSwitch
        {...form.toggle('isCreditsEnabled')}
        iconLeftNameAndroid="grade"
        isBorderBottom={isCreditsEnabled}
        label={intl.formatMessage({ defaultMessage: 'Credits' })}
      />
      {isCreditsEnabled && (
        <ListItemInputText
          {...form.input('priceCredits')}
          isPaddingLeftAndroid
          label={intl.formatMessage(
            {
              id: 'suite-page-organization-bookings-property-create-price-points',
              defaultMessage: 'Price, {pointEmoji}/hr',
            },
            { pointEmoji: creditsEmoji },
          )}
          textErrorAndroid={intl.formatMessage({
            id: 'suite-page-organization-bookings-property-create-error-price-credits',
            defaultMessage: 'Type a valid amount of credits.',
          })}
          type="number"
        />
      )}
    </SectionGroup>
  );
}

function Money({ form, organization: { currencyCode } }: Props) {
  const intl = useIntl();
  const { isMoneyEnabled } = form.values;
  return (
    <SectionGroup>
      <ListItemSwitch
        {...form.toggle('isMoneyEnabled')}
        iconLeftNameAndroid="payment"
        isBorderBottom={isMoneyEnabled}
        label={intl.formatMessage({ defaultMessage: 'Money' })}
      />
      {isMoneyEnabled && (
        <ListItemInputText
          {...form.input('priceMoney')}
          isPaddingLeftAndroid
          label={intl.formatMessage(
            {
              id: 'suite-page-organization-bookings-property-create-price-money',
              defaultMessage: 'Price, {currencySymbol}/hr',
            },
            { currencySymbol: getCurrencySymbolByCurrencyCode({ currencyCode, intl }) },
          )}
          textErrorAndroid={intl.formatMessage({
            id: 'suite-page-organization-bookings-property-create-error-price-money',
            defaultMessage: 'Type a valid amount.',
          })}
          type="number"
        />
      )}
    </SectionGroup>
  );
}
