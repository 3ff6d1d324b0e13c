import type { TypedMessageDescriptor } from 'react-intl';

/** What must be there before a screen shows: a signed-in person, the organization of its path, or nothing. */
export type GuardName = 'login' | 'organization' | 'none';

interface ModalRow {
  /** In a large window, for a modal that needs little room. */
  cardHeight?: number;
  /** The default follows the screen's name: `organization` for `PageOrganization...`, `login` for `Modal...`. */
  guard?: GuardName;
  /** Only its own button in the bar closes it, though it is locked. */
  hasClose?: boolean;
  /** Neither back nor a swipe closes it. */
  isLocked?: boolean;
  /** Mounted anew when another person signs in. */
  isPerUser?: boolean;
  /** There is nothing to give up: iOS closes it with "Done" at the end of its bar, other modals with "Cancel". */
  isViewOnly?: boolean;
  /** A row without it type-checks its callers and opens nothing. */
  load?: () => Promise<{ default: unknown }>;
  title?: TypedMessageDescriptor;
}

export interface PageRow extends ModalRow {
  /** The title stands large above the page, and scrolls with it. */
  hasLargeTitle?: boolean;
  /** A page without a path is opened by name only. */
  path?: `/suite/${string}`;
  /** The keys of a link's query that the page receives. */
  query?: readonly string[];
}

export type Screens = { [name: `Page${string}`]: PageRow; [name: `Modal${string}`]: ModalRow };

/** `{ organizationId: string }` of `/suite/organizations/:organizationId/rooms`. */
export type PathParams<Path> = Path extends `${infer Head}/${infer Rest}`
  ? PathParams<Head> & PathParams<Rest>
  : Path extends `:${infer Name}`
    ? { [name in Name]: string }
    : unknown;
