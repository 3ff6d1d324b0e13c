/*
 * Turns a route into a drawn screen. The id in the route's params leads to an entry, whose name
 * and props choose the row, the guard and the module to load. The bar stands outside the guard, so
 * somebody who is turned away still has the bar to leave by. When the screen unmounts it reports
 * that it has gone, and outside the web its entry is removed.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useContext, useEffect, useMemo, useState } from 'react';
import { Platform } from 'react-native';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodyScriptAbsent } from '@/components/bodies/PageBodyScriptAbsent';
import { noteFormerView, noteNewView } from '@/platform/double-taps';
import { useLater } from '@/platform/later';
import { useAppSelector } from '@/store/store';
import { useOpenedEvent } from '@/store/useUsageEvents';
import { type Entry, getEntry, type RouteParams, removeEntry } from './entries';
import { LostAnswers } from './LostAnswers';
import { getModule, getRow } from './load';
import { ScreenBar } from './ScreenBar';
import { closeScreen, tellGone } from './stacks';
import { SurroundingsContext } from './surroundings';
import type { ScreenName } from './table';
import type { GuardName, PageRow } from './types';
import { createScreen, ScreenContext } from './useScreen';

/**
 * Tried in order when a row names no guard of its own. The capital after "PageOrganization"
 * matters: "PageOrganizationsMyMain" doesn't match and gets "none".
 */
const guardsByName: [RegExp, GuardName][] = [
  [/^Modal/, 'login'],
  [/^PageOrganization[A-Z]/, 'organization'],
  [/^PageProduct/, 'network'],
];

const getGuardName = (name: ScreenName): GuardName =>
  getRow(name).guard ?? guardsByName.find(([pattern]) => pattern.test(name))?.[1] ?? 'none';

/** Its code is here already, unless the app started with it or the connection is slow. */
function Content({ name, props }: Entry) {
  const { missing, module } = useLater(getModule(name));
  const isThere = module !== undefined;
  useEffect(() => {
    // Waits for the module, so that the loader isn't noted as the new view.
    if (isThere) noteNewView();
  }, [isThere]);
  if (missing) return <PageBodyScriptAbsent missing={missing} />;
  if (!module) return <PageBodyLoader />;
  return (
    <>
      <module.default {...props} />
      <LostAnswers />
    </>
  );
}

/** Counts also whom the guard turns away. */
function Opening({ opened: [event, ...ids], props }: Required<Pick<PageRow, 'opened'>> & Pick<Entry, 'props'>) {
  const networkId = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig?.id);
  // Spread first, so the network of the app's config wins over a prop of the same name.
  const known = { ...props, networkId } as Record<string, string | undefined>;
  // An id is looked up as it stands and then with "Id" added: "network" finds networkId if no prop
  // is called network.
  useOpenedEvent(event, Object.fromEntries(ids.map((id) => [id, known[id] ?? known[`${id}Id`]])));
  return null;
}

function Guarded({ entry }: { entry: Entry }) {
  const surroundings = useContext(SurroundingsContext);
  const userRef = useAppSelector(({ settingsReducers }) => settingsReducers.userRef);
  // Keeps who was signed in when the screen opened; later changes of userRef don't touch it.
  const [openedBy] = useState(userRef);
  const row = getRow(entry.name);
  // A modal is handed whole records, which somebody else may not know. Its opener may sign in again after a lost session.
  const isForOthers = openedBy !== undefined && userRef !== undefined && userRef !== openedBy;
  // With isForOpener any change closes the screen, also signing out. Otherwise only a modal
  // closes, and only for another person: opened by A it stays while nobody is signed in, and goes
  // when B is.
  const isOpenerGone = row.isForOpener ? userRef !== openedBy : isForOthers && entry.name.startsWith('Modal');
  useEffect(() => {
    if (isOpenerGone) closeScreen(entry.id);
  }, [entry.id, isOpenerGone]);
  // The closing above happens after the render, so nothing is drawn until then, lest the next
  // person see the records.
  if (!surroundings || isOpenerGone) return null;

  const { Boundary, guards } = surroundings;
  const guardName = getGuardName(entry.name);
  const Guard = guardName === 'none' ? undefined : guards[guardName];
  // As a key, a new user makes the content start afresh and counts the opening again. Without
  // isPerUser the key stays undefined and the state is kept.
  const owner = row.isPerUser ? userRef : undefined;
  const content = <Content key={owner} {...entry} />;
  return (
    <Boundary>
      {row.opened && <Opening key={owner} opened={row.opened} props={entry.props} />}
      {Guard ? (
        <Guard props={entry.props} row={row}>
          {content}
        </Guard>
      ) : (
        content
      )}
    </Boundary>
  );
}

type Props = NativeStackScreenProps<Record<string, RouteParams>>;

/** Everything that screens have in common stands around them here. */
export function ScreenHost({ navigation, route }: Props) {
  const { id } = route.params;
  const entry = getEntry(route.params);
  const openers = entry?.openers;
  // The context value changes only with the id or the openers, not with each render.
  const screen = useMemo(() => createScreen({ id, openers }), [id, openers]);

  // All of this is cleanup: it runs when the screen unmounts, not when another one covers it.
  useEffect(
    () => () => {
      noteFormerView();
      tellGone(id);
      // The browser's "forward" brings a page back that has gone.
      if (Platform.OS !== 'web') removeEntry(id);
    },
    [id],
  );

  // To a modal that was closed, "forward" doesn't lead.
  const isOver = entry?.isOver === true;
  // Going back has to wait for an effect, since a render mustn't change the navigator's state.
  useEffect(() => {
    if (isOver) navigation.goBack();
  }, [isOver, navigation]);

  // The id may have no entry any more, and then there is nothing to draw.
  if (!entry || isOver) return null;
  return (
    <ScreenContext value={screen}>
      <ScreenBar entry={entry} navigation={navigation}>
        <Guarded entry={entry} />
      </ScreenBar>
    </ScreenContext>
  );
}
