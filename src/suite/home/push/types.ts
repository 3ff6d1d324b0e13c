/** What a push message tells of, as the service names it. */
export type PushType =
  | 'BILL_AUTO_CHARGE_FAILED_PUSH'
  | 'BILL_AUTO_CHARGE_REMINDER_PUSH'
  | 'BILL_AUTO_CHARGE_SUCCEEDED_PUSH'
  | 'BOOKING_END_PUSH'
  | 'BOOKING_START_PUSH'
  | 'COMPANY_PLAN_ASSIGNED_PUSH'
  | 'COMPANY_PLAN_EXPIRATION_REMINDER_PUSH'
  | 'CREDITS_COMPANY_PUSH'
  | 'CREDITS_MEMBERSHIP_PUSH'
  | 'DEEP_LINK_PUSH'
  | 'DESK_BOOKING_PUSH'
  | 'EVENT_PUSH'
  | 'INVOICE_FINALIZE_PUSH'
  | 'MEMBERSHIP_PLAN_ASSIGNED_PUSH'
  | 'MEMBERSHIP_PLAN_EXPIRATION_REMINDER_PUSH'
  | 'MEMBERSHIP_REQUEST_PUSH'
  | 'PRODUCT_UPDATE_PUSH'
  | 'ROOM_BOOKING_PUSH'
  | 'STREAM_POST_COMMENT_PUSH'
  | 'STREAM_POST_PUSH'
  | 'TICKET_PUSH'
  | 'VISIT_CHECK_IN_PUSH'
  | 'VISIT_REQUEST_PUSH';

/** What it tells of: most types bring one more id, such as `ticketId`, and `DEEP_LINK_PUSH` the path of a page. */
interface PushSubject {
  organizationId?: string;
  roomBookingId?: string;
  route?: string;
}

export type PushAction = PushSubject & { type: PushType };

export type PushActions = Record<PushType, PushSubject>;
