/*
 * Plays through the shop as the member `leo`: a screen is rendered, controls are tapped, and the
 * outcome is read from the screen or asked of the test service through `fetchFromService`. Network
 * trouble is staged by replacing `globalThis.fetch`. A replacement that throws before it forwards
 * a request stands for one that never arrived; one that throws afterwards stands for a lost
 * answer. The tests' own calls to `fetchFromService` bypass the replacement, so they work while
 * the app is offline.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pushPageAtOnce } from '@/navigation/stacks';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';

test('a member buys two of an option with credits, and reads in their orders what that has cost', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationServiceDetails',
    { organizationId, serviceId: 'coffee-pass' },
    { as: 'leo' },
  );
  await tap(/^10 cups/, 'radio');
  await tap('Buy');
  await tap(/^Personal Credits/, 'radio');
  // The quantity goes from 1 to 2. One costs €24.00 or 8 credits, hence €48.00 or ✦ 16.
  await tap('Quantity +');
  expect(screen.getByText('The price is €48.00 or ✦ 16.')).toBeTruthy();
  await tap('Quantity +');
  await tap('Quantity +');
  // Two more make four, and 4 × 8 = 32 credits. The button still names that price but can't be
  // pressed, so the quantity has to go back to two before the order is placed.
  expect(screen.getByRole('button', { name: 'Get for ✦ 32' })).toBeDisabled();
  await tap('Quantity -');
  await tap('Quantity -');
  fireEvent.changeText(screen.getByLabelText('Comment'), 'One is for Mei.');
  await tap('Get for ✦ 16');
  expect(await screen.findByText('The order is successful. The confirmation email is on its way.')).toBeTruthy();

  const query = `organizationRef=${organizationId}&userRef=leo`;
  // The service is asked rather than the store, which proves that the order has arrived there. The
  // array must match in length too, so a second order would fail the test. Credits that were spent
  // are a negative amount: 2 × 8 gives -16.
  const { serviceApplications } = await (await fetchFromService(`/service_applications/v1.0?${query}`)).json();
  expect(serviceApplications).toEqual([
    expect.objectContaining({
      comment: 'One is for Mei.',
      quantity: 2,
      serviceOptionRef: 'coffee-10',
      transaction: { amount: -16 },
    }),
  ]);
});

test('a discount that arrives while the checkout is open is in its price', async () => {
  const page = { organizationId, serviceId: 'coffee-pass' };
  const { store } = await renderScreen('PageOrganizationServiceDetails', page, { as: 'leo' });
  await tap('Buy');
  await tap('Money', 'radio');
  expect(screen.getByRole('button', { name: 'Get for €24.00' })).toBeTruthy();
  expect(screen.getByText(/^The payment method will be saved/)).toBeTruthy();
  // The products come from the store itself, so the dispatched copy differs from what the checkout
  // already shows in nothing but the discounted price.
  const { services } = store.getState().servicesReducers;
  const payload = {
    serviceCategories: [],
    services: services.map((service) => ({
      ...service,
      options: service.options.map((option) => ({ ...option, moneyPriceDiscounted: 20 })),
    })),
  };
  // `act` lets the screen render again before the next expectation. The checkout isn't reopened in
  // between, so €20.00 can appear only if the price is derived from the store and not kept from
  // the moment of opening.
  act(() => {
    store.dispatch({ type: 'FETCH_SERVICES_IN_CATEGORY_GET_SUCCESS', meta: { serviceCategoryRef: 'food' }, payload });
  });
  expect(screen.getByRole('button', { name: 'Get for €20.00' })).toBeTruthy();
});

test('an order whose answer got lost isn’t placed twice', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationServiceDetails',
    { organizationId, serviceId: 'coffee-pass' },
    { as: 'leo' },
  );
  await tap('Buy');
  // The price shows that the checkout is ready. Only then is `fetch` replaced, so that opening it
  // isn't disturbed.
  await screen.findByText(/^The price is/);
  globalThis.fetch = async (input, init) => {
    // The order is forwarded first and the error thrown afterwards: the service has the order
    // while the app sees a failed request. `fetch` itself rejects with a TypeError when the
    // network fails.
    const answer = await fetchFromService(String(input), init);
    if (init?.method === 'POST' && String(input).includes('/service_applications/')) throw new TypeError();
    return answer as Response;
  };
  // Sending the order again would fail in the same way, as each POST of an order throws here.
  // Success can therefore only come from another request that finds the order.
  await tap(/^Get for/);
  expect(await screen.findByText('Good job!')).toBeTruthy();
});

describe('an earlier order doesn’t pass for a new one', () => {
  const path = '/service_applications/v1.0';

  /** The checkout of somebody who has ordered twice before. */
  async function openCheckout() {
    // Two equal orders are placed directly with the service before the checkout opens. A check
    // that merely looks for an order of this product would find one of them and take it for the
    // new one.
    const page = { organizationId, serviceId: 'coffee-pass' };
    const { fetchFromService } = await renderScreen('PageOrganizationServiceDetails', page, { as: 'leo' });
    const serviceApplication = { organizationRef: organizationId, paymentType: 'PAYMENT_TYPE_FREE', quantity: 1 };
    const order = {
      body: JSON.stringify({ serviceApplication: { ...serviceApplication, serviceRef: 'coffee-pass' } }),
      headers: { 'content-type': 'application/json' },
      method: 'POST',
    };
    await fetchFromService(path, order);
    await fetchFromService(path, order);
    await tap('Buy');
    await screen.findByText(/^The price is/);
    // Fetches the orders past the replaced `fetch`, so that a test can count them at any time.
    const fetchOrders = async () => {
      const answer = await fetchFromService(`${path}?organizationRef=${organizationId}&userRef=leo`);
      return (await answer.json()).serviceApplications;
    };
    return { fetchFromService, fetchOrders };
  }

  test('that never reached the service', async () => {
    const { fetchFromService, fetchOrders } = await openCheckout();
    let isOffline = true;
    globalThis.fetch = async (input, init) => {
      // Throwing before anything is forwarded keeps the order from reaching the service.
      if (isOffline) throw new TypeError();
      return (await fetchFromService(String(input), init)) as Response;
    };
    await tap(/^Get for/);
    // The alert takes a while to appear, so answering it is repeated until it succeeds.
    await waitFor(async () => expect((await answerAlert('OK')).text).toBe('No internet connection.'));
    isOffline = false;
    await tap(/^Get for/);
    expect(await screen.findByText('Good job!')).toBeTruthy();
    // Two earlier orders and the one from the second tap make three. Two would mean that an
    // earlier order had passed for the new one.
    expect(await fetchOrders()).toHaveLength(3);
  });

  test('when one that nobody paid was deleted meanwhile', async () => {
    const { fetchFromService, fetchOrders } = await openCheckout();
    let isDeleted = false;
    globalThis.fetch = async (input, init) => {
      if (!String(input).includes(path)) return (await fetchFromService(String(input), init)) as Response;
      // Lists of orders are answered here: both orders before the attempt, and one without the
      // first after it. The list thus changes although nothing was added, so a mere difference
      // between the two mustn't count as success.
      if (init?.method !== 'POST') {
        const orders = await fetchOrders();
        return Response.json({ serviceApplications: isDeleted ? orders.slice(1) : orders });
      }
      // The POST isn't forwarded, so no new order exists. The flag is set at this moment to make
      // the deletion fall between the app's attempt and any later look at the orders.
      isDeleted = true;
      throw new TypeError();
    };
    await tap(/^Get for/);
    await waitFor(async () => expect((await answerAlert('OK')).text).toBe('No internet connection.'));
    // `queryByText` gives null where `getByText` would throw, which is what an expected absence
    // needs.
    expect(screen.queryByText('Good job!')).toBeNull();
  });
});

test('an order that was paid by card isn’t paid again in the payment window', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationServiceDetails',
    { organizationId, serviceId: 'coffee-pass' },
    { as: 'leo' },
  );
  await tap('Buy');
  await tap(/4444/, 'radio');
  const orders: string[] = [];
  let isOffline = false;
  // The first order reaches the service and is noted in `orders`, then its answer is lost and
  // everything after it fails too. The app can't look up what became of the order and has to
  // report the missing connection.
  globalThis.fetch = async (input, init) => {
    if (isOffline) throw new TypeError();
    const answer = await fetchFromService(String(input), init);
    if (init?.method !== 'POST' || !String(input).includes('/service_applications/')) return answer as Response;
    orders.push(String(init.body));
    isOffline = true;
    throw new TypeError();
  };
  await tap(/^Get for/);
  await waitFor(async () => expect((await answerAlert('OK')).text).toBe('No internet connection.'));
  isOffline = false;
  // Another way to pay is chosen before the second attempt. It must end in success without a
  // second POST, which would make `orders` two long.
  await tap('Money', 'radio');
  await tap(/^Get for/);
  expect(await screen.findByText('Good job!')).toBeTruthy();
  expect(orders).toHaveLength(1);
});

test('an order that nobody has paid yet is told from those that are paid', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationInformationMain', { organizationId }, { as: 'leo' });
  // Both orders are for one piece of the same option and differ in the payment type alone. The one
  // by Stripe is created without any payment following, so it is listed as pending; the one by
  // credits shows its price of 8.
  for (const paymentType of ['PAYMENT_TYPE_STRIPE', 'PAYMENT_TYPE_CREDITS_PERSONAL']) {
    const order = {
      organizationRef: organizationId,
      quantity: 1,
      serviceOptionRef: 'coffee-10',
      serviceRef: 'coffee-pass',
    };
    await fetchFromService('/service_applications/v1.0', {
      body: JSON.stringify({ serviceApplication: { ...order, paymentType } }),
      headers: { 'content-type': 'application/json' },
      method: 'POST',
    });
  }
  // The page is opened after the orders have been placed.
  await act(() =>
    pushPageAtOnce({ name: 'PageOrganizationMembershipUserServiceApplications', props: { organizationId } }),
  );
  expect(await screen.findByRole('button', { name: /^Coffee Pass.*Pending$/ })).toBeTruthy();
  expect(screen.getByRole('button', { name: /^Coffee Pass.*✦ 8$/ })).toBeTruthy();
});

test('a category that couldn’t be loaded is asked for again before it counts as missing', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationInformationMain', { organizationId }, { as: 'leo' });
  let isOffline = true;
  globalThis.fetch = async (input, init) => {
    if (isOffline) throw new TypeError();
    return (await fetchFromService(String(input), init)) as Response;
  };
  const link = { organizationId, serviceCategoryId: 'food' };
  // The page is opened straight from a link's props while each request fails, so the category
  // can't be fetched. The error with its retry must appear, and the products once the connection
  // is back.
  await act(() => pushPageAtOnce({ name: 'PageOrganizationServiceCategoryMain', props: link }));
  expect(await screen.findByText("Couldn't show products. Check the internet and try again.")).toBeTruthy();
  isOffline = false;
  await tap('Retry');
  expect(await screen.findByRole('button', { name: /^Daily Soup/ })).toBeTruthy();
});
