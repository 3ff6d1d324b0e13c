import type { AppConfig } from './app-config';
import { EXCEPTION_NETWORK_NOT_FOUND } from './error-types';
import { getErrorWithType } from './errors';
import { dispatching, plain } from './request';

export const fetchAppConfigGet = dispatching('FETCH_APP_CONFIG_GET_SUCCESS', {
  path: '/settings/v1.0/app_config',
  query: ({ hostname, networkRef }) => ({ hostname: hostname || undefined, networkRef: networkRef || undefined }),
  answer: (body: AppConfig | null) => {
    // Anything else that a server on the way may say must not pass for a configuration.
    if (!body?.id) throw getErrorWithType(undefined);
    return body;
  },
  isBeforeSignIn: true,
  start: { type: 'FETCH_APP_CONFIG_GET_START' },
  gone: { [EXCEPTION_NETWORK_NOT_FOUND]: () => ({ type: 'FETCH_APP_CONFIG_GET_NOT_FOUND' }) },
  failure: { type: 'FETCH_APP_CONFIG_GET_FAILURE' },
});

/** What a short link opens: a page of a location, or the app itself. */
interface LinkTarget {
  activityRef?: string;
  benefitRef?: string;
  eventRef?: string;
  networkRef?: string;
  organizationRef?: string;
  roomRef?: string;
  serviceRef?: string;
  type: 'appLink' | 'benefit' | 'event' | 'room' | 'service' | 'streamActivity';
}

export const fetchDynamicLinkGet = plain({
  path: '/settings/v1.0/dynamic_link',
  query: (target: LinkTarget) => ({ ...target }),
  answer: ({ dynamicLink }: { dynamicLink: { shortLink: string } }) => dynamicLink.shortLink,
});
