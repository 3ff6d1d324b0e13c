/*
 * Tests what the home page derives from the store: the listed locations, the app badge, the offer
 * to join and the cards. `getState` fills a fresh store through `STORE_RESTORE` and returns its
 * state, which the tests pass to the selectors without rendering anything. Most cases rely on its
 * defaults, a user `U` in network `N`, and name only what differs.
 */
import { createStore } from '@/store/store';
import type { Bill } from '@/suite/bills/types';
import { getApplicationIconBadgeNumber, getNotifications } from '@/suite/notifications/selectors';
import type { Notification, NotificationType } from '@/suite/notifications/types';
import type { Membership, Organization } from '@/suite/organizations/types';
import { createOrganization } from '@/test/createOrganization';
import { getOrganizationsMy } from './organizations-my';
import { getIsRequestToJoinAvailable } from './request-to-join';
import type { WidgetItem } from './types';
import { getWidgets, isWidgetOver, type Widget } from './widget-items';

/**
 * The title equals the id, so an expected order by title can be read off the ids.
 */
const organization = (id: string, networkRef = 'N', fields: Partial<Organization> = {}) =>
  createOrganization({ id, networkRef, title: id, ...fields });

const membership = (organizationRef: string, networkRef = 'N'): Membership => ({
  id: 1,
  networkRef,
  organizationRef,
  roleType: 'MEMBER_ROLE_TYPE',
  userRef: 'U',
});

interface Saved {
  items?: WidgetItem[];
  memberships?: Membership[];
  networkId?: string;
  notifications?: Notification[];
  organizations?: Organization[];
  requestedIds?: string[];
  userRef?: string;
}

/**
 * Pass an empty string for `userRef` or `networkId` to have none, because `undefined` would bring
 * the default back. By default `here` and `there` belong to the network and `elsewhere` to
 * another.
 */
function getState({
  items,
  memberships = [],
  networkId = 'N',
  notifications,
  organizations = [organization('here'), organization('there'), organization('elsewhere', 'M')],
  requestedIds = [],
  userRef = 'U',
}: Saved) {
  const store = createStore();
  store.dispatch({
    type: 'STORE_RESTORE',
    payload: {
      appConfigReducers: { appConfig: { id: networkId } },
      membershipRequestsReducers: {
        membershipRequests: requestedIds.map((id) => ({ id, organizationRef: id, userRef: 'U' })),
      },
      membershipsReducers: { memberships },
      notificationsReducers: { notifications },
      organizationsReducers: { organizations },
      settingsReducers: { userRef: userRef || undefined },
      widgetsReducers: { items },
    },
  });
  return store.getState();
}

const streaming = (streamVisibilityType: Organization['streamVisibilityType']) => ({
  streamEnabled: true,
  streamVisibilityType,
});

/**
 * Deliberately not in the expected order, so that the sort has something to do.
 */
const organizations = [
  organization('asked to join'),
  organization('closed'),
  organization('for the network', 'N', streaming('networkMembers')),
  organization('for everybody', 'N', streaming('public')),
  organization('my second'),
  organization('my own'),
  organization('of another network', 'M', streaming('public')),
];

test('what concerns a member is listed, the closest first', () => {
  const memberships: Membership[] = [membership('my second'), { ...membership('my own'), roleType: 'ADMIN_ROLE_TYPE' }];
  const listed = getOrganizationsMy(getState({ memberships, organizations, requestedIds: ['asked to join'] }));
  // The admin's location ranks 1 and the plain membership 2. The other three rank 3 through the
  // shared network and follow by title, the inactive one included. `closed` drops out as neither
  // visible nor asked for, and the last one because its network is `M`.
  expect(listed.map(({ id, isOrganizationActive }) => [id, isOrganizationActive])).toEqual([
    ['my own', true],
    ['my second', true],
    ['asked to join', false],
    ['for everybody', true],
    ['for the network', true],
  ]);
});

test('a visitor sees the locations that are open to everybody', () => {
  // Nobody signed in means no network membership, so `networkMembers` isn't enough and only the
  // `public` location of network `N` remains.
  const listed = getOrganizationsMy(getState({ organizations, userRef: '' }));
  expect(listed).toEqual([expect.objectContaining({ id: 'for everybody', isNetworkMembership: false })]);
});

test('the badge counts what waits for an answer in the person’s network, each ticket once', () => {
  // `networkRef` is `N` even for the notification at `elsewhere`, a location of network `M`.
  const notify = (type: NotificationType, ticketRef?: string, organizationRef = 'here'): Notification => ({
    networkRef: 'N',
    organizationRef,
    ticketRef,
    type,
  });
  // The ticket `lamp` comes three times, once from a second location, while the two stream
  // activities have no ticket that could make them one.
  const notifications = [
    notify('NOTIFICATION_TYPE_TICKET', 'lamp'),
    notify('NOTIFICATION_TYPE_TICKET', 'lamp'),
    notify('NOTIFICATION_TYPE_TICKET', 'lamp', 'there'),
    notify('NOTIFICATION_TYPE_STREAM_ACTIVITY'),
    notify('NOTIFICATION_TYPE_STREAM_ACTIVITY'),
    notify('NOTIFICATION_TYPE_BENEFIT'),
    notify('NOTIFICATION_TYPE_VISIT_REQUEST', undefined, 'elsewhere'),
  ];
  const getBadge = (saved: Saved) =>
    getApplicationIconBadgeNumber(getNotifications(getState({ notifications, ...saved })));
  expect(getBadge({ memberships: [membership('here')] })).toBe(3);
  // The notifications are the same as before, and only the person's membership has moved to the
  // other network.
  expect(getBadge({ memberships: [membership('elsewhere', 'M')] })).toBe(0);
  expect(getBadge({ memberships: [membership('here')], userRef: '' })).toBe(0);
});

// The first text only names the case in the title, and `%#` adds its index. Each case changes the
// defaults of `getState`, where the person has neither memberships nor requests.
test.each<[string, Saved, boolean]>([
  ['whoever is signed out', { userRef: '' }, true],
  ['whoever belongs nowhere', {}, true],
  ['a member of another network', { memberships: [membership('elsewhere', 'M')] }, true],
  ['a member', { memberships: [membership('here')] }, false],
  ['whoever has asked somewhere', { requestedIds: ['here'] }, true],
  ['whoever has asked everywhere', { requestedIds: ['here', 'there'] }, false],
  ['an app without a network', { networkId: '' }, false],
])('the way in is shown to %s: %#', (_, saved, isShown) => {
  expect(getIsRequestToJoinAvailable(getState(saved))).toBe(isShown);
});

// The number is how many cards come out for one bill. The two `PENDING` cases differ in the
// payment request and its URL: a payment that the person has begun keeps its card, and one without
// them loses it.
test.each<[string, Partial<Bill>, number]>([
  ['to be paid', {}, 1],
  ['whose payment was begun', { paymentRequestId: '1', paymentUrl: 'url', transactionMoneyStatus: 'PENDING' }, 1],
  ['that a bank is about to pay', { transactionMoneyStatus: 'PENDING' }, 0],
  ['that was just paid', { transactionMoneyStatus: 'APPROVED' }, 0],
  ['that comes to nothing', { amount: 0 }, 0],
  ['that the service names before it is ready', { finalizeDate: null, transactionMoneyStatus: null }, 1],
])('whether home asks for a bill %s', (_, changes, count) => {
  const due = { amount: 20, finalizeDate: '2026-10-01', id: 'bill', transactionMoneyStatus: 'UNPAID' };
  const state = getState({ items: [{ billRef: 'bill', type: 'WIDGET_ITEM_TYPE_BILL' }] });
  const bills = [{ ...due, ...changes } as Bill];
  // The bills are laid over the finished state, past the reducers, so each case reaches the
  // selector exactly as written.
  expect(getWidgets({ ...state, billsReducers: { bills } })).toHaveLength(count);
});

test('a room’s card stays until its booking has ended', () => {
  const roomBooking = { dateEnd: '2026-10-20T11:00:00Z', dateStart: '2026-10-20T10:00:00Z' };
  // The cast covers the missing `id` and `timezoneId`, which `isWidgetOver` doesn't read.
  const widget = { roomBooking, type: 'WIDGET_ITEM_TYPE_BOOKING' } as Widget;
  const isOverAt = (time: string) => isWidgetOver(widget, Date.parse(`2026-10-20T${time}Z`));
  // The times are before the start, during the booking and one second after its end.
  expect(['09:59:00', '10:30:00', '11:00:01'].map(isOverAt)).toEqual([false, false, true]);
});

test('a card whose records are missing is left out', () => {
  const visit = {
    code: '4711',
    createDate: '2026-10-13',
    date: '2026-10-14',
    id: 'visit',
    userRefHost: 'U',
    visitorEmail: 'a@b.example',
    visitorName: 'A',
  };
  // Three references lead to no record, the event card has neither its event nor its user, and the
  // first visit's organization is unknown. The second visit is complete without a `userHost`, and
  // a product update needs no record.
  const items: WidgetItem[] = [
    { billRef: 'gone', type: 'WIDGET_ITEM_TYPE_BILL' },
    { roomBookingRef: 'gone', type: 'WIDGET_ITEM_TYPE_BOOKING' },
    { deskBookingRef: 'gone', type: 'WIDGET_ITEM_TYPE_DESK_BOOKING' },
    { type: 'WIDGET_ITEM_TYPE_EVENT_USER' },
    { type: 'WIDGET_ITEM_TYPE_VISIT', visit: { ...visit, organizationRef: 'gone' } },
    { type: 'WIDGET_ITEM_TYPE_VISIT', visit: { ...visit, organizationRef: 'here' } },
    { productUpdateId: 3, title: 'News', type: 'WIDGET_ITEM_TYPE_PRODUCT_UPDATE' },
  ];
  // The number 3 has become the string `3`, as a card's id is always text.
  expect(getWidgets(getState({ items })).map(({ id }) => id)).toEqual(['visit', '3']);
});
