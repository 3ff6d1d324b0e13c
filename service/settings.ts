/*
 * Answers anybody with the app's configuration, unless the request names a network other than the
 * configured one.
 */
import { openRoute, Refusal } from './router';

export const settingsRoutes = [
  openRoute('GET', '/settings/v1.0/app_config', ({ data, query }) => {
    const networkRef = query.get('networkRef');
    if (networkRef && networkRef !== data.appConfig.id) throw new Refusal('EXCEPTION_NETWORK_NOT_FOUND', 404);
    return data.appConfig;
  }),
];
