import type { AccountActions } from '@/suite/account/types';
import type { BenefitActions } from '@/suite/benefits/types';
import type { BillActions } from '@/suite/bills/types';
import type { CompanyActions } from '@/suite/community/companies/types';
import type { CommunityActions } from '@/suite/community/types';
import type { CreditActions } from '@/suite/credits/types';
import type { DeskActions } from '@/suite/desks/types';
import type { DoorActions } from '@/suite/doors/types';
import type { EventActions } from '@/suite/events/types';
import type { HomeActions } from '@/suite/home/types';
import type { GuideActions } from '@/suite/information/guides/types';
import type { IntegrationActions } from '@/suite/integrations/types';
import type { NotificationActions } from '@/suite/notifications/types';
import type { OrganizationActions } from '@/suite/organizations/types';
import type { PaymentActions } from '@/suite/payments/types';
import type { PlanActions } from '@/suite/plans/types';
import type { RoomBookingActions } from '@/suite/rooms/bookings/types';
import type { RoomActions } from '@/suite/rooms/types';
import type { ServiceActions } from '@/suite/services/types';
import type { StreamActions } from '@/suite/stream/types';
import type { SupportActions } from '@/suite/support/types';
import type { VisitorActions } from '@/suite/visitors/types';
import type { AppConfigActions } from './app-config';
import type { AttemptActions } from './attempts';
import type { FETCH_FAILURE_UNAUTHORIZED } from './errors';
import type { PURGE, RESTORE } from './session';
import type { RootState } from './slices';
import type { IntlActions } from './slices/intl';

/** The success action of a request: what the request was given, and what the service answered. */
export interface Fetched<Meta = undefined, Payload = undefined> {
  meta: Meta;
  payload: Payload;
}

/** Every action by its type, gathered from the areas that declare them beside their records. */
export interface Actions
  extends AccountActions,
    AppConfigActions,
    AttemptActions,
    BenefitActions,
    BillActions,
    CommunityActions,
    CompanyActions,
    CreditActions,
    DeskActions,
    DoorActions,
    EventActions,
    GuideActions,
    HomeActions,
    IntegrationActions,
    IntlActions,
    NotificationActions,
    OrganizationActions,
    PaymentActions,
    PlanActions,
    RoomActions,
    RoomBookingActions,
    ServiceActions,
    StreamActions,
    SupportActions,
    VisitorActions {
  /** The service ended the session. */
  [FETCH_FAILURE_UNAUTHORIZED]: unknown;
  [PURGE]: unknown;
  /** What was saved, slice by slice; nothing at a first start. */
  [RESTORE]: { payload?: SavedState };
}

export type SavedState = { [Key in keyof RootState]?: Partial<RootState[Key]> };

export type ActionType = keyof Actions;

/** An action as it is dispatched. */
export type Action<Type extends ActionType = ActionType> = { [T in Type]: { type: T } & Actions[T] }[Type];

/** The types of requests' success actions. */
export type FetchedType = {
  [Type in ActionType]: Actions[Type] extends Fetched<unknown, unknown> ? Type : never;
}[ActionType];

export type MetaOf<Type extends FetchedType> = Actions[Type] extends Fetched<infer Meta, unknown> ? Meta : never;
export type PayloadOf<Type extends FetchedType> =
  Actions[Type] extends Fetched<unknown, infer Payload> ? Payload : never;
