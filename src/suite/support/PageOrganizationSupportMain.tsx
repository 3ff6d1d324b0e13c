/*
 * Shows a location's tickets, with actions that depend on whether the person is an administrator.
 * The page finds that out, builds the two actions and passes them down, while Tickets makes the
 * requests, reads the store and picks one of two bodies. With neither a ticket nor a notice to
 * show, the body is the one for no records; otherwise it is a list with the notice, if due, as its
 * header.
 */
import { defineMessage, useIntl } from 'react-intl';
import { View } from 'react-native';
import { PageBodyFlatList } from '@/components/bodies/PageBodyFlatList';
import { PageBodyNoRecords } from '@/components/bodies/PageBodyNoRecords';
import { FAB, FAB_ROOM } from '@/components/buttons/FAB';
import { Door } from '@/components/illustrations/Door';
import { BUTTON_3_LINES_HEIGHT } from '@/components/layout/sizes';
import { menuButton, notOnAndroid, textButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionNoData } from '@/components/sections/SectionNoData';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { useWithSignIn } from '@/suite/account/sign-in/useWithSignIn';
import { fetchOrganizationMembershipsGet } from '@/suite/community/requests';
import { getIsAdmin } from '@/suite/organizations/selectors';
import { getIsSignedIn } from '@/suite/people/selectors';
import { ButtonTicket } from './ButtonTicket';
import { fetchTicketsGet } from './requests';
import { SupportManagersNotice } from './SupportManagersNotice';
import { getHasSupportManager, getTicketsByOrganizationId } from './selectors';

/**
 * Kept as descriptors outside the components, because the bar's buttons take them as they are,
 * while the FAB and the empty page format them first.
 */
const createTicket = defineMessage({ defaultMessage: 'Create Ticket' });
const selectManagers = defineMessage({ defaultMessage: 'Select Support Managers' });

type Props = ScreenProps<'PageOrganizationSupportMain'>;

/** What members have reported: administrators see all of it, everybody else their own. */
export default function PageOrganizationSupportMain({ organizationId }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const withSignIn = useWithSignIn();
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));

  // The bar, the FAB and the button of the empty page all use this one function, so none of them
  // opens the form without going through sign-in.
  const create = () => withSignIn(() => openModal('ModalOrganizationSupportTicketCreate', { organizationId }));
  const openManagers = () => openModal('ModalOrganizationSupportManagersUpdate', { organizationId });
  // For anyone but an administrator the first entry is false instead of a button, and the second
  // isn't marked for the context menu.
  return (
    <>
      <NavBarForPages
        rightButtons={[
          isAdmin && menuButton('NAVBAR_BUTTON_SUPPORT_MANAGERS_OPEN', selectManagers, openManagers),
          notOnAndroid({
            ...textButton('NAVBAR_BUTTON_SUPPORT_NEW_TICKET_OPEN', createTicket, create),
            showInContextMenu: isAdmin,
          }),
        ]}
      />
      <Tickets isAdmin={isAdmin} onCreate={create} openManagers={openManagers} organizationId={organizationId} />
      <FAB icon="add" label={intl.formatMessage(createTicket)} onPress={create} />
    </>
  );
}

interface TicketsProps extends Props {
  isAdmin: boolean;
  onCreate: () => void;
  openManagers: () => void;
}

function Tickets({ isAdmin, onCreate, openManagers, organizationId }: TicketsProps) {
  const intl = useIntl();
  // Undefined while signed out, so that neither request below is given a location to ask for.
  const scope = useAppSelector(getIsSignedIn) ? { organizationId } : undefined;
  const tickets = useAppSelector((state) => getTicketsByOrganizationId(state, organizationId));
  const hasManager = useAppSelector((state) => getHasSupportManager(state, organizationId));
  const request = useRequest(fetchTicketsGet, scope);
  // Its answer matters here for the notice alone, which is for administrators, so nobody else's
  // request gets a scope.
  const members = useRequest(fetchOrganizationMembershipsGet, isAdmin ? scope : undefined);
  // Until the members are known, nobody can say that there is no manager.
  const isNoticeShown = isAdmin && !hasManager && members.answer !== undefined;

  // Title and text are shared by both empty states: the page without records, and the list's empty
  // component below the notice.
  const title = intl.formatMessage({ defaultMessage: 'No Tickets' });
  const text = isAdmin
    ? intl.formatMessage({
        defaultMessage:
          'Tickets created by all members show up here. Closed and solved tickets auto-archive in 7 days.',
      })
    : intl.formatMessage({ defaultMessage: 'Create a ticket if you want to report an issue or share feedback.' });

  // With no tickets and no notice due, this body shows. With a notice due it still shows until the
  // tickets have been answered, as an empty list would claim too early that there are none. After
  // that answer the list below takes over, so that the notice has a place above the empty text. A
  // single ticket is enough for the list in any case.
  if (tickets.length === 0 && !(isNoticeShown && request.answer)) {
    return (
      <PageBodyNoRecords
        button={isAdmin ? undefined : { label: intl.formatMessage(createTicket), onTap: onCreate }}
        request={request}
        text={text}
        title={title}
      />
    );
  }
  // Pulling down asks for tickets and members again, so the notice can change too, while the
  // spinner and the error follow the tickets' request. The footer leaves room for the last row to
  // be scrolled clear of the FAB.
  return (
    <PageBodyFlatList
      error={request.error}
      getRowHeight={() => BUTTON_3_LINES_HEIGHT}
      items={tickets}
      ListEmptyComponent={<SectionNoData image={<Door scene="empty" />} text={text} title={title} />}
      ListFooterComponent={<View style={{ height: FAB_ROOM }} />}
      ListHeaderComponent={isNoticeShown && <SupportManagersNotice onTap={openManagers} />}
      onRefresh={() => Promise.all([request.refresh(), members.refresh()])}
      refreshing={request.isRefreshing}
      renderRow={({ isBorderBottom, item }) => <ButtonTicket isBorderBottom={isBorderBottom} ticket={item} />}
    />
  );
}
