import { getPath } from '@/navigation/links';
import type { LinkName } from '@/navigation/table';
import type { PushData } from '@/platform/push';
import type { PushAction, PushType } from './types';

interface Push {
  /** The app's badge and the home page's counts change with it. */
  isCounted?: boolean;
  /** What its notification opens. The ids in the page's path come with the message. */
  page?: LinkName;
  /** Reported when somebody taps its notification. */
  tapEvent?: string;
}

const bill: Push = { page: 'PageOrganizationMembershipBillMain' };
const companyPlan: Push = { page: 'PageOrganizationMembershipCompanyPlan' };
const roomBooking: Push = { page: 'PageOrganizationRoomBookingDetails' };
const userPlan: Push = { page: 'PageOrganizationMembershipUserPlan' };

const pushes: Record<PushType, Push> = {
  BILL_AUTO_CHARGE_FAILED_PUSH: bill,
  BILL_AUTO_CHARGE_REMINDER_PUSH: bill,
  BILL_AUTO_CHARGE_SUCCEEDED_PUSH: bill,
  BOOKING_END_PUSH: roomBooking,
  BOOKING_START_PUSH: roomBooking,
  COMPANY_PLAN_ASSIGNED_PUSH: companyPlan,
  COMPANY_PLAN_EXPIRATION_REMINDER_PUSH: companyPlan,
  CREDITS_COMPANY_PUSH: { page: 'PageOrganizationMembershipCompanyCredits' },
  CREDITS_MEMBERSHIP_PUSH: { page: 'PageOrganizationMembershipUserCredits' },
  /** Opens whatever page its `route` names. */
  DEEP_LINK_PUSH: {},
  DESK_BOOKING_PUSH: { page: 'PageOrganizationDeskBookingDetails' },
  EVENT_PUSH: { page: 'PageOrganizationEventDetails' },
  INVOICE_FINALIZE_PUSH: bill,
  MEMBERSHIP_PLAN_ASSIGNED_PUSH: userPlan,
  MEMBERSHIP_PLAN_EXPIRATION_REMINDER_PUSH: userPlan,
  MEMBERSHIP_REQUEST_PUSH: { isCounted: true, page: 'PageOrganizationCommunityRequest' },
  PRODUCT_UPDATE_PUSH: { page: 'PageUpdatesMain' },
  ROOM_BOOKING_PUSH: roomBooking,
  STREAM_POST_COMMENT_PUSH: {
    page: 'PageOrganizationStreamActivityMain',
    tapEvent: 'AMPLITUDE_EVENT_STREAM_COMMENT_PUSH_OPEN',
  },
  STREAM_POST_PUSH: {
    isCounted: true,
    page: 'PageOrganizationStreamActivityMain',
    tapEvent: 'AMPLITUDE_EVENT_STREAM_ACTIVITY_PUSH_OPEN',
  },
  TICKET_PUSH: { isCounted: true, page: 'PageOrganizationSupportTicketMain' },
  VISIT_CHECK_IN_PUSH: {
    page: 'PageOrganizationVisitorsVisitMain',
    tapEvent: 'AMPLITUDE_EVENT_VISIT_CHECK_IN_PUSH_TAP',
  },
  VISIT_REQUEST_PUSH: {
    isCounted: true,
    page: 'PageOrganizationVisitorsVisitRequest',
    tapEvent: 'AMPLITUDE_EVENT_VISIT_REQUEST_PUSH_TAP',
  },
};

const knownTypes: readonly unknown[] = Object.keys(pushes);

const isPushAction = (value: unknown): value is PushAction =>
  typeof value === 'object' && value !== null && 'type' in value && knownTypes.includes(value.type);

/**
 * What a message is about. Only the types above are let through: a message comes from outside, and any other action
 * could change the store, or sign the person out.
 */
export function readPush(data: PushData): (Push & { action: PushAction; route?: string }) | undefined {
  let action: unknown;
  try {
    action = JSON.parse(String(data.action));
  } catch {
    return undefined;
  }
  if (!isPushAction(action)) return undefined;
  const push = pushes[action.type];
  const route = push.page ? getPath(push.page, { ...action, bookingId: action.roomBookingId }) : String(action.route);
  return { ...push, action, route };
}
