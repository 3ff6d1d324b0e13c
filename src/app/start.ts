import { loadMessages } from '@/assets/locale-data';
import { loadIcons } from '@/components/icons/MaterialIcon';
import { setLoaded } from '@/navigation/load';
import { arrangeLateScripts } from '@/platform/late-scripts';
import { getInitialPath } from '@/platform/links';
import { getPreferredLanguages } from '@/platform/locales';
import { storage } from '@/platform/storage';
import { createPersistence } from '@/store/persistence';
import { fetchAppConfigGet } from '@/store/requests';
import { getIntlState } from '@/store/slices/intl';
import { createStore, type Store } from '@/store/store';
import PageOrganizationsMyMain from '@/suite/home/PageOrganizationsMyMain';
import { intlPolyfill, polyfillDisplayNames } from '@/utils/intl-polyfill';
import { getLocaleBestSupported, type LocaleKey } from '@/utils/locales';
import whiteLabel from '../../config/white-label.json';
import { sentryReporterMiddleware, startReporting } from './reporting';

const ignore = () => undefined;

async function loadLocale(locale: LocaleKey) {
  const [messages] = await Promise.all([loadMessages(locale), intlPolyfill(locale).catch(ignore)]);
  return messages;
}

const getLocale = () => getLocaleBestSupported(getPreferredLanguages());

/** Follows the device's languages once the app stands. It stays as it is when the new texts can't be fetched. */
export async function updateLocale(store: Store) {
  const locale = getLocale();
  void polyfillDisplayNames(locale);
  if (locale === store.getState().intlReducers.locale) return;
  try {
    const messages = await loadLocale(locale);
    // The person may have chosen yet another one meanwhile.
    if (locale !== getLocale()) return;
    store.dispatch({ type: 'INTL_LOCALE_UPDATE', meta: { locale, messages } });
  } catch {}
}

export interface StartedApp {
  /** Asks for the network's settings. How it went is in the store. */
  loadAppConfig: () => Promise<void>;
  persistence: ReturnType<typeof createPersistence>;
  store: Store;
}

async function start(): Promise<StartedApp> {
  void loadIcons();
  startReporting();
  arrangeLateScripts();
  setLoaded('PageOrganizationsMyMain', PageOrganizationsMyMain);

  const locale = getLocale();
  const store = createStore({
    // English beats showing nothing. Without these texts the app asks for them again.
    intl: await loadLocale(locale).then((messages) => getIntlState(locale, messages), ignore),
    reporter: sentryReporterMiddleware,
  });
  const persistence = createPersistence(store, storage);
  await persistence.restore({ isForHome: getInitialPath() === '/' });

  const loadAppConfig = async () => {
    await store.dispatch(fetchAppConfigGet({ networkRef: whiteLabel.config.networkId })).catch(() => undefined);
  };
  void loadAppConfig();
  return { loadAppConfig, persistence, store };
}

let started: Promise<StartedApp> | undefined;

/** One store for as long as the process lives, however often its windows open. */
export function getStartedApp(): Promise<StartedApp> {
  started ??= start();
  return started;
}

/** Forgets everything that was saved and shows the app as at its first start. */
export async function startOver() {
  const { loadAppConfig, persistence } = await getStartedApp();
  await persistence.purge();
  await loadAppConfig();
}
