/*
 * Opens the app's editing modals against a test service and checks what saving does to the
 * records. `editors` says for each modal how to read its record, how to open it and what to
 * change; `openEditor` turns such an entry into an open form. The tests then check that an
 * outdated form sends only the changes, that a failed save loses nothing, and that a deleted
 * record is reported. The results are read from the service, not from the app.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { resetOpenGuard } from '@/navigation/open-guard';
import { showModal } from '@/navigation/stacks';
import { type ModalName, type OpenProps, screens } from '@/navigation/table';
import type { Store } from '@/store/store';
import { answerAlert } from '@/test/answerAlert';
import { changeForm, readForm } from '@/test/form';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import whiteLabel from '../../config/white-label.json';
import type { Benefit, BenefitCategory } from './benefits/types';
import type { BillItem } from './bills/types';
import type { Company } from './community/companies/types';
import type { MembershipRequest } from './community/types';
import type { CreditOption } from './credits/types';
import type { Desk, DeskBooking } from './desks/types';
import type { CaptivePortal } from './doors/ironwifi/types';
import type { Event } from './events/types';
import type { Guide } from './information/guides/types';
import type { Membership, Network, Organization } from './organizations/types';
import type { AltCurrency, PaymentMethod } from './payments/types';
import type { User } from './people/types';
import type { Plan } from './plans/types';
import type { RoomBooking } from './rooms/bookings/types';
import type { Room } from './rooms/types';
import type { Service, ServiceCategory } from './services/types';
import type { Activity } from './stream/types';
import type { Visit } from './visitors/types';

/** These hand on what was typed, or follow the service's lists while they are open. */
const notOfRecords = [
  'ModalAccountEmailEdit',
  'ModalOrganizationCommunityCompanyUsersMembersUpdate',
  'ModalOrganizationPlanAddonUpdate',
  'ModalOrganizationServiceOptionUpdate',
  'ModalOrganizationSupportManagersUpdate',
] as const satisfies ModalName[];

/**
 * Taken from the navigation table by the end of the name, so a new modal called `...Edit` or
 * `...Update` doesn't compile until it has an entry in `editors` or stands in `notOfRecords`. The
 * regular expression at `names` has the same endings and must change together with these.
 */
type EditorName = Exclude<
  Extract<ModalName, `${string}${'Edit' | 'Privacy' | 'Profile' | 'Settings' | 'Update'}`>,
  (typeof notOfRecords)[number]
>;
type Fields = Record<string, unknown>;
/**
 * Talks to the test service directly, past the app's forms and store, and gives the parsed answer.
 */
type Ask = (path: string, method?: string, body?: object) => Promise<Record<string, unknown>>;

/**
 * What an entry may need besides the record to open its modal: the location as the service has it
 * now, and the store of the rendered app.
 */
interface Place {
  organization: Organization;
  store: Store;
}

/**
 * One modal's case. Without `change`, the form is saved just as it opened, and the record has to
 * stay as it was except for `changed`. That may also hold fields which the save sets without
 * anybody touching them, as for Mailchimp, where three tag switches are expected as false.
 */
interface Editor<Props> {
  /** An administrator, unless it says who. */
  as?: string;
  /** Changes something in the form. */
  change?: () => unknown;
  /** What that changes in the record. */
  changed?: Fields;
  /** Makes the record where the sample has none. */
  make?: (ask: Ask) => Promise<unknown>;
  /**
   * `never` lets each entry declare the record type it works with: a function that takes a `Room`
   * fits here, because parameters are checked in the opposite direction. The price is the cast in
   * `openEditor`.
   */
  open: (record: never, place: Place) => Props;
  /**
   * Called before and after the save, so it must find the same record both times and can't look
   * for a value that the save changes.
   */
  read: (ask: Ask) => Promise<Fields>;
  /** What the record said when the device kept it. */
  stale: Fields;
  /** What its fields take, by label, that don't take just anything. */
  texts?: Record<string, string>;
}

const organizationId = 'old-brewery';
/**
 * Some modals want somebody to report to; the tests look at the service instead.
 */
const onDone = () => undefined;

/**
 * Waits for the field, so it can be called while the form is still appearing. A string has to be
 * the whole label, while a pattern such as `/^Price/` also fits a label that goes on after the
 * word.
 */
const type = async (label: string | RegExp, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
/**
 * Opens the list by its label, then taps the choice by its `radio` role, so that the same words
 * elsewhere on the screen aren't hit.
 */
const pick = async (label: RegExp, choice: string) => {
  await tap(label);
  await tap(choice, 'radio');
};

/**
 * Makes a `read` from a path and the name under which the answer has the record:
 * `at('/guides/v1.0/coffee', 'guide')` asks for that path and gives the answer's `guide`.
 */
const at = (path: string, name: string) => async (ask: Ask) => (await ask(path))[name] as Fields;
/**
 * For records that are read as part of a list. The id has to be in it: `find` gives undefined
 * otherwise, and the cast doesn't check.
 */
const inList = (path: string, name: string, id: string) => async (ask: Ask) => {
  const list = (await ask(path))[name] as Fields[];
  return list.find((each) => each.id === id) as Fields;
};

/**
 * Taken from the configuration, so that the paths below follow when the id there changes.
 */
const { networkId } = whiteLabel.config;
/**
 * The part that modals of the network's record have in common. Entries spread it and add their own
 * `stale` and, where something is to be changed, `change` and `changed`.
 */
const ofNetwork = {
  open: (network: Network) => ({ network, titleText: '' }),
  read: at(`/networks/v1.0/${networkId}`, 'network'),
};

/**
 * The part that a vendor's account at a location needs. With `given`, the account is connected
 * first: `ofAccount('saltoks', { credentials: 'a' })` posts the credentials and the location to
 * `/integrations/saltoks/v1.0/login`. Without it, nothing is made and the account has to be there
 * already, as for `ezeep`.
 */
const ofAccount = (vendor: string, given?: Fields) => ({
  make: (ask: Ask) =>
    given ? ask(`/integrations/${vendor}/v1.0/login`, 'POST', { ...given, organizationId }) : Promise.resolve(),
  open: (account: never) => ({ account, onDone, organizationId }),
  read: at(`/integrations/${vendor}/v1.0/account?organizationRef=${organizationId}`, 'account'),
});

/**
 * For payment vendors, whose forms share a `Shop` switch that sets `serviceEnabled`. The old copy
 * claims that credits and refunds are on; `changed` doesn't name them, so the service's own values
 * must survive. Stripe overrides `changed`, because there the same tap turns the switch off.
 */
const ofGateway = (vendor: string, given?: Fields) => ({
  ...ofAccount(vendor, given),
  change: () => tap('Shop', 'switch'),
  changed: { serviceEnabled: true },
  stale: { creditsEnabled: true, refundEnabled: true },
});

/** The signed-in person's own record comes from the store. */
const holdUser = (user: User, { store }: Place) => {
  // The account modals get no record as a prop, so the outdated one is put into the store as if an
  // update had just succeeded. This happens while the props are being made, before the modal is
  // shown, and the props themselves stay empty.
  store.dispatch({ type: 'FETCH_USER_UPDATE_SUCCESS', meta: { userRef: user.id }, payload: { user } });
  return {};
};

/** Of the month that runs at the location. */
const getFirstOfMonth = (offset: number) => {
  // The Swedish format writes year, month and day with dashes, which makes it easy to split. The
  // time zone counts at the turn of a month: at 23:30 UTC on 31 January it is already 1 February
  // in Berlin.
  const today = new Intl.DateTimeFormat('sv-SE', { timeZone: 'Europe/Berlin' }).format(new Date());
  const [year = 0, month = 0] = today.split('-').map(Number);
  // `month` counts from 1 and `Date.UTC` from 0, hence the minus one. Months below zero run into
  // the year before: in February an offset of -2 gives 2 - 1 - 2 = -1, which is December. Noon
  // keeps the day the same in Berlin.
  return new Date(Date.UTC(year, month - 1 + offset, 1, 12));
};

/**
 * Compares only these two names and lets through whatever else the nested user has.
 */
const calledDeVisser = expect.objectContaining({ name: 'Daan', surname: 'de Visser' });

/**
 * The mapped type asks for an entry for each `EditorName` and checks that `open` returns the props
 * of that very modal. What stands in `stale` was never chosen in the form, so it must not turn up
 * in the saved record.
 */
const editors: { [Name in EditorName]: Editor<OpenProps<Name>> } = {
  ModalAccountPrivacy: {
    // The saved record is expected to have `photoUrl: null` as well, though this step doesn't
    // touch the photo.
    change: () => pick(/^Email Visibility/, 'Public'),
    changed: { emailVisibilityType: 'public', photoUrl: null },
    open: holdUser,
    read: at('/users/v1.0/nora', 'user'),
    stale: { about: 'Long ago', phoneNumberVisibilityType: 'public' },
  },
  ModalAccountProfile: {
    change: () => type('First Name', 'Leonora'),
    changed: { name: 'Leonora', photoUrl: null },
    open: holdUser,
    read: at('/users/v1.0/nora', 'user'),
    stale: { about: 'Long ago', phoneNumber: '+49 30 5550 199' },
  },
  ModalOrganizationAlternativeCurrencyEdit: {
    make: (ask) =>
      ask('/currencies/v1.0', 'POST', {
        altCurrency: { currencyCode: 'USD', exchangeRate: 1.2, isAutoUpdate: false, organizationRef: organizationId },
      }),
    open: (altCurrency: AltCurrency, { organization }) => ({ altCurrency, organization }),
    // Alternative currencies are read from the location's own record. The first one is the one
    // that `make` has added.
    read: async (ask) => {
      const { altCurrencies } = await at(`/organizations/v1.0/${organizationId}`, 'organization')(ask);
      return (altCurrencies as Fields[])[0] as Fields;
    },
    stale: { exchangeRate: 1.1 },
  },
  ModalOrganizationBenefitCategoryEdit: {
    // Nothing is changed here: saving the outdated title untouched must leave the current one in
    // place.
    open: (benefitCategory: BenefitCategory) => ({ benefitCategory }),
    read: inList(`/benefit_categories/v1.0?networkRef=${networkId}`, 'benefitCategories', 'tools'),
    stale: { title: 'Long ago' },
  },
  ModalOrganizationBenefitEdit: {
    change: () => type('Title', 'Climb'),
    changed: { title: 'Climb' },
    open: (benefit: Benefit) => ({ benefit, organizationId }),
    read: at('/benefits/v1.0/climbing', 'benefit'),
    stale: { benefitCategoryRef: 'tools', description: 'Long ago', organizationIds: ['harbour-loft'] },
  },
  ModalOrganizationBillItemEdit: {
    // The form calls it `Name`, but the record keeps it as `description`.
    change: () => type('Name', 'Shelf'),
    changed: { description: 'Shelf' },
    open: (billItem: BillItem, { organization }) => ({ billItem, organization }),
    read: inList('/bills/v1.0/2-0/items', 'billItems', '2-0-0'),
    stale: { amount: 10, quantity: 4 },
  },
  ModalOrganizationCommunityCompanyPlanEdit: {
    change: () => type(/^Price/, '800'),
    // It is in its third month, so it says from now on how often it is renewed after that: its end stays.
    changed: { planPrice: 800, planRepeat: 'PLAN_REPEAT_ONE', planWithAddonsPrice: 800 },
    // The start is reckoned from today, because the expected `planRepeat` depends on how many
    // months the plan has run; a fixed date would give another result every month.
    make: (ask) =>
      ask('/companies/v1.0/kiln-studio/plan/assign', 'POST', {
        planDateStart: getFirstOfMonth(-2).toISOString(),
        planPeriod: 'MONTH',
        planPrice: 700,
        planRepeat: 'PLAN_REPEAT_THREE',
        planTitle: 'Workshop',
      }),
    open: (company: Company, { organization }) => ({ company, organization }),
    read: at('/companies/v1.0/kiln-studio', 'company'),
    stale: { planDiscountRoomBooking: 50, planTitle: 'Long ago' },
  },
  ModalOrganizationCommunityCompanySettings: {
    change: () => type('Name', 'Kiln'),
    changed: { billAutoPay: false, title: 'Kiln' },
    open: (company: Company, { organization }) => ({ company, organization }),
    read: at('/companies/v1.0/kiln-studio', 'company'),
    stale: { billingAddress: 'Long ago', email: 'old@kiln.example' },
  },
  ModalOrganizationCommunityUserPlanEdit: {
    // The plan is assigned without add-ons, so the price with add-ons is expected to follow the
    // new price: 90 for both.
    change: () => type(/^Price/, '90'),
    changed: { planPrice: 90, planWithAddonsPrice: 90 },
    // Starts in the running month and repeats forever, so unlike for the company's plan above, a
    // new price leaves `planRepeat` as it is.
    make: (ask) =>
      ask('/memberships/v1.2/2/plan/assign', 'POST', {
        planDateStart: getFirstOfMonth(0).toISOString(),
        planPeriod: 'MONTH',
        planPrice: 95,
        planRef: null,
        planRepeat: 'PLAN_REPEAT_FOREVER',
        planTitle: 'Workshop',
      }),
    open: (membership: Membership, { organization }) => ({ membership, organization }),
    read: at('/memberships/v1.2/2', 'membership'),
    stale: { planCredits: 99, planDiscountRoomBooking: 50, planTitle: 'Long ago' },
  },
  ModalOrganizationCommunityUserSettings: {
    change: () => type('Notes', 'Comes by bicycle.'),
    changed: { billAutoPay: false, notes: 'Comes by bicycle.' },
    // The old copy makes the member an administrator without a company. If the whole form were
    // sent, a new note would change both.
    open: (membership: Membership, { organization }) => ({ membership, organization }),
    read: at('/memberships/v1.2/2', 'membership'),
    stale: { billingAddress: 'Long ago', companyRef: null, roleType: 'ADMIN_ROLE_TYPE' },
  },
  ModalOrganizationCreditOptionEdit: {
    // The discounted price changes along with the price, and the test only asks that it is a
    // number.
    change: () => type(/^Price/, '19'),
    changed: { price: 19, priceDiscounted: expect.any(Number) },
    open: (creditOption: CreditOption, { organization }) => ({ creditOption, organization }),
    read: at('/credit_options/v1.0/old-brewery-10', 'creditOption'),
    stale: { amount: 8 },
  },
  ModalOrganizationDeskBookingEdit: {
    open: (deskBooking: DeskBooking, { organization }) => ({ deskBooking, organization }),
    read: at('/desk_bookings/v1.0/sample-desk-booking-7', 'deskBooking'),
    stale: { date: '2020-02-20' },
  },
  ModalOrganizationDeskEdit: {
    change: () => type('Name', 'Short Table'),
    changed: { imageUrl: null, title: 'Short Table' },
    open: (desk: Desk, { organization }) => ({ desk, organization }),
    read: at('/desks/v1.0/hall-table', 'desk'),
    stale: { moneyPrice: 2, seats: [{ id: 'hall-table-1', number: 1 }] },
  },
  ModalOrganizationEventEdit: {
    change: () => type('Name', 'Prices'),
    changed: { isPrivate: false, title: 'Prices' },
    open: (event: Event, { organization }) => ({ event, organization }),
    read: at('/events/v1.0/pricing-talk', 'event'),
    stale: {
      confirmationEmailTemplate: 'Long ago',
      creditsPrice: 1,
      endDate: '2030-01-02T12:00:00.000Z',
      location: 'Long ago',
      moneyPrice: 1,
      startDate: '2030-01-02T10:00:00.000Z',
    },
  },
  ModalOrganizationGuideUpdate: {
    change: () => type('Title', 'Coffee'),
    changed: { title: 'Coffee' },
    open: (guide: Guide) => ({ guide }),
    read: at('/guides/v1.0/coffee', 'guide'),
    stale: { description: 'Long ago', media: [{ key: 'old.png', url: '/storage/old.png' }] },
  },
  ModalOrganizationInformationUpdate: {
    change: () => type('Name', 'Brewery'),
    changed: { title: 'Brewery' },
    open: (organization: Organization) => ({ organization }),
    read: at(`/organizations/v1.0/${organizationId}`, 'organization'),
    stale: { address: 'Long ago', description: 'Long ago', eventsEnabled: false, wifiPassword: 'long-ago' },
  },
  ModalOrganizationMembershipCompanyEdit: {
    change: () => type('Email', 'bills@kiln.example'),
    changed: {
      billMembersCredits: false,
      billMembersDeskBooking: false,
      billMembersEvent: false,
      email: 'bills@kiln.example',
    },
    open: (company: Company, { organization }) => ({ company, organization }),
    read: at('/companies/v1.0/kiln-studio', 'company'),
    stale: { billingAddress: 'Long ago', billMembersRoomBooking: false, title: 'Long ago' },
  },
  ModalOrganizationMembershipRequestUpdate: {
    as: 'daan',
    // The same person stands in the request as `user` and as `userCreator`, so the new surname
    // must show up in both.
    change: () => type('Last Name', 'de Visser'),
    changed: { user: calledDeVisser, userCreator: calledDeVisser },
    open: (membershipRequest: MembershipRequest) => ({ membershipRequest }),
    // The requests come along with the answer that lists the locations, and the first one is
    // taken.
    read: async (ask) => {
      const { membershipRequests } = await ask('/organizations/v1.0');
      return (membershipRequests as Fields[])[0] as Fields;
    },
    stale: { comment: 'Long ago' },
  },
  ModalOrganizationPlanEdit: {
    change: () => type('Name', 'Fellow'),
    changed: { title: 'Fellow' },
    open: (plan: Plan, { organization }) => ({ organization, plan }),
    read: at('/plans/v1.0/old-brewery-visiting-fellow', 'plan'),
    stale: { credits: 1, discountEvent: 5, kisiGroupRef: 11, price: 1 },
  },
  ModalOrganizationRoomBookingEdit: {
    change: () => type('Title', 'Workshop'),
    changed: { title: 'Workshop' },
    // The room is put together by hand instead of being fetched. Its `id` has to be the booking's
    // `roomRef`, so that the form and the booking mean the same room.
    open: (booking: RoomBooking, { organization }) => ({
      booking,
      organization,
      room: {
        bookingStepMinutes: 15,
        id: booking.roomRef,
        maximumTime: 1440,
        minimumTime: 15,
        organizationRef: organizationId,
        title: '',
      },
    }),
    read: at('/room_bookings/v1.0/sample-booking-10', 'roomBooking'),
    stale: { dateEnd: '2030-01-02T12:00:00.000Z', dateStart: '2030-01-02T10:00:00.000Z', memo: 'Long ago' },
  },
  ModalOrganizationRoomEdit: {
    change: () => type('Name', 'Oven Room'),
    changed: { title: 'Oven Room' },
    // Only the props get this Google status; the location at the service isn't touched.
    open: (room: Room, { organization }) => ({
      organization: { ...organization, googleConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_INCOMPLETE' },
      room,
    }),
    read: at('/rooms/v1.0/kiln-room', 'room'),
    stale: { companyIds: [], googleCalendarId: null, numberOfSeats: 3, priceMoney: 9 },
  },
  ModalOrganizationServiceCategoryEdit: {
    open: (serviceCategory: ServiceCategory) => ({ serviceCategory }),
    read: inList(`/service_categories/v1.0?networkRef=${networkId}`, 'serviceCategories', 'food'),
    stale: { title: 'Long ago' },
  },
  ModalOrganizationServiceEdit: {
    change: () => type('Title', 'Coffee'),
    changed: { title: 'Coffee' },
    open: (service: Service) => ({ organizationId, service }),
    read: at('/services/v1.0/coffee-pass', 'service'),
    stale: { description: 'Long ago', options: [], serviceCategoryRef: 'useful' },
  },
  ModalOrganizationStreamActivityEdit: {
    as: 'clara',
    // The field is looked up by its placeholder, so `type`, which goes by labels, can't be used.
    change: async () => fireEvent.changeText(await screen.findByPlaceholderText("What's on your mind?"), 'Breakfast!'),
    changed: { text: 'Breakfast!' },
    // The old copy has a picture that must not come back with the new text.
    open: (activity: Activity) => ({ activity }),
    read: at('/activities/v1.0/oranges', 'activity'),
    stale: { attachments: { media: [{ key: 'old.png', url: '/storage/old.png' }] } },
  },
  ModalOrganizationVisitEdit: {
    change: () => type('Comment', 'Lend him the ladder.'),
    changed: { comment: 'Lend him the ladder.' },
    open: (visit: Visit) => ({ timezoneId: 'Europe/Berlin', visit }),
    // Takes a visit that has a check-in date, because the old copy sets it to null: with a visit
    // that had none, a wrongly sent null wouldn't show.
    read: async (ask) => {
      const { visits } = await ask(`/visits/v1.0/all?organizationRef=${organizationId}`);
      return (visits as Fields[]).find(({ checkInDate }) => checkInDate) as Fields;
    },
    stale: { checkInDate: null, checkOutDate: null },
  },
  ModalPaymentMethodEdit: {
    // `permissions` is a single nested object, so `changed` has to spell it out whole. Only `desk`
    // is picked; `credits`, `event` and `room` must keep the service's values and not become the
    // old copy's `none`.
    change: () => pick(/^Desk Booking/, 'Company Members'),
    changed: {
      permissions: {
        credits: 'everyone',
        desk: 'everyone',
        event: 'companyManagers',
        room: 'everyone',
        service: 'none',
      },
    },
    open: (paymentMethod: PaymentMethod) => ({ companyId: 'kiln-studio', onSaved: onDone, paymentMethod }),
    read: inList('/companies/v1.1/kiln-studio/payment_methods', 'paymentMethods', 'amex-of-kiln-studio'),
    stale: { permissions: { credits: 'none', desk: 'none', event: 'none', room: 'none', service: 'none' } },
  },
  ModalProductPrivacyEdit: { ...ofNetwork, stale: { privacy: 'Long ago', terms: 'Long ago' } },
  ModalProductSettingsAppearanceEdit: {
    ...ofNetwork,
    stale: { themeAccentColor: '#123456', title: 'Long ago' },
    texts: { 'Accent Color': '#336699', 'Background Bottom Color': '#112233', 'Background Top Color': '#445566' },
  },
  ModalProductSettingsEdit: {
    ...ofNetwork,
    change: () => type('Description', 'Two houses.'),
    changed: { description: 'Two houses.' },
    stale: { themeAccentColor: '#123456', title: 'Long ago' },
    texts: { 'Custom Domain': 'work.fernhill.example' },
  },
  ModalProductSettingsIntegrationIntercomEdit: {
    ...ofNetwork,
    // The switch changes the connection status too, so both fields are expected, as for Zendesk
    // below.
    change: () => tap('Intercom', 'switch'),
    changed: { intercomConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_CONNECTED', intercomEnabled: true },
    stale: { title: 'Long ago' },
  },
  ModalProductSettingsIntegrationTwilioUpdate: {
    change: () => tap('Twilio', 'switch'),
    changed: { invitationSmsEnabled: false, isEnabled: true },
    // This account belongs to the network, not to a location, so `ofAccount` doesn't fit:
    // `networkId` takes the place of `organizationId` in the log-in, the props and the path.
    make: (ask) => ask('/integrations/twilio/v1.0/login', 'POST', { account: { sid: 'a' }, networkId }),
    open: (account: never) => ({ account, networkId, onDone }),
    read: at(`/integrations/twilio/v1.0/account?networkRef=${networkId}`, 'account'),
    stale: { friendlyName: 'Long ago', loginSmsEnabled: true },
  },
  ModalProductSettingsIntegrationZendeskEdit: {
    ...ofNetwork,
    change: () => tap('Zendesk', 'switch'),
    changed: { zendeskConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_CONNECTED', zendeskEnabled: true },
    stale: { title: 'Long ago' },
  },
  ModalProductTermsEdit: { ...ofNetwork, stale: { privacy: 'Long ago', terms: 'Long ago' } },
  ModalSettingsIntegrationEzeepUpdate: { ...ofAccount('ezeep'), stale: { userGroupId: 'guests' } },
  ModalSettingsIntegrationFlowUpdate: ofGateway('flow', { account: { apiKey: 'a' } }),
  ModalSettingsIntegrationGoogleUpdate: {
    ...ofAccount('google'),
    // The email and name switches aren't touched, yet the saved record is expected to have them as
    // false.
    change: () => tap('Memo', 'switch'),
    changed: { memoSyncEnabled: true, userEmailSyncEnabled: false, userNameSyncEnabled: false },
    stale: { titleSyncEnabled: false },
  },
  ModalSettingsIntegrationIronWifiCaptivePortalUpdate: {
    change: () => tap('Visit', 'switch'),
    changed: { visitAccess: true },
    // The account is connected before the portal is added to it, since the portal is later read
    // from within that account.
    make: async (ask) => {
      await ask('/integrations/ironwifi/v1.0/login', 'POST', { account: { apiKey: 'a' }, organizationId });
      const iwCaptivePortal = { accessPeriod: 'day', accessType: 'members', id: 'front', planAccess: true };
      await ask('/integrations/ironwifi/v1.0/captive_portals', 'POST', { iwCaptivePortal, organizationId });
    },
    open: (iwCaptivePortal: CaptivePortal) => ({ iwCaptivePortal, onDisconnected: onDone, onDone, organizationId }),
    // Reuses the account's `read` and takes its first portal, the one made above.
    read: async (ask) => {
      const { iwCaptivePortals } = await ofAccount('ironwifi').read(ask);
      return (iwCaptivePortals as Fields[])[0] as Fields;
    },
    stale: { accessPeriod: 'month', planAccess: false },
  },
  ModalSettingsIntegrationKakaoPayUpdate: ofGateway('kakaopay', { account: { cid: 'a' } }),
  ModalSettingsIntegrationKisiUpdate: {
    ...ofAccount('kisi'),
    change: () => tap('Kisi Emails', 'switch'),
    changed: { notifyEnabled: false },
    stale: { kisiAccessVisibilityType: 'public', placeId: 3 },
  },
  ModalSettingsIntegrationMailchimpUpdate: {
    ...ofAccount('mailchimp', { credentials: 'a' }),
    changed: { adminTagSyncEnabled: false, companyManagerTagSyncEnabled: false, companyTitleTagSyncEnabled: false },
    stale: { listId: 'news', organizationTagSyncEnabled: true, syncEnabled: true },
  },
  ModalSettingsIntegrationPayBoxUpdate: ofGateway('paybox', { account: { merchantId: 'a' } }),
  ModalSettingsIntegrationProxyUpdate: {
    ...ofAccount('proxy', { account: { apiKey: 'a' } }),
    stale: { groupId: 'members', isEnabled: true, orgId: 'fernhill', siteId: 'berlin' },
  },
  ModalSettingsIntegrationSaltoKSUpdate: {
    ...ofAccount('saltoks', { credentials: 'a' }),
    stale: { siteId: 'pier', syncEnabled: true },
  },
  ModalSettingsIntegrationStripeUpdate: { ...ofGateway('stripe'), changed: { serviceEnabled: false } },
  ModalSettingsIntegrationWayForPayUpdate: ofGateway('wayforpay', { account: { merchantAccount: 'a' } }),
};

/**
 * Types are gone when the tests run, so the names are picked from `screens` once more.
 * `ModalSettingsIntegrationProxyUpdate` passes, its `Connect` counterpart has the wrong ending,
 * and `ModalAccountEmailEdit` is dropped as one of `notOfRecords`. The claim that a name is an
 * `EditorName` holds only while this filter and the type agree.
 */
const names = Object.keys(screens).filter((name): name is EditorName => {
  const isEditor = /^Modal.*(Edit|Privacy|Profile|Settings|Update)$/.test(name);
  // `includes` on a list of literal names wouldn't accept any string, so each name is compared
  // instead.
  return isEditor && !notOfRecords.some((other) => other === name);
});

/** When the service has saved it last, and has copied people to a vendor. */
const withoutDates = ({ lastSyncDate: _, updateDate: __, ...record }: Fields) => record;

/**
 * Brings one editor to the point where a test can start typing. The order matters: the app is
 * rendered for its store and its service, then a missing record is made, and only then is `before`
 * read, so that it includes what was made. Callers get `show` to open the modal again with a newer
 * record.
 */
async function openEditor(name: EditorName, { isStale = true } = {}) {
  const { as = 'nora', make, open, read, stale }: Editor<object> = editors[name];
  const page = 'PageOrganizationInformationMain';
  const { fetchFromService, rest, store } = await renderScreen(page, { organizationId }, { as });
  const ask: Ask = async (path, method, body) => {
    const headers = { 'Content-Type': 'application/json' };
    // `body` stays undefined when none is given, because a request that only reads may not have
    // one.
    return (await fetchFromService(path, { body: body && JSON.stringify(body), headers, method })).json();
  };
  await make?.(ask);
  // Fetches the location on each call, so that a form shown after a save doesn't start from an
  // earlier one.
  const show = async (record: Fields) => {
    const { organization } = await ask(`/organizations/v1.0/${organizationId}`);
    const place = { organization: organization as Organization, store };
    // Reset before each opening, because a test may show the same modal twice.
    resetOpenGuard();
    // `open` is called inside `act` because it may dispatch to the store, as `holdUser` does, and
    // that can render the app again.
    await act(async () => showModal({ name, openers: [], props: { ...open(record as never, place) } }));
    await rest();
  };
  const before = await read(ask);
  // The stale fields are spread last, so they win over the current ones. With `isStale` false,
  // spreading `false` adds nothing and the form opens with the record as it is.
  await show({ ...before, ...(isStale && stale) });
  return { ask, before, read: () => read(ask), rest, show };
}

// The form starts from an outdated copy while the service has the current record. If an editor
// sent everything it shows, the stale values would land in the record: for the guide only `title`
// may differ, and `description` must not become `Long ago`.
test.each(names)('%s sends only what was changed, laid over the record as it is now', async (name) => {
  const { before, read } = await openEditor(name);
  const { change, changed } = editors[name];
  await change?.();
  await tap('Save');
  // The button is gone once the modal has closed after the save; reading earlier could still give
  // the old record.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());
  expect(withoutDates(await read())).toEqual({ ...withoutDates(before), ...changed });
});

// No field differs here, only the date of the sync. This is the date that `withoutDates` takes out
// for the comparison above.
test('a vendor’s account that is saved without a change is synced again', async () => {
  const { before, read } = await openEditor('ModalSettingsIntegrationEzeepUpdate');
  await tap('Save');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());
  expect((await read()).lastSyncDate).not.toBe(before.lastSyncDate);
});

// Opens with the current record, since this is about what is typed and not about outdated values.
// One save fails, the next succeeds, and the form that is then opened from the saved record must
// show the same entries.
test.each(names)('%s keeps whatever is entered, also when it can’t be sent at first', async (name) => {
  const { read, rest, show } = await openEditor(name, { isStale: false });
  // `texts` has valid values for fields that are particular about them, such as a colour or a
  // domain.
  await changeForm(rest, editors[name].texts);
  // Read before the first try, so that a form which loses or resets something when the save fails
  // doesn't pass.
  const entered = readForm();
  const { fetch } = globalThis;
  // Without a connection `fetch` rejects with a `TypeError`, and the app has to turn that into the
  // message expected below.
  globalThis.fetch = async () => {
    throw new TypeError('offline');
  };
  await tap('Save');
  expect((await answerAlert('OK')).text).toBe('No internet connection.');
  // The connection is back before the second try, which sends the same open form without anything
  // being typed again.
  globalThis.fetch = fetch;
  await tap('Save');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());
  // Shows what the service has stored, so a value that was kept in the form but never sent is
  // noticed.
  await show(await read());
  expect(readForm()).toEqual(entered);
});

// The third path deletes only the plan and not the membership it belongs to; the form has to say
// the same as for a record that is gone altogether.
test.each<[EditorName, string]>([
  ['ModalOrganizationRoomEdit', '/rooms/v1.0/kiln-room'],
  ['ModalOrganizationServiceCategoryEdit', '/service_categories/v1.0/food'],
  ['ModalOrganizationCommunityUserPlanEdit', '/memberships/v1.2/2/plan'],
])('%s says when somebody else has deleted the record, and keeps what was typed', async (name, path) => {
  const { ask } = await openEditor(name);
  await type('Name', 'A new name');
  // Deleted only after the typing, so the form is open and already changed when its record goes.
  await ask(path, 'DELETE');
  await tap('Save');
  const text = "This has been deleted in the meantime. Your changes can't be saved.";
  expect((await answerAlert('OK')).text).toBe(text);
  // The alert must leave the modal open, with the text in a field that can still be edited.
  expect(screen.getByDisplayValue('A new name')).toBeEnabled();
});
