import type { Event, EventUser } from '../../src/suite/events/types';
import { network } from '../organizations/sample';
import { getInstant } from '../time';

/** Whether the locations offer it. */
export const eventFeatures = { eventsEnabled: false };

const timezoneId = 'Europe/Berlin';

function createEvents(now: Date): Event[] {
  const getTomorrow = (time: string) => getInstant(now, 1, time, timezoneId).toISOString();
  return [
    {
      applicationType: 'purchase',
      currencyCode: 'EUR',
      endDate: getTomorrow('20:30'),
      id: 'soup-evening',
      location: 'The long table',
      networkRef: network.id,
      refundThreshold: 'REFUND_THRESHOLD_ONE_HOUR',
      startDate: getTomorrow('18:30'),
      timezoneId,
      title: 'Soup evening',
    },
  ];
}

/** Each was taken at the Old Brewery. */
const createEventUsers = (): EventUser[] =>
  ['nora', 'leo'].map((userRef) => ({
    createDate: '2024-03-04T09:00:00.000Z',
    eventRef: 'soup-evening',
    id: `ticket-of-${userRef}`,
    paymentType: 'PAYMENT_TYPE_FREE',
    role: 'EVENT_ROLE_TYPE_ATTENDEE',
    userRef,
  }));

export const createEventData = (now: Date) => ({
  events: createEvents(now),
  eventUsers: createEventUsers(),
});
