import type { NavigationState, PartialState } from '@react-navigation/native';
import { addHomeToHistory, getInitialPath } from '@/platform/links';
import { addEntry, getEntry, type Opening, type RouteParams } from './entries';
import { getPath, matchRoute } from './links';
import { getRow } from './load';
import { getParams, getRoot, type Stack } from './stacks';

type PartialRoute = PartialState<NavigationState>['routes'][number];

const toRoute = (opening: Opening) => ({ name: 'screen', params: addEntry(opening) });

const toState = (routes: PartialRoute[], key?: string): PartialState<NavigationState> => ({
  routes: [{ key, name: 'main', state: { routes } }],
});

/** A root with these pages, the last one in front. */
export const getStateOf = (openings: Opening[]) => toState(openings.map(toRoute));

function findPage(path: string) {
  const match = matchRoute(path);
  return match && getRow(match.name).load ? match : undefined;
}

/** The home page, as it is if it is open, and on it the page of the path. */
export function getStateFromPath(path: string) {
  const page = findPage(path);
  const pages = page ? [toRoute({ ...page, isFromAddress: true })] : [];
  const [main] = getRoot()?.routes ?? [];
  const [home] = main?.state?.routes ?? [];
  return home
    ? toState([{ key: home.key, name: home.name, params: home.params }, ...pages], main?.key)
    : toState([toRoute({ name: 'PageOrganizationsMyMain', props: {} }), ...pages]);
}

/** What the app starts with: in a browser, the page of its address. */
export function getStateAtStart() {
  const path = getInitialPath();
  if (findPage(path)) addHomeToHistory();
  return getStateFromPath(path);
}

/** The path of the topmost screen that has one. */
export function getPathFromState({ routes }: Stack): string {
  const params = routes.flatMap((route): (RouteParams | undefined)[] =>
    // A modal that has just been asked for has no stack of its own yet.
    route.state ? route.state.routes.map(getParams) : [getParams((route.params ?? {}) as PartialRoute)],
  );
  for (const each of params.reverse()) {
    const entry = each && getEntry(each);
    const path = entry && getPath(entry.name, entry.props);
    if (path) return path;
  }
  return '/';
}
