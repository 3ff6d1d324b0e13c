import { useIntl } from 'react-intl';
import { PageBodyPages } from '../../components/bodies/PageBodyPages';
import { BUTTON_3_LINES_HEIGHT } from '../../components/layout/sizes';
import { ListItemButton3Lines } from '../../components/list-items/ListItemButton3Lines';
import { useScreen } from '../../navigation/useScreen';
import { useAppSelector } from '../../store/store';
import { usePages } from '../../store/usePages';
import { parseDateToTimestamp } from '../../utils/dates';
import { formatDateTimeRelative } from '../../utils/time-formats';
import { useNow } from '../../utils/useNow';
import { getCreditsEmoji } from '../organizations/selectors';
import { getUserFullNameForMembershipActivated } from '../people/names';
import { getServiceApplicationPrice } from './payment-texts';
import { fetchServiceApplicationsGet } from './requests';

interface Props {
  organizationId: string;
  /** Only this person's. */
  userRef?: string;
}

/** Who has ordered what in a location's shop. */
export function ServiceApplications({ organizationId, userRef }: Props) {
  const intl = useIntl();
  const now = useNow();
  const { openModal } = useScreen();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationId));
  const pages = usePages(
    fetchServiceApplicationsGet,
    { organizationRef: organizationId, userRef },
    ({ serviceApplications }) => serviceApplications,
  );
  return (
    <PageBodyPages
      getRowHeight={() => BUTTON_3_LINES_HEIGHT}
      pages={pages}
      renderRow={({ isBorderBottom, item }) => (
        <ListItemButton3Lines
          isBorderBottom={isBorderBottom}
          line1Text={item.service.title}
          line2Text={getUserFullNameForMembershipActivated(intl, item.user)}
          line3Text={formatDateTimeRelative(parseDateToTimestamp(item.createDate), intl.formatRelativeTime, now)}
          onTap={() => openModal('ModalOrganizationServiceApplication', { organizationId, serviceApplication: item })}
          value={getServiceApplicationPrice(intl, creditsEmoji, item)}
        />
      )}
      textFailed={intl.formatMessage({ defaultMessage: "Couldn't show orders. Check the internet and try again." })}
      titleEmpty={intl.formatMessage({ defaultMessage: 'No Orders' })}
    />
  );
}
