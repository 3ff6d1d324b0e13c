import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { Platform } from 'react-native';
import { addEntry, endEntry, getEntry, type Opening, type RouteParams, updateProps } from './entries';
import { matchRoute } from './links';
import { getModule, getRow } from './load';
import { callOnceInInterval } from './open-guard';
import type { ModalName, OpenProps, PropsArgument, ScreenName } from './table';

/** The root holds stacks only: `main` with the pages, and above it a `modal` for each modal. */
export type RootStacks = { main: undefined; modal: { params: RouteParams; screen: 'screen' } };

export type Stack = NavigationState | PartialState<NavigationState>;
type Route = Stack['routes'][number];

export const navigation = createNavigationContainerRef<RootStacks>();

export const getParams = (route: Route) => route.params as RouteParams | undefined;

export const getRoot = () => (navigation.isReady() ? navigation.getRootState() : undefined);

const getStacks = () => (getRoot()?.routes ?? []).flatMap(({ state }): Stack[] => (state ? [state] : []));

const findStackOf = (id: string) =>
  getStacks().find(({ routes }) => routes.some((route) => getParams(route)?.id === id));

export const isOpen = (id: string) => findStackOf(id) !== undefined;

export function getRowOf(params: RouteParams | undefined) {
  const entry = params && getEntry(params);
  return entry && getRow(entry.name);
}

/** Whether the person has to answer the screen before they can go on. */
export const isLocked = (params: RouteParams | undefined) => getRowOf(params)?.isLocked === true;

function keepRoutes(stack: Stack, keep: (route: Route) => boolean) {
  const routes = stack.routes.filter(keep);
  // A state that is complete keeps its key, by which the browser's history knows that it went back.
  const state = { ...stack, index: routes.length - 1, routes } as NavigationState;
  const action = { ...CommonActions.reset(state), isByApp: true, target: stack.key };
  navigation.dispatch(action);
}

interface Action {
  isByApp?: boolean;
  payload?: object;
  type: string;
}

/** Whether the person goes back. After a reload the browser's way back arrives as a reset, as what the app closes does. */
export const isWayBack = ({ isByApp, type }: Action) =>
  ['GO_BACK', 'POP'].includes(type) || (type === 'RESET' && !isByApp);

/** Whether the browser has gone to a place whose state a reload has lost. From any other it returns when it is refused. */
export const isFromBeforeReload = ({ payload, type }: Action) =>
  type === 'RESET' && payload !== undefined && !('key' in payload);

const CODE_WAIT_MSEC = 300;

/**
 * The screen's code comes first: what is shown before it stays blank for a moment. Over a slow connection the screen
 * shows that it loads, so that it never opens late, over what the person has gone on to.
 */
async function open(opening: Opening, show: (params: RouteParams) => void) {
  if (!getRow(opening.name).load) return;
  const module = getModule(opening.name);
  if (!module.get()) {
    const code = module.load().catch(() => undefined);
    await Promise.race([code, new Promise((resolve) => setTimeout(resolve, CODE_WAIT_MSEC))]);
  }
  show(addEntry(opening));
}

/** Opens a page on the stack of the nearest opener that is still there, and without one in front of everything. */
export function pushPageAtOnce(opening: Opening) {
  return open(opening, (params) => {
    const [ofOpener] = (opening.openers ?? []).flatMap((id) => findStackOf(id) ?? []);
    const stack = ofOpener ?? getStacks().findLast(({ routes }) => !routes.some((route) => isLocked(getParams(route))));
    navigation.dispatch({ ...StackActions.push('screen', params), target: stack?.key });
  });
}

export function showModalAtOnce(opening: Opening) {
  return open(opening, (params) => navigation.dispatch(StackActions.push('modal', { params, screen: 'screen' })));
}

/** For what follows no tap on a screen, and which the tap that opened the last one mustn't hold back. */
export function openModalAtOnce<Name extends ModalName>(name: Name, ...[props]: PropsArgument<OpenProps<Name>>) {
  void showModalAtOnce({ name, props: { ...(props as object) } });
}

export const pushPage = (opening: Opening) => callOnceInInterval(() => pushPageAtOnce(opening));
export const showModal = (opening: Opening) => callOnceInInterval(() => showModalAtOnce(opening));

/** Opens the page of a link or a message; a path that names none opens nothing. */
export function openRoute(route: string) {
  const match = matchRoute(route);
  if (match) pushPage(match);
}

const whenGone = new Map<string, () => void>();

/** A screen that has gone tells so, whichever way it left. */
export function tellGone(id: string) {
  const then = whenGone.get(id);
  whenGone.delete(id);
  if (!then) return;
  // A browser's history notes first that it has gone: a page that opens at once would take the place of the one below.
  if (Platform.OS === 'web') setTimeout(then);
  else queueMicrotask(then);
}

/** Takes out just this screen, whatever lies above it, and runs `then` once it has gone. False when it can't go. */
export function closeScreen(id: string, then?: () => void): boolean {
  const root = getRoot();
  const stack = findStackOf(id);
  if (!root || !stack) return false;
  const isLast = stack.routes.length === 1;
  if (isLast && stack.key === root.routes[0]?.state?.key) return false;
  if (then) whenGone.set(id, then);
  if (isLast) keepRoutes(root, ({ state }) => state?.key !== stack.key);
  else keepRoutes(stack, (route) => getParams(route)?.id !== id);
  if (getEntry({ id })?.name.startsWith('Modal')) endEntry(id);
  return true;
}

/** Back home. A modal that holds the screen closes on the way. */
export function popToRoot(id: string) {
  const root = getRoot();
  const stack = findStackOf(id);
  const pages = root?.routes[0]?.state;
  if (!root || !stack || !pages) return;
  if (stack.key !== pages.key) keepRoutes(root, ({ state }) => state?.key !== stack.key);
  if (pages.routes.length > 1) keepRoutes(pages, (route) => route === pages.routes[0]);
}

/** The screen of this name that is open, the topmost first. */
export function findOpenScreen(name: ScreenName): string | undefined {
  const ids = getStacks().flatMap(({ routes }) => routes.flatMap((route) => getParams(route)?.id ?? []));
  return ids.findLast((id) => getEntry({ id })?.name === name);
}

/** Changes what an open screen was opened with, and its path with it. */
export function replaceProps(id: string, props: Record<string, unknown>) {
  updateProps(id, props);
  const route = findStackOf(id)?.routes.find((each) => getParams(each)?.id === id);
  if (!route) return;
  const changeCount = (getParams(route)?.changeCount ?? 0) + 1;
  navigation.dispatch({ ...CommonActions.setParams({ changeCount }), source: route.key });
}
