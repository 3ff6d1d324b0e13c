/*
 * Defines the requests that mark notifications as seen, and a hook that sends one when a page is
 * shown. Each request names the success action that follows it, and the notifications slice uses
 * that action's parameters to drop the matching entries. The hook waits until there is both a
 * dismissal and a signed-in person, and it keeps failures from reaching the page.
 */
import { useEffect, useEffectEvent } from 'react';
import { dispatching } from '@/store/request';
import { type Thunk, useAppDispatch, useAppSelector } from '@/store/store';

/**
 * Shared by the dismissals below, which add only a path. The const assertion keeps the literal
 * values from widening to string and boolean.
 */
const dismissal = { answer: 'ignored', isIncidental: true, method: 'POST' } as const;

/**
 * The slice matches on this action name and reads benefitId from the action's meta, so the name
 * and the path parameter must change together with the slice.
 */
export const fetchNotificationBenefitDismiss = dispatching('FETCH_NOTIFICATIONS_BENEFIT_DISMISS_SUCCESS', {
  ...dismissal,
  path: '/notifications/v1.0/networks/:networkId/benefits/:benefitId',
});

export const fetchNotificationBenefitsDismiss = dispatching('FETCH_NOTIFICATIONS_BENEFITS_DISMISS_SUCCESS', {
  ...dismissal,
  path: '/notifications/v1.0/networks/:networkId/benefits',
});

export const fetchNotificationEventDismiss = dispatching('FETCH_NOTIFICATIONS_EVENT_DISMISS_SUCCESS', {
  ...dismissal,
  path: '/notifications/v1.0/networks/:networkId/events/:eventId',
});

export const fetchNotificationEventsDismiss = dispatching('FETCH_NOTIFICATIONS_EVENTS_DISMISS_SUCCESS', {
  ...dismissal,
  path: '/notifications/v1.0/networks/:networkId/events',
});

export const fetchNotificationServiceDismiss = dispatching('FETCH_NOTIFICATIONS_SERVICE_DISMISS_SUCCESS', {
  ...dismissal,
  path: '/notifications/v1.0/networks/:networkId/services/:serviceId',
});

export const fetchNotificationServicesDismiss = dispatching('FETCH_NOTIFICATIONS_SERVICES_DISMISS_SUCCESS', {
  ...dismissal,
  path: '/notifications/v1.0/networks/:networkId/services',
});

export const fetchNotificationStreamActivityDismiss = dispatching(
  'FETCH_NOTIFICATIONS_STREAM_ACTIVITY_DISMISS_SUCCESS',
  { ...dismissal, path: '/notifications/v1.0/activities/:activityId' },
);

/**
 * A whole stream is dismissed by organization, unlike benefits, events and services, which go by
 * network.
 */
export const fetchNotificationStreamActivitiesDismiss = dispatching(
  'FETCH_NOTIFICATIONS_STREAM_ACTIVITIES_DISMISS_SUCCESS',
  { ...dismissal, path: '/notifications/v1.0/organizations/:organizationId/stream' },
);

export const fetchNotificationTicketDismiss = dispatching('FETCH_NOTIFICATIONS_TICKET_DISMISS_SUCCESS', {
  ...dismissal,
  path: '/notifications/v1.0/tickets/:ticketId',
});

/**
 * Takes no parameters, and the notifications slice has no case for this action, so the held list
 * stays as it is.
 */
export const fetchNotificationProductUpdatesDismiss = dispatching(
  'FETCH_NOTIFICATIONS_PRODUCT_UPDATE_DISMISS_SUCCESS',
  { ...dismissal, path: '/notifications/v1.0/product_updates' },
);

/**
 * Tells the service that the signed-in person has seen what the page shows:
 * `useDismissal(organization && fetchNotificationEventsDismiss({ networkId: organization.networkRef }))`.
 */
export function useDismissal(dismissalOfPage: Thunk<Promise<unknown>> | undefined) {
  const dispatch = useAppDispatch();
  // Reduced to a boolean so that the effect depends on whether something is due, not on which
  // object was passed.
  const isDue = useAppSelector(({ settingsReducers }) => Boolean(dismissalOfPage && settingsReducers.userRef));
  // Callers build a new dismissal on each render. As an effect event, this reads the latest one
  // without being a dependency; as a dependency it would send again after every render. A failed
  // request is swallowed, so it causes no unhandled rejection.
  const send = useEffectEvent(() => {
    if (dismissalOfPage) dispatch(dismissalOfPage).catch(() => undefined);
  });
  // Sends when isDue turns true. While the organization is loading it is false; once loaded it is
  // true and one request goes out; later renders with a new dismissal keep it true and send
  // nothing more.
  useEffect(() => {
    if (isDue) send();
  }, [isDue]);
}
