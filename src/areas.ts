/*
 * Joins what the areas bring into the lists and records that the rest of the app uses. Each area
 * may leave out any part, so `getParts` collects a part from those that have it, and the exports
 * below merge the result or keep it as a list. The types follow the same path, from the exact type
 * of each area to one record type. `AreaActions` doesn't compile if two areas give one action
 * different types.
 */
import { type AccountActions, account } from './suite/account/area';
import { analytics } from './suite/analytics/area';
import type { Area } from './suite/area';
import { type BenefitActions, benefits } from './suite/benefits/area';
import { type BillActions, bills } from './suite/bills/area';
import { type CommunityActions, type CompanyActions, community } from './suite/community/area';
import { type CreditActions, credits } from './suite/credits/area';
import { type DeskActions, desks } from './suite/desks/area';
import { type DoorActions, doors } from './suite/doors/area';
import { type EventActions, events } from './suite/events/area';
import { type HomeActions, home } from './suite/home/area';
import { type GuideActions, information } from './suite/information/area';
import { type IntegrationActions, integrations } from './suite/integrations/area';
import { membership } from './suite/membership/area';
import { messaging } from './suite/messaging/area';
import { type NotificationActions, notifications } from './suite/notifications/area';
import { type OrganizationActions, organizations } from './suite/organizations/area';
import { paymentMethods } from './suite/payment-methods/area';
import { type PaymentActions, payments } from './suite/payments/area';
import { people } from './suite/people/area';
import { type PlanActions, plans } from './suite/plans/area';
import { product } from './suite/product/area';
import { type RoomActions, type RoomBookingActions, rooms } from './suite/rooms/area';
import { type ServiceActions, services } from './suite/services/area';
import { settings } from './suite/settings/area';
import { type StreamActions, stream } from './suite/stream/area';
import { type SupportActions, support } from './suite/support/area';
import { surveys } from './suite/surveys/area';
import { type VisitorActions, visitors } from './suite/visitors/area';

/** Every area of the app, in the order in which home and the settings show them. */
const areas = [
  rooms,
  desks,
  membership,
  community,
  stream,
  events,
  benefits,
  services,
  visitors,
  doors,
  support,
  analytics,
  information,
  settings,
  account,
  bills,
  credits,
  home,
  integrations,
  messaging,
  notifications,
  organizations,
  paymentMethods,
  payments,
  people,
  plans,
  product,
  surveys,
] as const;

/** The actions of the areas' requests. */
export interface AreaActions
  extends AccountActions,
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
    NotificationActions,
    OrganizationActions,
    PaymentActions,
    PlanActions,
    RoomActions,
    RoomBookingActions,
    ServiceActions,
    StreamActions,
    SupportActions,
    VisitorActions {}

/**
 * The union of the areas' exact types, which `as const` on the list preserves. Annotating the list
 * as `Area[]` would lose the names of screens and slices.
 */
type Areas = (typeof areas)[number];
/**
 * Keeps the areas whose type surely has the part, and takes the part's type from them.
 */
type Part<Name extends keyof Area> = Extract<Areas, Required<Pick<Area, Name>>>[Name];
/** One record type of the records of all areas. */
type Together<Records> = (Records extends unknown ? (records: Records) => void : never) extends (
  records: infer All,
) => void
  ? { [Key in keyof All]: All[Key] }
  : never;

/**
 * An area without the part gives an empty list, which `flatMap` drops. It also opens a part that
 * is itself a list, by one level. The compiler can't follow this, hence the cast.
 */
const getParts = <Name extends keyof Area>(name: Name) =>
  areas.flatMap((area: Area) => area[name] ?? []) as unknown as Part<Name>[];

/**
 * Parts of the types `{ A: … }` and `{ B: … }` become one `{ A: …; B: … }`. Should two areas use
 * the same key, the later one in the list wins without an error.
 */
export const areaScreens: Together<Part<'screens'>> = Object.assign({}, ...getParts('screens'));
/**
 * The empty object in front receives the slices; without it the first area's own record would be
 * changed.
 */
export const areaSlices: Together<Part<'slices'>> = Object.assign({}, ...getParts('slices'));
/**
 * Stays a list, so the order of the areas carries over.
 */
export const areaSettings = getParts('settings');
export const areaTiles = getParts('tile');

/** Brings the requests that make something also of areas whose pages haven't been open yet. */
export const loadCreations = () => Promise.all(getParts('loadCreations').map((load) => load()));
