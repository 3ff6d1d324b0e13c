/*
 * Dispatches the dismissals one by one against the project's own service, run in process, to show
 * that it accepts their paths and parameters. Each must resolve to undefined, as they are declared
 * to ignore the answer.
 */
import { createStore } from '@/store/store';
import { createService } from '../../../service';
import { createFetch } from '../../../service/fetch';
import * as dismissals from './dismissals';

const networkId = 'fernhill';

test.each([
  dismissals.fetchNotificationBenefitDismiss({ benefitId: '1', networkId }),
  dismissals.fetchNotificationBenefitsDismiss({ networkId }),
  dismissals.fetchNotificationEventDismiss({ eventId: '1', networkId }),
  dismissals.fetchNotificationEventsDismiss({ networkId }),
  dismissals.fetchNotificationProductUpdatesDismiss(),
  dismissals.fetchNotificationServiceDismiss({ networkId, serviceId: '1' }),
  dismissals.fetchNotificationServicesDismiss({ networkId }),
  dismissals.fetchNotificationStreamActivitiesDismiss({ organizationId: 'old-brewery' }),
  dismissals.fetchNotificationStreamActivityDismiss({ activityId: '1' }),
  dismissals.fetchNotificationTicketDismiss({ ticketId: '1' }),
])('the service takes dismissal %#', async (dismissal) => {
  // The fetch is replaced before the dispatch that uses it. Each case gets a new service and a new
  // store, so one dismissal leaves nothing behind for the next.
  globalThis.fetch = createFetch(createService(), { userRef: 'nora' }) as typeof fetch;
  await expect(createStore().dispatch(dismissal)).resolves.toBeUndefined();
});
