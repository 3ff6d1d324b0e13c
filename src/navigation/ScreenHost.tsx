import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useContext, useEffect, useMemo, useState } from 'react';
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { EXCEPTION_NO_INTERNET } from '@/store/error-types';
import { toTypedError } from '@/store/errors';
import { useAppSelector } from '@/store/store';
import { type Entry, getEntry, type RouteParams, removeEntry } from './entries';
import { LostAnswers } from './LostAnswers';
import { getLoaded, getRow, loadScreen } from './load';
import { ScreenBar } from './ScreenBar';
import { tellGone } from './stacks';
import { SurroundingsContext } from './surroundings';
import type { ScreenName } from './table';
import type { GuardName } from './types';
import { createScreen, ScreenContext } from './useScreen';

const guardsByName: [RegExp, GuardName][] = [
  [/^Modal/, 'login'],
  [/^PageOrganization[A-Z]/, 'organization'],
  [/^PageProduct/, 'network'],
];

const getGuardName = (name: ScreenName): GuardName =>
  getRow(name).guard ?? guardsByName.find(([pattern]) => pattern.test(name))?.[1] ?? 'none';

/**
 * Its code is here already, unless the app started with it or the connection is slow.
 * Without `Suspense`, because React holds back what follows a fallback for a third of a second.
 */
function Content({ name, props }: Entry) {
  const intl = useIntl();
  const [Component, setComponent] = useState(() => getLoaded(name));
  const [failure, setFailure] = useState<Error>();
  const isMissing = !Component && !failure;
  useEffect(() => {
    if (isMissing) loadScreen(name).then((loaded) => setComponent(() => loaded), setFailure);
  }, [isMissing, name]);

  if (Component) {
    return (
      <>
        <Component {...props} />
        <LostAnswers />
      </>
    );
  }
  if (!failure) return <PageBodyLoader />;
  const error = toTypedError(failure);
  if (error.type !== EXCEPTION_NO_INTERNET) throw failure;
  return <PageBodyError onRetry={() => setFailure(undefined)} text={getErrorTypeForSuite(error, intl)} />;
}

function Guarded({ entry }: { entry: Entry }) {
  const surroundings = useContext(SurroundingsContext);
  const userRef = useAppSelector(({ settingsReducers }) => settingsReducers.userRef);
  if (!surroundings) return null;

  const { Boundary, guards } = surroundings;
  const guardName = getGuardName(entry.name);
  const Guard = guardName === 'none' ? undefined : guards[guardName];
  const row = getRow(entry.name);
  const content = <Content key={row.isPerUser ? userRef : undefined} {...entry} />;
  return (
    <Boundary>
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
  const screen = useMemo(() => createScreen({ id, openers }), [id, openers]);

  useEffect(
    () => () => {
      tellGone(id);
      // The browser's "forward" brings a page back that has gone.
      if (Platform.OS !== 'web') removeEntry(id);
    },
    [id],
  );

  // To a modal that was closed, "forward" doesn't lead.
  const isOver = entry?.isOver === true;
  useEffect(() => {
    if (isOver) navigation.goBack();
  }, [isOver, navigation]);

  if (!entry || isOver) return null;
  return (
    <ScreenContext value={screen}>
      <ScreenBar entry={entry} navigation={navigation}>
        <Guarded entry={entry} />
      </ScreenBar>
    </ScreenContext>
  );
}
