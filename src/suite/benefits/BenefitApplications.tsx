import { useIntl } from 'react-intl';
import { PageBodyPages } from '../../components/bodies/PageBodyPages';
import { BUTTON_3_LINES_HEIGHT } from '../../components/layout/sizes';
import { ListItemButton3Lines } from '../../components/list-items/ListItemButton3Lines';
import { useScreen } from '../../navigation/useScreen';
import { usePages } from '../../store/usePages';
import { parseDateToTimestamp } from '../../utils/dates';
import { formatDateTimeRelative } from '../../utils/time-formats';
import { useNow } from '../../utils/useNow';
import { getUserFullNameForMembershipActivated } from '../people/names';
import { fetchBenefitApplicationsGet } from './requests';

interface Props {
  organizationId: string;
  /** Only this person's. */
  userRef?: string;
}

/** Who has applied for which benefit at a location. */
export function BenefitApplications({ organizationId, userRef }: Props) {
  const intl = useIntl();
  const now = useNow();
  const { openModal } = useScreen();
  const pages = usePages(
    fetchBenefitApplicationsGet,
    { organizationRef: organizationId, userRef },
    ({ benefitApplications }) => benefitApplications,
  );
  return (
    <PageBodyPages
      getRowHeight={() => BUTTON_3_LINES_HEIGHT}
      pages={pages}
      renderRow={({ isBorderBottom, item }) => (
        <ListItemButton3Lines
          isBorderBottom={isBorderBottom}
          line1Text={item.benefit.title}
          line2Text={getUserFullNameForMembershipActivated(intl, item.user)}
          line3Text={formatDateTimeRelative(parseDateToTimestamp(item.createDate), intl.formatRelativeTime, now)}
          onTap={() => openModal('ModalOrganizationBenefitApplication', { benefitApplication: item, organizationId })}
        />
      )}
      textFailed={intl.formatMessage({
        defaultMessage: "Couldn't show benefit applications. Check the internet and try again.",
      })}
      titleEmpty={intl.formatMessage({ defaultMessage: 'No Benefit Applications' })}
    />
  );
}
