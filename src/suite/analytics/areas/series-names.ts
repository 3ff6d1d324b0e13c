/*
 * Turns the service's keys and figures into what charts draw. getSeriesName looks a key up in one
 * shared table, and getSlices relies on it for fixed sets of keys, while getRankedSlices takes
 * titles that its caller has already translated. The order of keys or items is kept throughout,
 * because charts choose fills by place.
 */
import { defineMessages, type IntlShape, type TypedMessageDescriptor } from 'react-intl';
import type { Slice } from '../charts/ring';

/**
 * The index type admits undefined, so a lookup with a key that has no entry must be checked before
 * it is formatted.
 */
const names: { [series: string]: TypedMessageDescriptor | undefined } = defineMessages({
  active: { defaultMessage: 'Active' },
  activities: { defaultMessage: 'Post' },
  approved: { defaultMessage: 'Approved' },
  approvedRequests: { defaultMessage: 'Approved Requests' },
  bills: { defaultMessage: 'Bills' },
  canceled: { defaultMessage: 'Canceled' },
  closed: { defaultMessage: 'Closed' },
  comments: { defaultMessage: 'Comment' },
  companies: { defaultMessage: 'Companies' },
  credits: { defaultMessage: 'Credits' },
  customItems: { defaultMessage: 'One-off bill items' },
  deleted: { defaultMessage: 'Deleted' },
  desks: { defaultMessage: 'Desks' },
  email: { defaultMessage: 'Email' },
  events: { defaultMessage: 'Events' },
  externalPayment: { defaultMessage: 'External Payment' },
  free: { defaultMessage: 'Free' },
  inProgress: { defaultMessage: 'In Progress' },
  likes: { defaultMessage: 'Like' },
  members: { defaultMessage: 'Members' },
  new: { id: 'ticket-status-new', defaultMessage: 'New' },
  notReady: { defaultMessage: 'Not Ready' },
  paid: { defaultMessage: 'Paid' },
  paymentGateway: { defaultMessage: 'Payment Gateway' },
  pending: { defaultMessage: 'Pending' },
  plans: { defaultMessage: 'Plans' },
  registrations: { defaultMessage: 'Registrations' },
  rejected: { defaultMessage: 'Rejected' },
  rooms: { defaultMessage: 'Rooms' },
  services: { defaultMessage: 'Shop' },
  solved: { defaultMessage: 'Solved' },
  unpaid: { defaultMessage: 'Unpaid' },
});

/** What a series of the service's is called; figures that stand alone have no name. */
export function getSeriesName(intl: IntlShape, series: string): string | undefined {
  // A key such as "values" has no entry and gives undefined, which leaves its chart without a
  // legend if no other series has a name.
  const name = names[series];
  return name && intl.formatMessage(name);
}

/** Some of a record's figures as shares of their sum. */
export const getSlices = <Key extends string>(
  intl: IntlShape,
  figures: { [Figure in Key]?: number | null },
  keys: readonly Key[],
): Slice[] => keys.map((key) => ({ name: getSeriesName(intl, key), value: figures[key] ?? 0 }));

/** The largest as they came, and what the rest comes to, if there is any. */
export function getRankedSlices(
  intl: IntlShape,
  items: readonly { title?: string; value: number }[],
  other: number | null | undefined,
): Slice[] {
  // Items are neither sorted nor cut here, so the caller's order is the order of the slices.
  const slices = items.map(({ title, value }) => ({ name: title, value }));
  // Null, undefined, nought and negative rests add no slice: items of 5 and 3 with a rest of 2
  // give three slices, with a rest of 0 only two.
  return other && other > 0
    ? [...slices, { name: intl.formatMessage({ defaultMessage: 'Other' }), value: other }]
    : slices;
}
