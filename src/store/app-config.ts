import type { Fetched } from './actions';

/** The network's own settings of this app, as the service hands them out before anybody signs in. */
export interface AppConfig {
  androidAppIsPublished?: boolean;
  androidPackageName?: string | null;
  appleTeamId?: string | null;
  domain?: string;
  gaPropertyId?: string | null;
  id: string;
  intercomAppId?: string | null;
  intercomEnabled?: boolean;
  iosAppIsPublished?: boolean;
  iosAppStoreId?: string | null;
  iosBundleId?: string | null;
  logoUrl?: string | null;
  privacy?: string | null;
  terms?: string | null;
  themeAccentColor?: string | null;
  themeBackgroundColorBottom?: string | null;
  themeBackgroundColorTop?: string | null;
  title?: string;
  /** The product administrator. */
  userRef?: string | null;
  zendeskEnabled?: boolean;
  zendeskKey?: string | null;
}

export interface AppConfigActions {
  FETCH_APP_CONFIG_GET_FAILURE: unknown;
  FETCH_APP_CONFIG_GET_NOT_FOUND: unknown;
  FETCH_APP_CONFIG_GET_START: unknown;
  FETCH_APP_CONFIG_GET_SUCCESS: Fetched<{ hostname?: string; networkRef?: string }, AppConfig>;
}
