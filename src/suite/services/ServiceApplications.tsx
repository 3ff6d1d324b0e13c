/*
 * Lists shop orders page by page, for a whole organization or for one person, and opens a tapped
 * order in a modal. Three pages share it and differ only in the `userRef` they pass, if they pass
 * one.
 */
import { useIntl } from 'react-intl';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { usePages } from '@/store/usePages';
import { Records } from '@/suite/catalogue/Records';
import { getTransactionMoneyStatusTranslated } from '@/suite/credits/transactions/payment-texts';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import { getServiceApplicationPrice, isServiceApplicationPaidByCardAndStatusPending } from './payment-texts';
import { fetchServiceApplicationsGet } from './requests';

interface Props {
  organizationId: string;
  /** Only this person's. */
  userRef?: string;
}

/** Who has ordered what in a location's shop. */
export function ServiceApplications({ organizationId, userRef }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationId));
  // The last argument picks the orders out of each answer. Without `userRef` the request carries
  // it as undefined and isn't narrowed to a person.
  const pages = usePages(
    fetchServiceApplicationsGet,
    { organizationRef: organizationId, userRef },
    ({ serviceApplications }) => serviceApplications,
  );
  // An order whose card payment is pending shows that status in place of its price, so it can't be
  // taken for a paid one. The tapped order goes to the modal whole, which spares a second request.
  return (
    <Records
      getTitle={({ service }) => service.title}
      getValue={(order) =>
        isServiceApplicationPaidByCardAndStatusPending(order)
          ? getTransactionMoneyStatusTranslated(intl, { status: 'PENDING' })
          : getServiceApplicationPrice(intl, creditsEmoji, order)
      }
      onTap={(serviceApplication) =>
        openModal('ModalOrganizationServiceApplication', { organizationId, serviceApplication })
      }
      pages={pages}
      textFailed={intl.formatMessage({ defaultMessage: "Couldn't show orders. Check the internet and try again." })}
      titleEmpty={intl.formatMessage({ defaultMessage: 'No Orders' })}
    />
  );
}
