/*
 * Buys things through the service's routes and checks what is offered, what is charged, and what
 * becomes of payments that are late, cancelled or refused. `open` sets up one service with two
 * senders: nora, who may change settings, and amir, who buys. What one of them changes counts in
 * the next request of the other. With a gateway, an order only returns a payment request, and a
 * second call to the window's route reports it as paid.
 */
import type { Organization } from '@/suite/organizations/types';
import { createSend } from '../fetch';
import { createService } from '../index';
import { hourMsec } from '../time';

const organizationRef = 'old-brewery';
/**
 * Today at 14:00 UTC plus 72 hours, so between 62 and 86 hours ahead, at whatever time of day the
 * tests run.
 */
const inThreeDays = new Date().setUTCHours(14, 0, 0, 0) + 72 * hourMsec;

/** Amir has no company: what his own plan says counts alone. */
const amirsPlan = '/memberships/v1.3/3/plan';

function open() {
  const service = createService();
  const [amir, nora] = [createSend(service, 'amir'), createSend(service, 'nora')];
  // Reads the whole record and sends it back with the changes on top, so that the other fields
  // keep their values.
  const change = async (changes: Partial<Organization>) => {
    const { organization } = await nora('GET', `/organizations/v1.0/${organizationRef}`);
    await nora('POST', `/organizations/v1.3/${organizationRef}`, { organization: { ...organization, ...changes } });
  };
  const changePlan = async (changes: object) => {
    const { membership } = await nora('GET', '/memberships/v1.2/3');
    await nora('PUT', amirsPlan, { membership: { ...membership, ...changes } });
  };
  const getOptions = (query: string) => amir('GET', `/payments/v1.1/methods?${query}`);
  // `payment` is spread after `membershipId`, so a test can replace the payer. The booking's id
  // comes from room and start: another start gives another id.
  const bookRoom = (paymentType: string, { payment = {}, roomRef = 'linden-room', start = inThreeDays } = {}) =>
    amir('POST', '/room_bookings/v1.0', {
      membershipId: '3',
      ...payment,
      roomBooking: {
        attendees: [],
        dateEnd: start + hourMsec,
        dateStart: start,
        id: `${roomRef}-${start}`,
        paymentType,
        roomRef,
        userRefOwner: 'amir',
      },
    });
  return { amir, bookRoom, change, changePlan, getOptions, nora };
}

test.each([
  ['RoomBooking', '/rooms/v1.0/linden-room', 'roomRef=linden-room', 18, 13.5],
  ['DeskBooking', '/desks/v1.0/hall-table', 'deskRef=hall-table', 9, 6.75],
  ['Event', '/events/v1.0/pricing-talk', `eventRef=pricing-talk&organizationRef=${organizationRef}`, 15, 11.25],
  ['Service', '/services/v1.0/lunch-box', `serviceOptionRef=lunch&organizationRef=${organizationRef}`, 9.5, 7.13],
  ['Credits', `/credit_options/v1.0/${organizationRef}-10`, `creditOptionRef=${organizationRef}-10`, 18, 13.5],
])(
  'a plan’s discount for %s stands in the price that is shown, offered and charged',
  async (area, path, query, list, price) => {
    const { amir, changePlan, getOptions, nora } = open();
    const getShown = async (send: typeof amir) => {
      // The routes spell the field in different ways, so the pattern takes the first key with this
      // ending that has a number. Without a match the result is NaN, which equals no price.
      const [, shown] = JSON.stringify(await send('GET', path)).match(/rice[Dd]iscounted":([\d.]+)/) ?? [];
      return Number(shown);
    };
    // The computed key comes last: for desks and rooms its 25 overrides the 0 before it.
    await changePlan({ planDiscountDeskBooking: 0, planDiscountRoomBooking: 0, [`planDiscount${area}`]: 25 });
    expect(await getShown(amir)).toBe(price);
    expect((await getOptions(query)).price.money).toBe(price);
    await nora('DELETE', '/memberships/v1.2/3/plan');
    expect(await getShown(amir)).toBe(list);
  },
);

type Opened = ReturnType<typeof open>;

/**
 * Takes only the switches that a test wants to change, and leaves the rest of the account out.
 */
const changeStripe = ({ nora }: Opened, account: object) =>
  nora('POST', '/integrations/stripe/v1.0/account', { account, organizationId: organizationRef });

// The second column lists what is refused for a room afterwards. Desks end nothing, because the
// options for a room look at `roomBookingEnabled` alone.
test.each<[string, string[], (opened: Opened) => Promise<unknown>]>([
  ['Credits', ['CREDITS_PERSONAL'], ({ change }) => change({ creditsEnabled: false })],
  ['Billing', ['USER_BILL'], ({ change }) => change({ chargeCardEnabled: false })],
  ['“Pay with Bill” of the plan', ['USER_BILL'], ({ changePlan }) => changePlan({ billRoomBookingEnabled: false })],
  ['the gateway for rooms', ['STRIPE'], (opened) => changeStripe(opened, { roomBookingEnabled: false })],
  ['the gateway for desks', [], (opened) => changeStripe(opened, { deskBookingEnabled: false })],
  [
    'the gateway’s account',
    ['STRIPE'],
    ({ nora }) => nora('DELETE', `/integrations/stripe/v1.0/account?organizationRef=${organizationRef}`),
  ],
  ['rooms', ['CREDITS_PERSONAL', 'STRIPE', 'USER_BILL'], ({ change }) => change({ roomBookingEnabled: false })],
])('whoever switches off %s ends the ways to pay %j, also in forms that are open', async (_, ended, switchOff) => {
  const opened = open();
  await switchOff(opened);
  const types = ['CREDITS_PERSONAL', 'STRIPE', 'USER_BILL'];
  const refused: string[] = [];
  // Bookings last one hour and start two hours apart, so one that succeeds doesn't stand in the
  // way of the next. The order matters too: `refused` is compared with the expected list item by
  // item.
  for (const [index, type] of types.entries()) {
    const { error } = await opened.bookRoom(`PAYMENT_TYPE_${type}`, { start: inThreeDays + 2 * index * hourMsec });
    if (error) refused.push(type);
  }
  expect(refused).toEqual(ended);
});

test('where a location lets members hold one free booking, the second is refused', async () => {
  const { bookRoom, change } = open();
  // The second booking starts an hour after the first has ended, so its refusal comes from the
  // limit and not from an overlap. The same hour can be booked once the limit is gone.
  const bookFree = (hours: number) =>
    bookRoom('PAYMENT_TYPE_FREE', { roomRef: 'phone-booth', start: inThreeDays + hours * hourMsec });
  await change({ roomBookForFree: 'ORGANIZATION_ROOM_BOOK_FOR_FREE_ONE_ACTIVE' });
  expect(await bookFree(0)).toHaveProperty('roomBooking');
  expect((await bookFree(2)).error.type).toBe('EXCEPTION_ROOM_BOOK_FOR_FREE_LIMIT_EXCEEDED');
  await change({ roomBookForFree: 'ORGANIZATION_ROOM_BOOK_FOR_FREE_UNLIMITED' });
  expect(await bookFree(2)).toHaveProperty('roomBooking');
});

// Options are built from amir's own memberships and from cards that he may use, so neither choice
// matches one of them and `refuseUnoffered` throws.
test.each([
  ['with somebody else’s credits', { membershipId: '1', paymentType: 'PAYMENT_TYPE_CREDITS_PERSONAL' }],
  ['with somebody else’s card', { paymentMethodId: 'visa-of-nora', paymentType: 'PAYMENT_TYPE_STRIPE_CARD' }],
])('nobody orders %s', async (_, { paymentType, ...payment }) => {
  const { bookRoom } = open();
  expect((await bookRoom(paymentType, { payment })).error.type).toBe('EXCEPTION_PAYMENT_METHOD_NOT_VALID');
});

test('only administrators say what a booking costs', async () => {
  const { bookRoom } = open();
  // The price that amir sends is ignored without an error. He pays 18 less the 10 percent of his
  // plan, which is 16.2.
  const { roomBooking } = await bookRoom('PAYMENT_TYPE_USER_BILL', { payment: { priceMoney: 0 } });
  expect(roomBooking.billItem.amount).toBe(16.2);
});

test('a price that was agreed on holds until the booking is moved', async () => {
  const { amir, bookRoom, nora } = open();
  const { roomBooking } = await bookRoom('PAYMENT_TYPE_USER_BILL');
  // Only nora's requests carry a price. Those of amir leave it out, so the answer shows whether
  // the agreed 5 is kept or the price is worked out anew.
  const save = async (send: typeof amir, changes: object) => {
    const booking = { ...roomBooking, attendees: [], ...changes };
    const body = { roomBooking: booking, ...(send === nora && { priceMoney: 5 }) };
    return (await send('PUT', `/room_bookings/v1.0/${roomBooking.id}`, body)).roomBooking.billItem.amount;
  };
  expect(await save(nora, {})).toBe(5);
  expect(await save(amir, { title: 'Renamed' })).toBe(5);
  // A second hour changes the time, so the agreed price gives way to the usual one: 2 × 16.2 =
  // 32.4.
  expect(await save(amir, { dateEnd: inThreeDays + 2 * hourMsec })).toBe(32.4);
});

test('what is paid in the window carries the tax that comes on top, to the cent', async () => {
  const { amir, change, changePlan, nora } = open();
  await change({ taxIsInclusive: false });
  // Without a discount, the whole step from 7.5 to 8.93 is tax. The amount is in the history
  // before anybody pays in the window.
  await changePlan({ planDiscountCredits: 0 });
  const { creditOption } = await nora('POST', '/credit_options/v1.0', {
    creditOption: { amount: 5, organizationRef, price: 7.5 },
  });
  const transactionCredits = { creditOptionRef: creditOption.id, membershipRefOwner: 3, organizationRef };
  await amir('POST', '/transactions/v1.2/credits', { ...gateway, transactionCredits });
  const path = `/transactions/v1.2/money?organizationRef=${organizationRef}&userRef=amir`;
  expect((await amir('GET', path)).transactionsMoney[0]).toMatchObject({ amount: 8.93 });
});

test('members buy credits for their company in every way that they are offered', async () => {
  const leo = createSend(createService(), 'leo');
  const owner = { companyRef: 'kiln-studio' };
  const creditOptionRef = `${organizationRef}-10`;
  const path = `/payments/v1.1/methods?creditOptionRef=${creditOptionRef}&companyRef=${owner.companyRef}`;
  const { paymentMethods } = await leo('GET', path);
  // Saved cards come before gateways, in the order of `getOnlineOptions`. Since the purchase names
  // a company, cards without a `companyRef` are left out. This check also makes sure that the loop
  // below has something to buy with.
  expect(paymentMethods.map(({ type }: { type: string }) => type)).toEqual([
    'PAYMENT_TYPE_STRIPE_CARD',
    'PAYMENT_TYPE_STRIPE',
  ]);
  for (const { paymentMethodId, type: paymentType } of paymentMethods) {
    const transactionCredits = { ...owner, creditOptionRef, organizationRef };
    const bought = await leo('POST', '/transactions/v1.2/credits', {
      paymentMethodId,
      paymentType,
      transactionCredits,
    });
    expect(bought).not.toHaveProperty('error');
  }
});

test('members spend as large a part of their credits elsewhere as their own location lets them', async () => {
  const { amir, bookRoom, change, getOptions } = open();
  // The share is set at amir's own location, while the room belongs to another: 5 percent of his
  // 36 credits are 1.8. The option is still offered, so the booking fails for its balance and not
  // for its way to pay, and takes nothing from the 36.
  await change({ creditsBranchQuote: 5 });
  const [credits] = (await getOptions('roomRef=pier-room')).paymentMethods;
  expect(credits).toMatchObject({ balance: 1.8, balanceInBranch: 36, quotePercent: 5 });
  const refused = await bookRoom(credits.type, { roomRef: 'pier-room' });
  expect(refused.error.type).toBe('EXCEPTION_BOOKING_POINT_BALANCE_INVALID');
  expect((await amir('GET', '/memberships/v1.2/3')).membership.creditsBalance).toBe(36);
});

test.each([
  ['the credits that they have there', 'nora', organizationRef],
  ['those of another location where they have none there', 'ines', 'harbour-loft'],
])('whoever joins an event is offered %s', async (_, userRef, expected) => {
  const send = createSend(createService(), userRef);
  const query = `eventRef=pricing-talk&organizationRef=${organizationRef}`;
  const { paymentMethods } = await send('GET', `/payments/v1.1/methods?${query}`);
  // Cards, gateways and bills name no organization and drop out here. The set merges the personal
  // and the company's credits of one membership, which name the same location.
  const owners = paymentMethods.flatMap((option: { organizationRef?: string }) => option.organizationRef ?? []);
  expect(new Set(owners)).toEqual(new Set([expected]));
});

test('a booking that was deleted can’t be paid any more', async () => {
  const { amir, bookRoom } = open();
  const { paymentRequest, roomBooking } = await bookRoom(gateway.paymentType);
  await amir('DELETE', `/room_bookings/v1.0/${roomBooking.id}`);
  // Deleting the booking also finishes its open payment request, so a late success can't bring the
  // payment back.
  const late = await amir('POST', `/payments/v1.1/window/${paymentRequest.id}/success`);
  expect(late.error.type).toBe('EXCEPTION_PAYMENT_ALREADY_FINISHED');
});

/**
 * Tests further up use this as well. That works because their callbacks run only after the whole
 * module has been evaluated.
 */
const gateway = { paymentType: 'PAYMENT_TYPE_STRIPE' };

test.each<[string, string, (opened: Opened) => Promise<{ paymentRequest: { id: string } }>]>([
  ['a room', 'BOOKING_PAYMENT_CARD', ({ bookRoom }) => bookRoom(gateway.paymentType)],
  [
    'a desk',
    'TRANSACTION_MONEY_TYPE_DESK_BOOKING_CARD',
    async ({ amir, changePlan }) => {
      // With the discount at 0 the desk keeps its price. At a price of 0, `getPaymentOptions`
      // would offer only `PAYMENT_TYPE_FREE`, and the window couldn't be chosen.
      await changePlan({ planDiscountDeskBooking: 0 });
      const seats = [{ id: 'hall-table-1' }];
      const date = new Date(inThreeDays).toISOString().slice(0, 10);
      const deskBooking = { ...gateway, date, deskRef: 'hall-table', seats, userRefOwner: 'amir' };
      return amir('POST', '/desk_bookings/v1.0', { deskBooking });
    },
  ],
  [
    'a ticket',
    'TRANSACTION_MONEY_TYPE_EVENT_USER_CARD',
    async ({ amir }) => {
      // Amir's existing ticket goes first, so that he can join the event anew and pay for it.
      await amir('DELETE', '/event_users/v1.0/amir-at-pricing-talk');
      const eventUser = { ...gateway, eventRef: 'pricing-talk', role: 'EVENT_ROLE_TYPE_ATTENDEE' };
      return amir('POST', '/event_users/v1.0', { eventUser, organizationId: organizationRef });
    },
  ],
  [
    'an order',
    'TRANSACTION_MONEY_TYPE_SERVICE_APPLICATION_CARD',
    ({ amir }) =>
      amir('POST', '/service_applications/v1.0', {
        serviceApplication: {
          ...gateway,
          organizationRef,
          quantity: 1,
          serviceOptionRef: 'lunch',
          serviceRef: 'lunch-box',
        },
      }),
  ],
])(
  '%s that is paid in the window stands in the history, and is given free after 15 minutes without',
  async (_, type, buy) => {
    const opened = open();
    const getStatus = async () => {
      const { transactionsMoney } = await opened.amir(
        'GET',
        `/transactions/v1.2/money?organizationRef=${organizationRef}&userRef=amir`,
      );
      return transactionsMoney.find((money: { type: string }) => money.type === type)?.status;
    };
    // Taken before the purchase, so the time since the request is a little less than the clock
    // below suggests. 0.26 hours are 15.6 minutes, which leaves about half a minute beyond the 15.
    const start = Date.now();
    const { paymentRequest } = await buy(opened);
    expect(await getStatus()).toBe('PENDING');
    // No timer is moved forward: the next request reads the clock, finds the payment expired, and
    // the entry goes from PENDING to FAILED.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(start + 0.26 * hourMsec);
    expect(await getStatus()).toBe('FAILED');
    const late = await opened.amir('POST', `/payments/v1.1/window/${paymentRequest.id}/success`);
    expect(late.error.type).toBe('EXCEPTION_PAYMENT_ALREADY_FINISHED');
    // Otherwise `Date.now` would stay fixed at that moment for the tests that follow.
    clock.mockRestore();
  },
);

test.each([
  [true, 18],
  [false, undefined],
])('KakaoPay gives back what was paid for a cancelled room: %s', async (refundEnabled, money) => {
  const { amir, bookRoom, changePlan, nora } = open();
  // Without the plan's discount, what comes back is the full list price of 18.
  await changePlan({ planDiscountRoomBooking: 0 });
  const account = { cid: '1234567890', refundEnabled, roomBookingEnabled: true };
  const owner = { organizationId: organizationRef };
  await nora('POST', '/integrations/kakaopay/v1.0/login', { ...owner, account });
  const { paymentRequest, roomBooking } = await bookRoom('PAYMENT_TYPE_KAKAOPAY');
  // `returnMoney` only gives back what is APPROVED, and a gateway payment gets there through this
  // call. Without it, both rows would yield undefined.
  await amir('POST', `/payments/v1.1/window/${paymentRequest.id}/success`);
  const { refund } = await amir('DELETE', `/room_bookings/v1.0/${roomBooking.id}`);
  expect(refund.money).toBe(money);
});
