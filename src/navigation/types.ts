import type { TypedMessageDescriptor } from 'react-intl';

/** How a pushed page's top bar and layout look: rows of settings or free content, under a small or a large title. */
type PageLook = 'settings' | 'largeTitleSettings' | 'view' | 'largeTitleView';

/** What must be there before a screen shows: a signed-in person, the organization of its path, or nothing. */
export type GuardName = 'login' | 'organization' | 'none';

interface ScreenRow {
  /** The default follows the screen's name: `organization` for `PageOrganization...`, `login` for `Modal...`. */
  guard?: GuardName;
  /** Neither back nor a swipe closes it. */
  isLocked?: boolean;
  /** Mounted anew when another person signs in. */
  isPerUser?: boolean;
  /** A row without it type-checks its callers and opens nothing. */
  load?: () => Promise<{ default: unknown }>;
}

export interface PageRow extends ScreenRow {
  look: PageLook;
  /** A page without a path is opened by name only. */
  path?: `/suite/${string}`;
  /** The keys of a link's query that the page receives. */
  query?: readonly string[];
  title?: TypedMessageDescriptor;
}

export interface ModalRow extends ScreenRow {
  /** `plain` for what isn't a form. */
  look?: 'edit' | 'plain';
  title?: TypedMessageDescriptor;
}

export type Screens = { [name: `Page${string}`]: PageRow; [name: `Modal${string}`]: ModalRow };

/** `{ organizationId: string }` of `/suite/organizations/:organizationId/rooms`. */
export type PathParams<Path> = Path extends `${infer Head}/${infer Rest}`
  ? PathParams<Head> & PathParams<Rest>
  : Path extends `:${infer Name}`
    ? { [name in Name]: string }
    : unknown;
