import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { addEntry, getEntry, updateProps } from './entries';
import { getPath, matchRoute } from './links';
import { getLoaded, loadScreen } from './load';
import { callOnceInInterval } from './open-guard';
import type { ScreenName } from './table';

export interface RouteParams {
  id: string;
}

/** The root holds stacks only: `main` with the pages, and above it a `modal` for each modal. */
export type RootStacks = { main: undefined; modal: { screen: 'screen'; params: RouteParams } };

type Stack = NavigationState | PartialState<NavigationState>;
type Route = Stack['routes'][number];

export const navigation = createNavigationContainerRef<RootStacks>();

const getId = (route: Route) => (route.params as RouteParams | undefined)?.id;

const getRoot = () => (navigation.isReady() ? navigation.getRootState() : undefined);

const getStacks = () => (getRoot()?.routes ?? []).flatMap(({ state }): Stack[] => (state ? [state] : []));

/** The stack that holds the screen; if that has gone, the one of whoever opened it. */
function findStack(id: string | undefined): Stack | undefined {
  for (let at = id; at; at = getEntry(at)?.openerId) {
    const stack = getStacks().find(({ routes }) => routes.some((route) => getId(route) === at));
    if (stack) return stack;
  }
  return getStacks()[0];
}

function keepRoutes(stack: Stack, keep: (route: Route) => boolean) {
  const routes = stack.routes.filter(keep);
  if (routes.length === stack.routes.length) return;
  const state = { index: routes.length - 1, routes } as PartialState<NavigationState>;
  navigation.dispatch({ ...CommonActions.reset(state), target: stack.key });
}

const whenGone = new Map<string, () => void>();

/** A screen that unmounts tells so, whichever way it left. */
export function tellGone(id: string) {
  const then = whenGone.get(id);
  whenGone.delete(id);
  then?.();
}

interface Opening {
  name: ScreenName;
  openerId?: string;
  props: Record<string, unknown>;
}

/** Its code comes first: a screen that is pushed before it stays blank for a moment. */
async function open(opening: Opening, show: (id: string) => void) {
  if (getLoaded(opening.name) ?? (await loadScreen(opening.name))) show(addEntry(opening));
}

export function pushPage(opening: Opening) {
  callOnceInInterval(() =>
    open(opening, (id) =>
      navigation.dispatch({ ...StackActions.push('screen', { id }), target: findStack(opening.openerId)?.key }),
    ),
  );
}

/** The kit's pickers open right after a tap that may have opened something else. */
export function showModalAtOnce(opening: Opening) {
  return open(opening, (id) => navigation.dispatch(StackActions.push('modal', { screen: 'screen', params: { id } })));
}

export function showModal(opening: Opening) {
  callOnceInInterval(() => showModalAtOnce(opening));
}

/** Opens the page of a path; a path that names none opens nothing. */
export function openRoute(route: string, openerId?: string) {
  const match = matchRoute(route);
  if (match) pushPage({ ...match, openerId });
}

/** Takes out just this screen, whatever lies above it, and runs `then` once it has gone. */
export function closeScreen(id: string, then?: () => void) {
  const root = getRoot();
  const stack = getStacks().find(({ routes }) => routes.some((route) => getId(route) === id));
  if (!root || !stack) return;
  if (then) whenGone.set(id, then);
  if (stack.routes.length > 1) keepRoutes(stack, (route) => getId(route) !== id);
  else keepRoutes(root, ({ state }) => state?.key !== stack.key);
}

export function popToRoot(id: string) {
  const stack = findStack(id);
  if (stack && stack.routes.length > 1) navigation.dispatch({ ...StackActions.popToTop(), target: stack.key });
}

/** Changes what a shown screen got from its path, and the path with it. */
export function replaceProps(id: string, props: Record<string, unknown>) {
  updateProps(id, props);
  const route = findStack(id)?.routes.find((each) => getId(each) === id);
  // The state itself must change for the address bar to follow.
  if (route?.key) navigation.dispatch({ ...CommonActions.setParams({ changedAt: Date.now() }), source: route.key });
}

/** A root with these pages, the last one in front. */
export function getStateOf(openings: Opening[]) {
  const routes = openings.map((opening) => ({ name: 'screen', params: { id: addEntry(opening) } }));
  return { routes: [{ name: 'main', state: { routes } }] };
}

/** The home page, and on it the page of the path. */
export function getStateFromPath(path: string) {
  const match = matchRoute(path);
  return getStateOf([{ name: 'PageOrganizationsMyMain', props: {} }, ...(match ? [match] : [])]);
}

/** The path of the topmost screen that has one. */
export function getPathFromState({ routes }: Stack): string {
  // A modal that has just been asked for has no stack of its own yet.
  const ids = routes.flatMap(({ params, state }) => (state ? state.routes.map(getId) : getId((params ?? {}) as Route)));
  for (const id of ids.reverse()) {
    const entry = getEntry(id ?? '');
    const path = entry && getPath(entry.name, entry.props);
    if (path) return path;
  }
  return '/';
}
