import { createAccountData } from './account/sample';
import type { Mail } from './account/sign-in-codes';
import { createBenefitData } from './benefits/sample';
import { createBillData } from './bills/sample';
import { createCommunityData } from './community/sample';
import { createCreditData } from './credits/sample';
import { createDeskData } from './desks/sample';
import { createDoorData } from './doors/sample';
import { createEventData } from './events/sample';
import { createHomeData } from './home/sample';
import { createInformationData } from './information/sample';
import { createIntegrationData } from './integrations/sample';
import type { FeedIds } from './lists';
import { createNotificationData } from './notifications/sample';
import { createOrganizationData } from './organizations/sample';
import { createPaymentData } from './payments/sample';
import { createPlanData } from './plans/sample';
import { createProductData } from './product/sample';
import { createRoomData } from './rooms/sample';
import { createServiceData } from './services/sample';
import { createFiles } from './storage';
import { createStreamData } from './stream/sample';
import { createSupportData } from './support/sample';
import { createSurveyData } from './surveys/sample';
import { createVisitorData } from './visitors/sample';

export function createData(now: Date, onMail: (mail: Mail) => void) {
  const account = createAccountData(onMail);
  const places = { ...createOrganizationData(), ...createCommunityData(now, account.users) };
  const stream = createStreamData(now);
  const support = createSupportData(now);
  const visitors = createVisitorData(now, onMail);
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
    feedIds: new Map() as FeedIds,
    files: createFiles(),
  };
}

/** Everything that the service knows, for as long as it runs. */
export type Data = ReturnType<typeof createData>;
