import { createAppSelector, type RootState } from '@/store/store';
import { getCommunityUsersByOrganizationId } from '@/suite/community/selectors';
import { isMembershipAdmin } from '@/suite/organizations/rules';
import { createSelectorByOrganizationId } from '@/suite/organizations/selectors';
import { parseDateToTimestamp } from '@/utils/dates';
import type { Ticket } from './types';

const isFinished = ({ status }: Ticket) => status === 'closed' || status === 'solved';

const getUpdated = ({ updateDate }: Ticket) => (updateDate ? parseDateToTimestamp(updateDate) : 0);

/** What is still to be done comes first, and what was touched last. */
export const getSortedTickets = (tickets: readonly Ticket[]): Ticket[] =>
  [...tickets].sort(
    (first, second) => Number(isFinished(first)) - Number(isFinished(second)) || getUpdated(second) - getUpdated(first),
  );

export const getTicketsByOrganizationId = createSelectorByOrganizationId(
  ({ ticketsReducers }) => ticketsReducers.tickets,
  getSortedTickets,
);

export const getTicketById = ({ ticketsReducers }: RootState, ticketId: string): Ticket | undefined =>
  ticketsReducers.tickets.find(({ id }) => id === ticketId);

/** Whether something has happened to a ticket that the signed-in person hasn't seen. */
export const getIsTicketUnread = ({ notificationsReducers }: RootState, ticketId: string) =>
  notificationsReducers.notifications.some(
    ({ ticketRef, type }) => type === 'NOTIFICATION_TYPE_TICKET' && ticketRef === ticketId,
  );

/** Who can be a support manager of a location: whoever runs it, and whoever is one already. */
export const getManagerCandidates = createAppSelector([getCommunityUsersByOrganizationId], (users) =>
  users.filter(({ membership }) => isMembershipAdmin(membership) || membership.isSupportManager),
);

/** Whether somebody hears of new tickets who can do something about them. */
export const getHasSupportManager = (state: RootState, organizationId: string) =>
  getCommunityUsersByOrganizationId(state, organizationId).some(
    ({ membership }) => isMembershipAdmin(membership) && membership.isSupportManager,
  );
