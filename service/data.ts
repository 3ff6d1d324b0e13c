import whiteLabel from '../config/white-label.json';
import type { AppConfig } from '../src/store/app-config';

export interface User {
  id: string;
  email: string;
  firstName?: string;
  lastName?: string;
}

/** Everything that the service knows, for as long as it runs. */
export interface Data {
  appConfig: AppConfig;
  users: User[];
}

export function createData(): Data {
  const { associatedDomain, colorMaterialSource, name, networkId } = whiteLabel.config;
  return {
    appConfig: {
      domain: associatedDomain,
      id: networkId,
      themeAccentColor: colorMaterialSource,
      title: name,
    },
    users: [],
  };
}
