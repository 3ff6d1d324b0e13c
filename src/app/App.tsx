import { type ReactNode, useEffect, useState } from 'react';
import { IntlProvider } from 'react-intl';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Navigator } from '../navigation/Navigator';
import { DialogHost } from '../platform/dialog';
import { KeyboardProvider } from '../platform/keyboard';
import { onPreferredLanguagesChange } from '../platform/locales';
import { ToastHost } from '../platform/toast';
import { type RootState, useAppSelector } from '../store/store';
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

export function IntlFromStore({ children }: { children: ReactNode }) {
  const { defaultLocale, locale, messages } = useAppSelector(({ intlReducers }) => intlReducers);
  return (
    // A text without a translation shows in English; that is no error.
    <IntlProvider defaultLocale={defaultLocale} locale={locale} messages={messages} onError={() => undefined}>
      {children}
    </IntlProvider>
  );
}

function Root({ loadAppConfig }: StartedApp) {
  const kind = useAppSelector(getRootKind);
  if (kind === 'home') {
    return (
      <>
        {/* First, because the navigator tidies the browser's address. */}
        <Links />
        <Navigator surroundings={surroundings} />
      </>
    );
  }
  return kind === 'error' ? <PageErrorNoAppConfig onRetryAppConfigGetTap={loadAppConfig} /> : <PageLoading />;
}

function Started(app: StartedApp) {
  const { store } = app;
  useEffect(() => onPreferredLanguagesChange((languages) => void updateLocale(store, languages)), [store]);
  return (
    <Provider store={store}>
      <IntlFromStore>
        <Root {...app} />
        <DialogHost />
        <ToastHost />
      </IntlFromStore>
    </Provider>
  );
}

export function App() {
  const [app, setApp] = useState<StartedApp>();
  useEffect(() => {
    void getStartedApp().then(setApp);
  }, []);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <KeyboardProvider>{app ? <Started {...app} /> : <PageLoading />}</KeyboardProvider>
    </SafeAreaProvider>
  );
}
