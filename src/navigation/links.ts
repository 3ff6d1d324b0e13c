import { encodeForUrl } from '@/utils/encode';
import { type LinkName, type PropsArgument, type ScreenProps, screens } from './table';
import type { PageRow } from './types';

interface Route {
  name: LinkName;
  query: readonly string[];
  segments: string[];
}

const rows: Record<string, PageRow> = screens;

const isParameter = (segment = '') => segment.startsWith(':');

/** The longest first, then a literal before a parameter in the same place. */
function compareRoutes({ segments: a }: Route, { segments: b }: Route) {
  if (a.length !== b.length) return b.length - a.length;
  const place = a.findIndex((segment, index) => isParameter(segment) !== isParameter(b[index]));
  return Number(isParameter(a[place])) - Number(isParameter(b[place]));
}

let routes: Route[] | undefined;

/** Most starts of the app follow no link. */
function getRoutes(): Route[] {
  routes ??= Object.entries(rows)
    .flatMap(([name, { path, query = [] }]) =>
      path ? [{ name: name as LinkName, query, segments: path.split('/') }] : [],
    )
    .sort(compareRoutes);
  return routes;
}

/** An id that is empty or made of dots would turn the path, or a request made with it, into another one. */
const isId = (value: unknown): value is string => typeof value === 'string' && !['', '.', '..'].includes(value);

/** The path of a screen whose properties are only known while the app runs; none for a screen without a path. */
export function getPath(name: string, props: Record<string, unknown>) {
  const { path, query = [] } = rows[name] ?? {};
  if (!path) return undefined;
  const [, ...segments] = path.split('/').map((segment) => (isParameter(segment) ? props[segment.slice(1)] : segment));
  if (!segments.every(isId)) return undefined;
  const pairs = query.flatMap((key) => (props[key] ? `${key}=${encodeForUrl(String(props[key]))}` : []));
  return `/${segments.map(encodeForUrl).join('/')}${pairs.length ? `?${pairs.join('&')}` : ''}`;
}

/** The path of a page, or nothing when one of its ids can't stand in a path. */
export function getHref<Name extends LinkName>(name: Name, ...[props]: PropsArgument<ScreenProps<Name>>) {
  return getPath(name, { ...props });
}

const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text; // a hashtag that came unencoded, such as "100%"
  }
};

const fits = (route: Route, segments: string[]) =>
  route.segments.every((expected, index) => expected === segments[index] || (isParameter(expected) && segments[index]));

/** The page that a path opens: the first whose segments all fit, also when the path goes on after them. */
export function matchRoute(route: string): { name: LinkName; props: Record<string, string> } | undefined {
  if (!route.startsWith('/suite/')) return undefined;
  const [address = ''] = route.split('#', 1);
  const [pathname = ''] = address.split('?', 1);
  const segments = pathname.split('/');
  const match = getRoutes().find((candidate) => fits(candidate, segments));
  if (!match) return undefined;

  const props: Record<string, string> = {};
  for (const [index, expected] of match.segments.entries()) {
    if (!isParameter(expected)) continue;
    const id = decode(segments[index] ?? '');
    if (!isId(id)) return undefined;
    props[expected.slice(1)] = id;
  }
  const query = new URLSearchParams(address.slice(pathname.length));
  for (const key of match.query) {
    const value = query.get(key);
    if (value) props[key] = value;
  }
  return { name: match.name, props };
}
