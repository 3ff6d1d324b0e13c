import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { createIntl, RawIntlProvider } from 'react-intl';
import { Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PageBodyScriptAbsent } from '@/components/bodies/PageBodyScriptAbsent';
import { Navigator } from '@/navigation/Navigator';
import { DialogHost } from '@/platform/dialog';
import { KeyboardHost } from '@/platform/KeyboardHost';
import { later, useLater } from '@/platform/later';
import { expectInitialUrl, getInitialPath } from '@/platform/links';
import { onPreferredLanguagesChange } from '@/platform/locales';
import { ToastHost } from '@/platform/toast';
import { useTapFilter } from '@/platform/useTapFilter';
import { setStoreOfApp } from '@/store/session-end';
import { type RootState, type Store, useAppSelector } from '@/store/store';
import { withFrenchFirsts } from '@/utils/date-labels';
import { ThemeProvider } from '@/utils/theme';
import { Links } from './Links';
import { PageErrorNoAppConfig } from './PageErrorNoAppConfig';
import { PageLoading } from './PageLoading';
import { getStartedApp, type StartedApp, updateLocale } from './start';
import { surroundings } from './surroundings';

/** What the app shows follows from its configuration alone; a saved one is enough, also offline. */
function getRootKind({ appConfigReducers: { appConfig, fetchIsFailure } }: RootState) {
  if (appConfig) return 'home';
  return fetchIsFailure ? 'error' : 'loading';
}

function IntlFromStore({ children }: { children: ReactNode }) {
  const { defaultLocale, locale, messages } = useAppSelector(({ intlReducers }) => intlReducers);
  // Screen readers choose their voice by it, and browsers whether they offer a translation.
  useLayoutEffect(() => {
    if (Platform.OS === 'web') document.documentElement.lang = locale;
  }, [locale]);
  // A text without a translation shows in English; that is no error.
  const intl = createIntl({ defaultLocale, locale, messages, onError: () => undefined });
  return <RawIntlProvider value={withFrenchFirsts(intl)}>{children}</RawIntlProvider>;
}

/** What everything that shows in the app rests on. */
export function StoreProvider({ children, store }: { children: ReactNode; store: Store }) {
  // Before the first screen asks for anything.
  useLayoutEffect(() => setStoreOfApp(store), [store]);
  return (
    <Provider store={store}>
      <IntlFromStore>{children}</IntlFromStore>
    </Provider>
  );
}

const pageLegalText = later(() => import('./PageLegalText'));

/** Which of the network's texts the browser's address asks for. */
const getLegalName = () => /^\/(privacy|terms)\/?(\?|$)/.exec(getInitialPath())?.[1] as 'privacy' | 'terms' | undefined;

function LegalText({ name }: { name: 'privacy' | 'terms' }) {
  const { missing, module } = useLater(pageLegalText);
  if (missing) return <PageBodyScriptAbsent missing={missing} />;
  return module ? <module.default name={name} /> : <PageLoading />;
}

function Root({ loadAppConfig }: StartedApp) {
  const kind = useAppSelector(getRootKind);
  const legalName = getLegalName();
  if (kind === 'home' && legalName) return <LegalText name={legalName} />;
  if (kind === 'home') {
    return (
      <>
        {/* First, because the navigator tidies the browser's address. */}
        <Links />
        <Navigator surroundings={surroundings} />
        <KeyboardHost />
      </>
    );
  }
  return kind === 'error' ? <PageErrorNoAppConfig onRetryAppConfigGetTap={loadAppConfig} /> : <PageLoading />;
}

function Started(app: StartedApp) {
  const { persistence, store } = app;
  // Home has been drawn by now.
  useEffect(() => void persistence.restoreRest(), [persistence]);
  useEffect(() => {
    const follow = () => void updateLocale(store);
    // The store may be older than this window.
    follow();
    return onPreferredLanguagesChange(follow);
  }, [store]);
  return (
    <StoreProvider store={store}>
      <Root {...app} />
      <DialogHost />
      <ToastHost />
    </StoreProvider>
  );
}

export function App() {
  const [app, setApp] = useState<StartedApp>();
  const tapFilter = useTapFilter();
  useEffect(() => {
    expectInitialUrl();
    void getStartedApp().then(setApp);
  }, []);
  return (
    <SafeAreaProvider {...tapFilter} initialMetrics={initialWindowMetrics}>
      <ThemeProvider>{app ? <Started {...app} /> : <PageLoading />}</ThemeProvider>
    </SafeAreaProvider>
  );
}
