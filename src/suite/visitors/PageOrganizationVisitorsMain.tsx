/*
 * Shows the signed-in person's visits at an organization, with the visit requests beside them for
 * members and administrators, or turns the whole page into the visitor display. Requests fill the
 * store and selectors read the lists back from it, so a reload started elsewhere shows here too.
 * Registering opens a modal, which leads on to the page of the new visit. When the page reappears,
 * its lists are fetched again.
 */
import { defineMessage, useIntl } from 'react-intl';
import { FAB } from '@/components/buttons/FAB';
import { isScreenTabletSize } from '@/components/helpers/isScreenTabletSize';
import { menuButton, notOnAndroid, textButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { useDisplay } from '@/navigation/Display';
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useReappeared, useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { isMembershipAdminOrMember } from '@/suite/organizations/rules';
import { getIsAdmin, getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { useUserRef } from '@/suite/people/useUserRef';
import { ModeVisitorDisplayNative } from './reception/ModeVisitorDisplayNative';
import { fetchVisitRequestsGet, fetchVisitsGet } from './requests';
import {
  getVisitRequestNotificationsCount,
  getVisitRequestsByOrganizationId,
  getVisitsByOrganizationId,
} from './selectors';
import { VisitorTabs, Visits } from './VisitorTabs';

const visitorDisplay = defineMessage({ defaultMessage: 'Visitor Display' });
const allVisitors = defineMessage({ defaultMessage: 'All Visitors' });
/**
 * Used twice below, as the text of the navigation bar's button and as the label of the floating
 * one.
 */
const registerVisit = defineMessage({ defaultMessage: 'Register Visit' });

type Props = ScreenProps<'PageOrganizationVisitorsMain'>;

export default function PageOrganizationVisitorsMain({ organizationId, tab }: Props) {
  const organization = useOrganization(organizationId);
  // Lives no longer than the page: a restart of the app is the way out.
  const [isDisplay, showDisplay] = useDisplay();
  // OwnVisitors is a component of its own so that its hooks run only while the display is off.
  // With them in this function, returning early would change the number of hooks between two
  // renders, which React forbids. Turning the display on unmounts the lists.
  if (isDisplay) return <ModeVisitorDisplayNative organization={organization} />;
  return <OwnVisitors organization={organization} showDisplay={showDisplay} tab={tab} />;
}

interface OwnProps {
  organization: Organization;
  showDisplay: () => void;
  tab: string | undefined;
}

/** A list that comes whole. */
const unpaged = { errorNext: undefined, hasNext: false, isLoadingNext: false, loadNext: async () => undefined };

/** Whom the signed-in person receives. */
function OwnVisitors({ organization, showDisplay, tab = 'visits' }: OwnProps) {
  const userRef = useUserRef();
  const intl = useIntl();
  const { openModal, openPage } = useScreen();
  const { id: organizationId, timezoneId } = organization;
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  // Decides between the tabs and a bare list of visits: administrators count as members here.
  const isMember = useAppSelector((state) =>
    isMembershipAdminOrMember(getMembershipByOrganizationIdAndUserId(state, organizationId)),
  );
  const visits = useAppSelector((state) => getVisitsByOrganizationId(state, organizationId));
  const visitRequests = useAppSelector((state) => getVisitRequestsByOrganizationId(state, organizationId));
  const requestCount = useAppSelector((state) => getVisitRequestNotificationsCount(state, organizationId));
  const scope = { organizationId, userRef };
  const visitsRequest = useRequest(fetchVisitsGet, scope);
  // Others than members pass undefined in place of a scope, as the layout they get has no room for
  // requests. The hook itself is called either way, which keeps the order of hooks stable.
  const requestsRequest = useRequest(fetchVisitRequestsGet, isMember ? scope : undefined);
  useReload(scope, isMember);

  // The modal knows nothing of where to go next: it reports the id, and this page opens the visit.
  const register = () =>
    openModal('ModalOrganizationVisitCreate', {
      onCreated: (visitId) => openPage('PageOrganizationVisitorsVisitMain', { organizationId, visitId }),
      organization,
    });
  // Gives a list fetched in one go the shape of a paged one. The order of the spreads matters:
  // unpaged comes after the request and says that no next page exists, so nothing more is loaded
  // on scrolling. The request's refresh is passed on under the name onRefresh; the visit requests
  // are adapted below in the same way.
  const pages = { ...visitsRequest, ...unpaged, items: visits, onRefresh: visitsRequest.refresh };
  // The visitor display is offered to administrators on tablet-size screens only, the list of all
  // visitors to administrators on any screen. Conditions that fail leave false in the array of
  // buttons.
  return (
    <>
      <NavBarForPages
        rightButtons={[
          isAdmin &&
            isScreenTabletSize() &&
            menuButton('NAVBAR_BUTTON_VISITORS_MAIN_VISITOR_DISPLAY_OPEN', visitorDisplay, showDisplay),
          isAdmin &&
            menuButton('NAVBAR_BUTTON_VISITORS_MAIN_VISITORS_ALL', allVisitors, () =>
              openPage('PageOrganizationVisitorsAll', { organizationId }),
            ),
          notOnAndroid({
            ...textButton('NAVBAR_BUTTON_VISITORS_MAIN_VISITOR_INVITE', registerVisit, register),
            showInContextMenu: isAdmin,
          }),
        ]}
      />
      {isMember ? (
        <>
          <VisitorTabs
            getHrefOfTab={(key) => getHref('PageOrganizationVisitorsMain', { organizationId, tab: key })}
            pages={pages}
            requestCount={requestCount}
            requestPages={{
              ...requestsRequest,
              ...unpaged,
              items: visitRequests,
              onRefresh: requestsRequest.refresh,
            }}
            tabKey={tab}
            timezoneId={timezoneId}
          />
          <FAB icon="add" label={intl.formatMessage(registerVisit)} onPress={register} />
        </>
      ) : (
        <Visits pages={pages} timezoneId={timezoneId} />
      )}
    </>
  );
}

/** The list of everybody's visits leaves in the store only what it shows: whoever comes back finds their own again. */
function useReload(scope: { organizationId: string; userRef: string }, isMember: boolean) {
  const dispatch = useAppDispatch();
  // Both requests start without waiting for each other. Nobody awaits them, so each needs its own
  // catch: a failure stays silent instead of becoming an unhandled rejection.
  useReappeared(() => {
    dispatch(fetchVisitsGet(scope)).catch(() => undefined);
    // The same condition as for the first load, so that a reload doesn't ask for requests which
    // the page wouldn't show.
    if (isMember) dispatch(fetchVisitRequestsGet(scope)).catch(() => undefined);
  });
}
