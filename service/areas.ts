/*
 * Joins the areas of the service: their routes into one flat list, and their starting data into
 * one object. The data is built in steps, because some areas need what others have made: accounts
 * come first for their users, then organizations and communities, which most later creators
 * receive as places. Stream, support and visitor data are held in constants, since the
 * notifications are made from them too. The results are spread into a single object, so the areas
 * have to use different names for their collections, or the later one replaces the earlier.
 */
import { accountRoutes } from './account/routes';
import { createAccountData } from './account/sample';
import type { Mail } from './account/sign-in-codes';
import { analyticsRoutes } from './analytics/routes';
import { benefitRoutes } from './benefits/routes';
import { createBenefitData } from './benefits/sample';
import { billRoutes } from './bills/routes';
import { createBillData } from './bills/sample';
import { companyRoutes } from './community/companies';
import { membershipRequestRoutes } from './community/membership-requests';
import { membershipRoutes } from './community/memberships';
import { createCommunityData } from './community/sample';
import { creditOptionRoutes } from './credits/options';
import { createCreditData } from './credits/sample';
import { transactionRoutes } from './credits/transactions';
import { deskBookingRoutes } from './desks/bookings';
import { deskRoutes } from './desks/routes';
import { createDeskData } from './desks/sample';
import { doorRoutes } from './doors/routes';
import { createDoorData } from './doors/sample';
import { eventRoutes } from './events/routes';
import { createEventData } from './events/sample';
import { ticketRoutes } from './events/tickets';
import { pushRoutes } from './home/push';
import { homeRoutes } from './home/routes';
import { createHomeData } from './home/sample';
import { guideRoutes } from './information/routes';
import { createInformationData } from './information/sample';
import { integrationRoutes } from './integrations/routes';
import { createIntegrationData } from './integrations/sample';
import { notificationRoutes } from './notifications/routes';
import { createNotificationData } from './notifications/sample';
import { organizationRoutes } from './organizations/routes';
import { createOrganizationData } from './organizations/sample';
import { settingsRoutes } from './organizations/settings';
import { currencyRoutes } from './payments/currencies';
import { paymentRoutes } from './payments/routes';
import { createPaymentData } from './payments/sample';
import { paymentWindowRoutes } from './payments/window';
import { planRoutes } from './plans/routes';
import { createPlanData } from './plans/sample';
import { productRoutes } from './product/routes';
import { createProductData } from './product/sample';
import { roomBookingRoutes } from './rooms/bookings';
import { roomDisplayRoutes } from './rooms/display';
import { roomRoutes } from './rooms/routes';
import { createRoomData } from './rooms/sample';
import type { Route } from './router';
import { serviceRoutes } from './services/routes';
import { createServiceData } from './services/sample';
import { storageRoutes } from './storage';
import { streamRoutes } from './stream/routes';
import { createStreamData } from './stream/sample';
import { supportRoutes } from './support/routes';
import { createSupportData } from './support/sample';
import { surveyRoutes } from './surveys/routes';
import { createSurveyData } from './surveys/sample';
import { visitRequestRoutes } from './visitors/requests';
import { createVisitorData } from './visitors/sample';
import { visitRoutes } from './visitors/visits';

/** What the service answers. */
export const routes: Route[] = [
  ...accountRoutes,
  ...analyticsRoutes,
  ...billRoutes,
  ...companyRoutes,
  ...creditOptionRoutes,
  ...benefitRoutes,
  ...deskBookingRoutes,
  ...deskRoutes,
  ...doorRoutes,
  ...eventRoutes,
  ...guideRoutes,
  ...homeRoutes,
  ...integrationRoutes,
  ...membershipRequestRoutes,
  ...membershipRoutes,
  ...notificationRoutes,
  ...organizationRoutes,
  ...currencyRoutes,
  ...paymentRoutes,
  ...paymentWindowRoutes,
  ...planRoutes,
  ...productRoutes,
  ...pushRoutes,
  ...roomBookingRoutes,
  ...roomDisplayRoutes,
  ...roomRoutes,
  ...serviceRoutes,
  ...settingsRoutes,
  ...storageRoutes,
  ...supportRoutes,
  ...streamRoutes,
  ...surveyRoutes,
  ...ticketRoutes,
  ...visitRequestRoutes,
  ...visitRoutes,
  ...transactionRoutes,
];

/** What it knows when it starts. */
export function createAreaData(now: Date, onMail: (mail: Mail) => void) {
  // Comes first, as the community, benefit and service data below are made for these same users.
  // It also takes the callback for mails, which otherwise goes only to the visitors.
  const account = createAccountData(onMail);
  // Both halves are merged before anything else is made, so that desks, rooms, plans, payments and
  // bills are handed one and the same object. Where both have a key, the community's wins.
  const places = { ...createOrganizationData(), ...createCommunityData(now, account.users) };
  // Made once and used twice, for the notifications and for the result. A second call in the
  // literal below would build a second set, and the notifications could then speak of objects that
  // the service doesn't hold. The same goes for support and visitors.
  const stream = createStreamData(now);
  const support = createSupportData(now);
  const visitors = createVisitorData(now, onMail);
  // The spreads run from top to bottom, so the order matters where a creator changes what it is
  // given: the plans have to be done before the bills and credits are made from the same places.
  // By then places has been spread already, so changes inside its lists still show in the result,
  // but a list put in place of another on the object itself would not.
  return {
    ...account,
    ...places,
    ...createBenefitData(now, account.users),
    ...createDeskData(now, places),
    ...createDoorData(),
    ...createEventData(now),
    ...createHomeData(),
    ...createInformationData(),
    ...createIntegrationData(now, places),
    ...createNotificationData(now, { ...places, ...stream, ...support, ...visitors }),
    ...createPaymentData(places),
    ...createPlanData(now, places),
    // With a plan come bills, and a part of one's credits lapses.
    ...createBillData(now, places),
    ...createCreditData(now, places),
    ...createProductData(now),
    ...createRoomData(now, places),
    ...createServiceData(now, account.users),
    ...support,
    ...stream,
    ...createSurveyData(),
    ...visitors,
  };
}
