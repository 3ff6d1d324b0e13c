/*
 * Shows one order from the shop: what was bought, the buyer's comment, the buyer and how it was
 * paid. The order arrives complete from whoever opens the modal, and nothing is requested here.
 * The store adds only what the texts need, namely the organization's time zone and its emoji for
 * credits.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useAppSelector } from '@/store/store';
import { SectionComment, SectionPerson } from '@/suite/catalogue/SectionPerson';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { getDateTimeConfig } from '@/utils/time-formats';
import { getServiceApplicationPaymentLabel, isServiceApplicationPaidByCardAndStatusPending } from './payment-texts';
import type { ServiceApplication } from './types';

interface Props {
  organizationId: string;
  /**
   * Carries the service, the option and the user as nested objects, so none of them has to be
   * looked up by id.
   */
  serviceApplication: ServiceApplication;
}

export default function ModalOrganizationServiceApplication({ organizationId, serviceApplication }: Props) {
  const intl = useIntl();
  // The order's date is formatted with the organization's time zone, so that it doesn't hang on
  // where the reader is.
  const { timezoneId } = useOrganization(organizationId);
  // Needed for the payment label alone.
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationId));
  const { comment, createDate, quantity, service, serviceOption, user } = serviceApplication;
  // The option row is left out for an order without an option. The footer about the 15 minutes
  // appears only while a card payment is pending; otherwise the condition gives `false` and the
  // section has no such text.
  return (
    <ModalBodyScrollView>
      <SectionGroup header={service.title} headerIsLarge hideMarginTop>
        {serviceOption && (
          <ListItemLabelValue
            isBorderBottom
            isPaddingLeftAndroid
            label={intl.formatMessage({
              id: 'suite-modal-organization-transaction-service-option-title',
              defaultMessage: 'Option',
            })}
            value={serviceOption.title}
          />
        )}
        <ListItemLabelValue
          isBorderBottom
          isPaddingLeftAndroid
          label={intl.formatMessage({ defaultMessage: 'Quantity' })}
          value={quantity}
        />
        <ListItemLabelValue
          iconLeftNameAndroid="event"
          label={intl.formatMessage({ defaultMessage: 'Date' })}
          value={intl.formatDate(createDate, getDateTimeConfig(timezoneId))}
        />
      </SectionGroup>
      <SectionComment>{comment}</SectionComment>
      <SectionPerson header={intl.formatMessage({ defaultMessage: 'Buyer' })} user={user} />
      <SectionGroup
        footer={
          isServiceApplicationPaidByCardAndStatusPending(serviceApplication) &&
          intl.formatMessage({
            defaultMessage: 'The order is pending and will be deleted in 15 minutes if the payment is not completed.',
          })
        }
        header={intl.formatMessage({ defaultMessage: 'Payment' })}
      >
        <ListItemLabelValue
          iconLeftNameAndroid="payment"
          label={intl.formatMessage({ defaultMessage: 'Method' })}
          value={getServiceApplicationPaymentLabel(intl, creditsEmoji, serviceApplication)}
        />
      </SectionGroup>
    </ModalBodyScrollView>
  );
}
