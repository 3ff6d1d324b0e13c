import type { Surroundings } from '../navigation/surroundings';
import { LoginGuard } from '../suite/account/sign-in/LoginGuard';
import { OrganizationGuard } from './OrganizationGuard';
import { PageErrorBoundary } from './PageErrorBoundary';

export const surroundings: Surroundings = {
  Boundary: PageErrorBoundary,
  guards: { login: LoginGuard, organization: OrganizationGuard },
};
