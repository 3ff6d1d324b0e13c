import type { User } from '../../src/suite/people/types';
import type { Data } from '../data';
import { findById, removeById } from '../lists';
import { route } from '../router';

const path = '/event_users/v1.0/:eventUserId';

const findTicket = (data: Data, id: string) => findById(data.eventUsers, id, 'EXCEPTION_EVENT_USER_IS_MISSING');

/** The person's tickets for events that haven't ended yet, for the cards of the home page. */
export const getTicketsAhead = (data: Data, user: User) =>
  data.eventUsers.flatMap((eventUser) => {
    const event = data.events.find(({ id }) => id === eventUser.eventRef);
    return event && eventUser.userRef === user.id && Date.parse(event.endDate) > Date.now()
      ? [{ event, eventUser }]
      : [];
  });

export const eventRoutes = [
  /** What a ticket's code says: where administrators check its holder in. */
  route('GET', `${path}/link`, ({ data, params, url }) => {
    const { id } = findTicket(data, params.eventUserId);
    return { dynamicLink: { shortLink: `${url.origin}/suite/organizations/old-brewery/events/${id}` } };
  }),
  route('DELETE', path, ({ data, params }) => {
    removeById(data.eventUsers, findTicket(data, params.eventUserId).id);
    return { refund: { credits: 0, money: 0 } };
  }),
];
