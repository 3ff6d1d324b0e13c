import type { Surroundings } from '../navigation/surroundings';
import { LoginGuard } from '../suite/account/sign-in/LoginGuard';
import { OrganizationGuard } from '../suite/organizations/OrganizationGuard';

/** What must be there before a screen shows, from the areas that know it. */
export const guards: Surroundings['guards'] = {
  login: LoginGuard,
  organization: OrganizationGuard,
};
