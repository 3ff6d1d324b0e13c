import type { TypedMessageDescriptor } from 'react-intl';
import type { OpenedEvent } from '@/store/useUsageEvents';
import type { Access } from '@/suite/organizations/types';

/** What must be known before a screen shows: a signed-in person, the network, the organization of its path, or nothing. */
export type GuardName = 'login' | 'network' | 'organization' | 'none';

interface ModalRow {
  /** In a large window, for a modal that needs little room. */
  cardHeight?: number;
  /**
   * The default follows the screen's name: `organization` for `PageOrganization...`, `network` for `PageProduct...`,
   * `login` for `Modal...`.
   */
  guard?: GuardName;
  /** Only its own button in the bar closes it, though it is locked. */
  hasClose?: boolean;
  /** It has no guard, though what it was opened with can name people: it closes already once nobody is signed in. */
  isForOpener?: boolean;
  /** Neither back nor a swipe closes it. */
  isLocked?: boolean;
  /** Mounted anew when another person signs in. */
  isPerUser?: boolean;
  /** There is nothing to give up: iOS closes it with "Done" at the end of its bar, other modals with "Cancel". */
  isViewOnly?: boolean;
  /** A row without it type-checks its callers and opens nothing. */
  load?: () => Promise<{ default: unknown }>;
  /**
   * The usage event that tells of its opening, also by somebody who may not see it, and the ids that go with it. The
   * event may call one by a shorter name: `guide` is the page's `guideId`.
   */
  opened?: readonly [event: OpenedEvent, ...ids: string[]];
  title?: TypedMessageDescriptor;
}

export interface PageRow extends ModalRow {
  /** What somebody needs to open the page: all of it. Nobody else's page asks the service for anything. */
  access?: readonly Access[];
  /** The title stands large above the page, and scrolls with it. */
  hasLargeTitle?: boolean;
  /** A page without a path is opened by name only. */
  path?: `/suite/${string}`;
  /** The keys of a link's query that the page receives. */
  query?: readonly string[];
  /** What a signed-in person reads who may not open it, where that isn't about their permission. */
  textNoAccess?: TypedMessageDescriptor;
}

type GuardedPageRow = PageRow & Required<Pick<PageRow, 'access'>>;

export type Screens = {
  [name: `Page${string}`]: PageRow;
  [name: `PageOrganization${string}`]: GuardedPageRow;
  [name: `PageProduct${string}`]: GuardedPageRow;
  [name: `Modal${string}`]: ModalRow;
};

/** `{ organizationId: string }` of `/suite/organizations/:organizationId/rooms`. */
export type PathParams<Path> = Path extends `${infer Head}/${infer Rest}`
  ? PathParams<Head> & PathParams<Rest>
  : Path extends `:${infer Name}`
    ? { [name in Name]: string }
    : unknown;
