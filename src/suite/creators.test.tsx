/*
 * Runs one test for each entry in a table of modals: it opens the modal as a given person, fills
 * in the form, sends it twice and then sends it again as other choices are made. From the first
 * sending on, `fetch` is replaced: reads still reach the test service, while the rest are recorded
 * and refused, so the form stays open for the next try. The recorded body must hold the texts that
 * stand on the form, and two different states of the form must not send the same body. The table's
 * type is drawn from the modal names, so a name with a fitting ending needs an entry or a place
 * among those not tried.
 */
import { act } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { resetOpenGuard } from '@/navigation/open-guard';
import { showModal } from '@/navigation/stacks';
import type { ModalName, OpenProps } from '@/navigation/table';
import { changeChoices, changeForm, readForm } from '@/test/form';
import { tap } from '@/test/tap';
import { isReading, startWalk } from '@/test/walk';
import { convertFromDaysToMsec, convertFromHoursToMsec } from '@/utils/units';
import whiteLabel from '../../config/white-label.json';
import type { Organization } from './organizations/types';

// An alert does nothing here, so none has to be answered before the form can be sent again.
jest.spyOn(Alert, 'alert').mockImplementation();

/** These ask for a file or for an account, or hand on what was typed. */
const notTried = [
  'ModalOrganizationAnalyticsReportCreate',
  'ModalOrganizationPlanAddonCreate',
  'ModalOrganizationServiceOptionCreate',
  'ModalSettingsIntegrationIronWifiCaptivePortalConnect',
] as const satisfies ModalName[];

type Ending = 'Add' | 'Apply' | 'Assign' | 'Connect' | 'Create' | 'Invite' | 'Join' | 'Purchase';
/**
 * First keeps the names with one of the endings, then drops the exceptions:
 * `ModalOrganizationEventJoin` stays because of "Join", while `ModalOrganizationPlanAddonCreate`
 * ends with "Create" but is listed above.
 */
type CreatorName = Exclude<Extract<ModalName, `${string}${Ending}`>, (typeof notTried)[number]>;

interface Place {
  /**
   * `never` fits every prop, so an entry can hand on a fetched record without a cast. In return
   * the compiler doesn't check that the record has the right shape.
   */
  get: (path: string, name: string) => Promise<never>;
  organization: Organization;
}

interface Creator<Props> {
  /** An administrator, unless it says who. */
  as?: string;
  /** What sends it, where that isn't "Create". */
  button?: string | RegExp;
  open: (place: Place) => Props | Promise<Props>;
  /** The page that loads what the form is about. */
  page?: string;
}

const organizationId = 'old-brewery';
const { networkId: networkRef } = whiteLabel.config;
const onCreated = () => undefined;
/**
 * These are shared by modals that take the same props. Each use is still checked against the props
 * of its own modal.
 */
const ofCategory = { open: () => ({ networkRef, onCreated }) };
const ofOrganization = { open: ({ organization }: Place) => ({ onCreated, organization }) };
const ofOrganizationId = { open: () => ({ onCreated, organizationId }) };
const ofAccount = { button: 'Connect', open: () => ({ onDone: onCreated, organizationId }) };

/**
 * The mapped type ties each entry to its name: a missing name, or an `open` that returns another
 * modal's props, fails type checking.
 */
const creators: { [Name in CreatorName]: Creator<OpenProps<Name>> } = {
  ModalMembershipCompanyRequestCreate: {
    button: 'Request Invitation',
    open: () => ({ companyId: 'kiln-studio', organizationId }),
  },
  ModalOrganizationAlternativeCurrencyAdd: ofOrganization,
  ModalOrganizationBenefitApply: {
    button: 'Submit',
    open: async ({ get }) => ({
      benefit: await get('/benefits/v1.0/climbing', 'benefit'),
      onApplied: onCreated,
      organizationId,
    }),
  },
  ModalOrganizationBenefitCategoryCreate: ofCategory,
  ModalOrganizationBenefitCreate: ofOrganizationId,
  ModalOrganizationBillItemCreate: {
    open: async ({ get, organization }) => ({
      bill: await get('/bills/v1.0/kiln-studio-0/items', 'bill'),
      organization,
    }),
  },
  ModalOrganizationCommunityCompanyCreate: ofOrganizationId,
  ModalOrganizationCommunityCompanyPlanAssign: {
    button: 'Assign',
    open: async ({ get, organization }) => ({
      company: await get('/companies/v1.0/northlight-studio', 'company'),
      organization,
    }),
  },
  ModalOrganizationCommunityTransactionCreditsCreate: {
    button: 'Give',
    open: ({ organization }) => ({
      amountDefault: '10',
      isCharge: false,
      isExpiring: false,
      organization,
      owner: { membershipRefOwner: 2 },
    }),
  },
  ModalOrganizationCommunityUserInvite: {
    button: 'Send Invitation',
    open: ({ organization }) => ({ onInvited: onCreated, organization }),
  },
  ModalOrganizationCommunityUserPlanAssign: {
    button: 'Assign',
    open: async ({ get, organization }) => ({
      membership: await get('/memberships/v1.2/5', 'membership'),
      organization,
    }),
  },
  ModalOrganizationCreate: { open: () => ({}) },
  ModalOrganizationCreditOptionCreate: { ...ofOrganization, button: 'Save' },
  ModalOrganizationCreditOptionPurchase: {
    as: 'leo',
    button: /^Get for/,
    // The option is read with the rights of the person in `as`, here leo, because `get` goes
    // through that person's walk.
    open: async ({ get, organization }) => ({
      creditOption: await get('/credit_options/v1.0/old-brewery-10', 'creditOption'),
      organization,
      owner: { membershipRefOwner: 2 },
    }),
  },
  ModalOrganizationDeskBookingCreate: {
    button: /^Book( for|$)/,
    // The modal gets only ids, so the page below is opened first.
    open: () => ({ date: '2026-10-20', deskId: 'hall-table', organizationId }),
    page: `/suite/organizations/${organizationId}/desks`,
  },
  ModalOrganizationDeskCreate: ofOrganization,
  ModalOrganizationEventCreate: ofOrganization,
  ModalOrganizationEventHostsAdd: {
    button: 'Save',
    open: ({ organization }) => ({ eventId: 'breakfast', organization }),
  },
  ModalOrganizationEventJoin: {
    as: 'leo',
    button: /^Join for/,
    open: async ({ get, organization }) => ({
      event: await get('/events/v1.0/pricing-talk', 'event'),
      organization,
    }),
  },
  ModalOrganizationGuideCreate: ofOrganizationId,
  ModalOrganizationPlanCreate: { ...ofOrganization, button: 'Save' },
  ModalOrganizationRoomBookingCreate: {
    as: 'leo',
    button: /^Book for/,
    // Counted from now, the booking lies a day ahead whenever the test runs.
    open: () => ({
      bookingInitialDurationMsec: convertFromHoursToMsec(1),
      date: Date.now() + convertFromDaysToMsec(1),
      organizationId,
      roomId: 'linden-room',
    }),
    page: `/suite/organizations/${organizationId}/rooms/linden-room/details`,
  },
  ModalOrganizationRoomCreate: ofOrganization,
  ModalOrganizationServiceApply: {
    button: /^Get for/,
    open: async ({ get }) => ({
      organizationId,
      service: await get('/services/v1.0/coffee-pass', 'service'),
      serviceOptionId: 'coffee-10',
    }),
  },
  ModalOrganizationServiceCategoryCreate: ofCategory,
  ModalOrganizationServiceCreate: ofOrganizationId,
  ModalOrganizationStreamActivityCreate: { ...ofOrganizationId, button: 'Post' },
  ModalOrganizationSupportTicketCreate: { ...ofOrganizationId, button: 'Submit' },
  ModalOrganizationUserRequestToJoin: { as: 'sam', button: 'Request', open: () => ({}) },
  ModalOrganizationVisitCreate: { ...ofOrganization, button: 'Register' },
  ModalProductSettingsIntegrationTwilioConnect: {
    button: 'Connect',
    open: () => ({ networkId: networkRef, onDone: onCreated }),
  },
  ModalSettingsIntegrationEzeepConnect: ofAccount,
  ModalSettingsIntegrationFlowConnect: ofAccount,
  ModalSettingsIntegrationIronWifiConnect: ofAccount,
  ModalSettingsIntegrationKakaoPayConnect: ofAccount,
  ModalSettingsIntegrationKisiConnect: ofAccount,
  ModalSettingsIntegrationPayBoxConnect: ofAccount,
  ModalSettingsIntegrationProxyConnect: ofAccount,
  ModalSettingsIntegrationWayForPayConnect: ofAccount,
};

/** Each by itself, however deep it lies. */
const getValues = (sent: unknown): string[] =>
  sent && typeof sent === 'object' ? Object.values(sent).flatMap(getValues) : [String(sent)];

test.each(Object.keys(creators) as CreatorName[])('%s sends all that is entered', async (name) => {
  // The annotation turns the union of all entries into one type, so that `open` can be called
  // without knowing which modal it belongs to.
  const { as = 'nora', button = 'Create', open, page = '/suite' }: Creator<object> = creators[name];
  const walk = await startWalk(as);
  await walk.open(page);
  // The service wraps a record in an object under its name: for `benefit` this returns the
  // `benefit` field of the answer.
  const get: Place['get'] = async (path, record) => (await (await walk.fetchFromService(path)).json())[record] as never;
  const organization = await get(`/organizations/v1.0/${organizationId}`, 'organization');
  const props = { ...(await open({ get, organization })) };
  // A page was opened just before, and the guard mustn't take the modal for a second opening by
  // the same tap.
  resetOpenGuard();
  await act(async () => showModal({ name, openers: [], props }));
  await walk.rest();

  // The body of the latest request that wasn't a read. An id of 8 hex digits, a hyphen and 27 more
  // characters is cut to "ID", as new ids would make two sendings of the same form differ.
  let sent: string | undefined;
  // Replaced only now, so that the page, the records and the modal have loaded in the ordinary
  // way. As nothing but reads gets through, the service's data stays as it was from one sending to
  // the next.
  globalThis.fetch = (async (url: string, init?: RequestInit) => {
    if (isReading(init)) return walk.fetchFromService(url, init);
    // The form makes up some ids.
    sent = String(init?.body).replace(/[\da-f]{8}-[\da-f-]{27}/g, 'ID');
    return Response.json({ error: { type: 'REFUSED' } }, { status: 400 });
  }) as typeof fetch;
  /** The form stays open, as the service refuses it. */
  const send = async () => {
    // Cleared first, so that a tap that sends nothing gives undefined and not the body of the
    // sending before.
    sent = undefined;
    await tap(button);
    await walk.rest();
    return sent;
  };
  await changeForm(walk.rest);
  const first = (await send()) ?? '';
  // The body may hold more than the form shows, but no text may be lacking. Values are compared as
  // strings wherever they lie: `{ a: { b: 10 }, c: [true] }` counts as "10" and "true".
  expect(getValues(JSON.parse(first))).toEqual(expect.arrayContaining(readForm().texts));
  // A refusal mustn't change the form. This also makes the comparisons below sound: when bodies
  // differ, it's because of a choice and not because of the repeated sending.
  expect(await send()).toBe(first);

  // Whatever is chosen in another way is sent in another way, unless the form lacks something then.
  const forms = new Map([[first, readForm()]]);
  await changeChoices(walk.rest, async () => {
    const next = await send();
    if (!next) return;
    const form = readForm();
    // A body that is new is compared with its own form and passes. If choices A and B both send
    // body X, the map already holds A's form when B is sent, the two forms differ and the test
    // fails.
    expect(forms.get(next) ?? form).toEqual(form);
    forms.set(next, form);
  });
});
