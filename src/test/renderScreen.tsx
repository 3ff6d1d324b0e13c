import { act, configure, render } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { StoreProvider } from '@/app/App';
import { surroundings } from '@/app/surroundings';
import { getStateOf } from '@/navigation/address';
import { getModule } from '@/navigation/load';
import { Navigator } from '@/navigation/Navigator';
import { resetOpenGuard } from '@/navigation/open-guard';
import type { OpenProps, ScreenName } from '@/navigation/table';
import { DialogHost } from '@/platform/dialog';
import { KeyboardObserver } from '@/platform/keyboard';
import { ToastHost } from '@/platform/toast';
import { fetchAppConfigGet } from '@/store/requests';
import { createStore } from '@/store/store';
import whiteLabel from '../../config/white-label.json';
import { createService } from '../../service';
import type { Mail } from '../../service/account/sign-in-codes';
import { createFetch } from '../../service/fetch';

// A part that loads later is compiled first at the first run, which takes seconds on a busy machine.
configure({ asyncUtilTimeout: 30_000 });

/** An iPhone without bars. */
export const windowMetrics = {
  frame: { height: 844, width: 390, x: 0, y: 0 },
  insets: { bottom: 0, left: 0, right: 0, top: 0 },
};

interface Options {
  /** Who is signed in, by the sample's id; nobody when absent. */
  as?: string;
  /** The moment around which the sample's days lie. */
  now?: Date;
}

/** A modal stands over an empty page, so that it can be closed. */
function getStateWith(name: ScreenName, props: Record<string, unknown>) {
  const { routes } = getStateOf([{ name, props }]);
  if (!name.startsWith('Modal')) return { routes };
  const [screen] = routes[0]?.state?.routes ?? [];
  const page = { name: 'main', state: { routes: [{ name: 'screen', params: { id: 'empty' } }] } };
  return { routes: [page, ...routes.map((route) => ({ ...route, name: 'modal', params: screen && { ...screen } }))] };
}

/** Opens a screen with the real store against a local service of its own, to be used as a person would. */
export async function renderScreen<Name extends ScreenName>(
  name: Name,
  props: OpenProps<Name>,
  { as, now }: Options = {},
) {
  resetOpenGuard();
  const mails: Mail[] = [];
  const service = createService({ now, onMail: (mail) => mails.push(mail) });
  const send = createFetch(service, { userRef: as });
  const requests = { asked: 0, open: 0 };
  const fetchFromService: typeof send = async (...request) => {
    requests.asked += 1;
    requests.open += 1;
    try {
      return await send(...request);
    } finally {
      requests.open -= 1;
    }
  };
  /** Waits until the app has all that it asks for, and has drawn it. */
  const rest = async () => {
    for (let quietTurns = 0; quietTurns < 5; quietTurns += 1) {
      const { asked } = requests;
      await act(async () => new Promise((resolve) => setTimeout(resolve)));
      if (requests.open > 0 || requests.asked > asked) quietTurns = 0;
    }
  };
  globalThis.fetch = fetchFromService as typeof fetch;

  const store = createStore();
  await store.dispatch(fetchAppConfigGet({ networkRef: whiteLabel.config.networkId }));
  if (as) {
    const payload = await (await fetchFromService('/settings/v1.0')).json();
    store.dispatch({ type: 'FETCH_SETTINGS_GET_SUCCESS', meta: undefined, payload });
  }
  await getModule(name).load();
  const view = render(
    <SafeAreaProvider initialMetrics={windowMetrics}>
      <StoreProvider store={store}>
        <Navigator getInitialState={() => getStateWith(name, { ...(props as object) })} surroundings={surroundings} />
        <KeyboardObserver />
        <DialogHost />
        <ToastHost />
      </StoreProvider>
    </SafeAreaProvider>,
  );
  await act(async () => undefined);
  return { ...view, fetchFromService, mails, rest, service, store };
}
