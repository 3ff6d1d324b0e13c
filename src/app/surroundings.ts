/*
 * Joins the error boundary and the guards for login, network and organization into one object of
 * the shape that the navigation declares.
 */
import type { Surroundings } from '@/navigation/surroundings';
import { LoginGuard } from '@/suite/account/sign-in/LoginGuard';
import { NetworkGuard } from './NetworkGuard';
import { OrganizationGuard } from './OrganizationGuard';
import { PageErrorBoundary } from './PageErrorBoundary';

export const surroundings: Surroundings = {
  Boundary: PageErrorBoundary,
  guards: { login: LoginGuard, network: NetworkGuard, organization: OrganizationGuard },
};
