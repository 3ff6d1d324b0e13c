import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import {
  type ComponentType,
  Suspense,
  use,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { PageBodyLoader } from '../components/bodies/PageBodyLoader';
import { type Bar, type ScreenFrame, ScreenFrameContext } from '../components/nav-bars/ScreenFrame';
import { type Entry, getEntry, removeEntry, subscribe } from './entries';
import { toHeaderOptions } from './header';
import { getLoaded, getRow, loadScreen } from './load';
import { closeScreen, type RouteParams, showModalAtOnce, tellGone } from './navigator';
import { SurroundingsContext } from './surroundings';
import type { ScreenName } from './table';
import type { GuardName } from './types';
import { ScreenIdContext } from './useScreen';

function getGuardName(name: ScreenName): GuardName {
  const byName = name.startsWith('Modal') ? 'login' : /^PageOrganization[A-Z]/.test(name) ? 'organization' : 'none';
  return getRow(name).guard ?? byName;
}

const isModal = (name: ScreenName) => name.startsWith('Modal');
const hasLargeTitle = (name: ScreenName) => String(getRow(name).look).startsWith('largeTitle');

/** Lets the screen's own components change the native top bar, without a change that changes nothing. */
function useBar({ name, props }: Entry) {
  const intl = useIntl();
  const navigation = useNavigation<NativeStackNavigationProp<Record<string, RouteParams>>>();
  const { title } = getRow(name);
  const initialTitle = String(props.titleText ?? (title ? intl.formatMessage(title) : ''));
  const [titleText, setTitleText] = useState(initialTitle);
  const [isOnBrand, setIsOnBrand] = useState(false);
  const bar = useRef<Bar>({});
  const drawsTitle = hasLargeTitle(name) && Platform.OS !== 'ios';

  useEffect(() => {
    navigation.setOptions({ title: drawsTitle ? '' : titleText });
  }, [drawsTitle, navigation, titleText]);

  const setBar = useMemo(() => {
    const tap = (id: string) => {
      const { leftButtons = [], rightButtons = [] } = bar.current;
      [...leftButtons, ...rightButtons].find((button) => button.id === id)?.onTap();
    };
    let drawn = '';
    return (next: Bar) => {
      bar.current = { ...bar.current, ...next };
      const description = JSON.stringify(next);
      if (description === drawn) return;
      drawn = description;
      if (next.titleText !== undefined) setTitleText(next.titleText);
      setIsOnBrand(Boolean(next.brandColor));
      navigation.setOptions(toHeaderOptions(next, tap));
    };
  }, [navigation]);

  return { largeTitle: drawsTitle ? titleText : undefined, largeTitleIsOnBrand: isOnBrand, setBar };
}

/** Everything that screens have in common stands around them here. */
function OpenScreen({ entry }: { entry: Entry }) {
  const { id, name, props } = entry;
  const surroundings = useContext(SurroundingsContext);
  const { largeTitle, largeTitleIsOnBrand, setBar } = useBar(entry);
  const frame = useMemo<ScreenFrame>(
    () => ({
      close: (then) => closeScreen(id, then),
      largeTitle,
      largeTitleIsOnBrand,
      openPicker: (picker, pickerProps) => showModalAtOnce({ name: picker, openerId: id, props: { ...pickerProps } }),
      setBar,
    }),
    [id, largeTitle, largeTitleIsOnBrand, setBar],
  );
  if (!surroundings) return null;

  const { Boundary, guards } = surroundings;
  const guardName = getGuardName(name);
  const Guard = guardName === 'none' ? undefined : guards[guardName];
  const screen = (
    <Suspense fallback={<PageBodyLoader />}>
      <Content name={name} props={props} />
    </Suspense>
  );
  return (
    <ScreenIdContext value={id}>
      <ScreenFrameContext value={frame}>
        <Boundary>{Guard ? <Guard props={props}>{screen}</Guard> : screen}</Boundary>
      </ScreenFrameContext>
    </ScreenIdContext>
  );
}

/** Its code is here already, unless the browser came straight to its path. */
function Content({ name, props }: Pick<Entry, 'name' | 'props'>) {
  const Component: ComponentType<Record<string, unknown>> | undefined = getLoaded(name) ?? use(loadScreen(name));
  return Component ? <Component {...props} /> : null;
}

export function ScreenHost({ route }: { route: { params: RouteParams } }) {
  const { id } = route.params;
  const entry = useSyncExternalStore(subscribe, () => getEntry(id));

  useEffect(
    () => () => {
      tellGone(id);
      // The browser's "forward" brings a closed page back.
      if (Platform.OS !== 'web') removeEntry(id);
    },
    [id],
  );

  return entry ? <OpenScreen entry={entry} /> : null;
}

export { isModal };
