/*
 * Lists benefit applications page by page, for a whole location or for one person. `usePages` gets
 * the request, its arguments and the way to the records in an answer, and `Records` shows the
 * result. A tap opens the application in a modal.
 */
import { useIntl } from 'react-intl';
import { useScreen } from '@/navigation/useScreen';
import { usePages } from '@/store/usePages';
import { Records } from '@/suite/catalogue/Records';
import { fetchBenefitApplicationsGet } from './requests';

interface Props {
  organizationId: string;
  /** Only this person's. */
  userRef?: string;
}

/** Who has applied for which benefit at a location. */
export function BenefitApplications({ organizationId, userRef }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  // Without `userRef` the request isn't narrowed to a person. The last argument picks the list out
  // of each answer.
  const pages = usePages(
    fetchBenefitApplicationsGet,
    { organizationRef: organizationId, userRef },
    ({ benefitApplications }) => benefitApplications,
  );
  // The tapped record itself is handed to the modal, which therefore has no need to fetch it by
  // id.
  return (
    <Records
      getTitle={({ benefit }) => benefit.title}
      onTap={(benefitApplication) =>
        openModal('ModalOrganizationBenefitApplication', { benefitApplication, organizationId })
      }
      pages={pages}
      textFailed={intl.formatMessage({
        defaultMessage: "Couldn't show benefit applications. Check the internet and try again.",
      })}
      titleEmpty={intl.formatMessage({ defaultMessage: 'No Benefit Applications' })}
    />
  );
}
