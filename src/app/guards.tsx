import type { Surroundings } from '../navigation/surroundings';
import { LoginGuard } from '../suite/account/LoginGuard';

/** What must be there before a screen shows, from the areas that know it. */
export const guards: Surroundings['guards'] = {
  login: LoginGuard,
  organization: ({ children }) => children,
};
