/*
 * Drives the forms that assign, change and end a member's plan, through the labels and buttons
 * that a user would meet. `openForms` renders the plans page and loads the member, then `open`
 * shows a form with the membership as the store has it at that moment. Some tests go around the
 * app, by sending to the service directly or by replacing `globalThis.fetch`, so that something
 * happens between opening a form and saving it. The outcome is mainly read from the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { showModal } from '@/navigation/stacks';
import type { ModalName } from '@/navigation/table';
import { getMembershipById, getOrganizationById } from '@/suite/organizations/selectors';
import type { Membership, Organization } from '@/suite/organizations/types';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createSend } from '../../../../service/fetch';
import { fetchMembershipGet } from '../requests';

const organizationId = 'old-brewery';
// In Berlin it is the 31st already.
const now = new Date('2026-10-30T23:30:00Z');

/**
 * A function, not an element, so that each event goes to the field as it is rendered then.
 */
const price = () => screen.findByLabelText('Price, €');
/**
 * A row's accessible name also holds its present choice, as in "Kisi Group, -", so rows are
 * matched by how they begin.
 */
const pick = async (field: RegExp, choice: string) => {
  await tap(field);
  await tap(choice, 'radio');
};

/**
 * `Date.now` is pinned to the same moment that the screen is rendered with; the end dates expected
 * below depend on it.
 */
async function openForms(membershipId: number) {
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
  const view = await renderScreen('PageOrganizationCommunityPlansMain', { organizationId }, { as: 'nora', now });
  await act(() => view.store.dispatch(fetchMembershipGet({ membershipId })));
  const getMembership = () => getMembershipById(view.store.getState(), membershipId);
  // `settings` reach the modal's props alone and leave the organization in the store as it is. The
  // membership is read on each call, so a second form in the same test starts from what the first
  // one saved.
  const open = async (name: ModalName, settings: Partial<Organization> = {}) => {
    const organization = { ...getOrganizationById(view.store.getState(), organizationId), ...settings };
    await act(async () => showModal({ name, openers: [], props: { membership: getMembership(), organization } }));
  };
  return { ...view, getMembership, open };
}

test('a plan is assigned with an add-on, changed and ended', async () => {
  const { getMembership, open } = await openForms(5);
  await open('ModalOrganizationCommunityUserPlanAssign');
  // This text is no price. The template picked next brings its own terms, and the total of €105.00
  // below shows that nothing of the text is left.
  fireEvent.changeText(await price(), 'free');
  fireEvent(await price(), 'blur');
  await pick(/^Plan/, 'Flex 10');
  await pick(/^Repeat/, '3 months');
  // The plan starts on October 31 in Berlin. Three months in all would end in January, so February
  // 27 shows that the three repeats follow a first month.
  expect(await screen.findByText('Until Feb 27, 2027')).toBeTruthy();

  await tap('Create Add-on');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Locker');
  await tap('Done');
  expect(await screen.findByText('The total price is €105.00')).toBeTruthy();
  await tap('Assign');
  await waitFor(() => expect(getMembership()).toMatchObject({ planTitle: 'Flex 10', planWithAddonsPrice: 105 }));

  await open('ModalOrganizationCommunityUserPlanEdit');
  await tap(/^Locker/);
  await tap('Delete');
  expect(await screen.findByText('Changes will apply on the next renewal date.')).toBeTruthy();
  await pick(/^Plan/, 'Night Owl');
  await tap('Save');
  await waitFor(() => expect(getMembership()).toMatchObject({ planTitle: 'Night Owl', planWithAddonsPrice: 120 }));

  await open('ModalOrganizationCommunityUserPlanEdit');
  await tap('Deactivate');
  expect((await answerAlert('OK')).title).toBe('Deactivate Plan');
  // Once a plan has ended its period is null, which serves here as the sign that there is none.
  await waitFor(() => expect(getMembership()?.planPeriod).toBeNull());
});

test('a plan that somebody else has assigned meanwhile isn’t replaced', async () => {
  const { getMembership, open, service } = await openForms(5);
  await open('ModalOrganizationCommunityUserPlanAssign');
  await pick(/^Plan/, 'Day Pass');
  // Sends straight to the service, so neither the store nor the open form hears of Workshop. Only
  // the fresh read before assigning can find it.
  const nora = createSend(service, 'nora');
  const plan = { planPeriod: 'MONTH', planPrice: 240, planRepeat: 'PLAN_REPEAT_FOREVER', planTitle: 'Workshop' };
  await nora('POST', '/memberships/v1.2/5/plan/assign', { ...plan, planDateStart: now.toISOString() });
  await tap('Assign');
  await waitFor(async () => expect((await answerAlert('OK')).text).toBe('Workshop has been assigned in the meantime.'));
  // Workshop is in the store because of that read; Day Pass was never sent.
  expect(getMembership()).toMatchObject(plan);
});

test('a plan that took the place of the one in the form is neither ended nor repriced', async () => {
  const { getMembership, open, service } = await openForms(6);
  await open('ModalOrganizationCommunityUserPlanEdit');
  const nora = createSend(service, 'nora');
  const plan = { planPeriod: 'MONTH', planPrice: 240, planRepeat: 'PLAN_REPEAT_FOREVER', planTitle: 'Workshop' };
  // Ending and assigning again leaves the member with a plan whose template or start differs from
  // the one in the form, and `usePlanCheck` needs both to agree.
  await nora('DELETE', '/memberships/v1.2/6/plan');
  await nora('POST', '/memberships/v1.2/6/plan/assign', { ...plan, planDateStart: now.toISOString() });
  fireEvent.changeText(await price(), '85');
  await tap('Save');
  await waitFor(async () => expect((await answerAlert('OK')).title).toBe('Plan Has Changed'));
  // The refused save leaves the form open with the owner it was given at first, so ending is
  // checked against the former plan too and is refused as well.
  await tap('Deactivate');
  expect((await answerAlert('OK')).title).toBe('Deactivate Plan');
  await waitFor(async () => expect((await answerAlert('OK')).title).toBe('Plan Has Changed'));
  expect(getMembership()).toMatchObject(plan);
});

test('a change whose answer got lost can be followed by another, and taken back', async () => {
  const { fetchFromService, getMembership, open } = await openForms(2);
  await open('ModalOrganizationCommunityUserPlanEdit');
  const choose = async (title: string) => {
    await pick(/^Plan/, title);
    await tap('Save');
  };
  // The service handles the request before the error is thrown, so a PUT takes effect although the
  // form is told that it failed. Reads still get their answers.
  globalThis.fetch = (async (url: string, init?: RequestInit) => {
    const answer = await fetchFromService(url, init);
    if (init?.method === 'PUT') throw new TypeError('offline');
    return answer;
  }) as typeof fetch;
  // On the second round the service already has Night Owl, which isn't the template that the form
  // was opened with. It passes as the form's own because the first try noted it in `ownRefs`.
  for (const title of ['Night Owl', 'Fixed Desk']) {
    await choose(title);
    await waitFor(async () => expect((await answerAlert('OK')).text).toBe('No internet connection.'));
  }
  globalThis.fetch = fetchFromService as typeof fetch;
  await choose('Flex 10');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());
  expect(getMembership()?.planTitle).toBe('Flex 10');
});

test('a plan made for one member has a name, a period, doors and bills of its own', async () => {
  const { getMembership, open } = await openForms(5);
  // `chargeCardEnabled` is where a new plan gets its `billAutoFinalize` from, so that is expected
  // to be true below without a tap.
  await open('ModalOrganizationCommunityUserPlanAssign', {
    chargeCardEnabled: true,
    kisiConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_CONNECTED',
  });
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Summer');
  await pick(/^Period/, 'Week');
  await pick(/^Repeat/, 'Never');
  await pick(/^Rooms/, '15%');
  await pick(/^Kisi Group/, 'Front Door');
  await tap('Room Booking', 'checkbox');
  await tap('Assign');
  // A week that never repeats runs from October 31 to November 6 in Berlin, and its last minute,
  // 23:59, is 22:59 in UTC.
  await waitFor(() =>
    expect(getMembership()).toMatchObject({
      billAutoFinalize: true,
      billRoomBookingEnabled: true,
      kisiGroupRef: 11,
      planDateEnd: '2026-11-06T22:59:00.000Z',
      planDiscountRoomBooking: 15,
      planRef: null,
      planTitle: 'Summer',
    }),
  );
});

test('a plan opens its template’s doors also while Kisi doesn’t list them', async () => {
  const { getMembership, open, service } = await openForms(5);
  // Group 99 isn't among those that Kisi lists here. Choosing the template makes it the `own` one
  // of the form, which keeps it from being dropped.
  await createSend(service, 'nora')('PUT', '/plans/v1.0/old-brewery-night-owl', { plan: { kisiGroupRef: 99 } });
  await open('ModalOrganizationCommunityUserPlanAssign', {
    kisiConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_CONNECTED',
  });
  await pick(/^Plan/, 'Night Owl');
  expect(await screen.findByRole('button', { name: 'Kisi Group, -' })).toBeTruthy();
  await tap('Assign');
  await waitFor(() => expect(getMembership()?.kisiGroupRef).toBe(99));
});

test('doors that don’t exist any more count as not chosen', async () => {
  const { getMembership, open, store } = await openForms(2);
  const payload = { membership: { ...(getMembership() as Membership), kisiGroupRef: 99 } };
  // Puts the unknown group into the store by a bare action, without a request. As the template
  // stays the same in the form, `own` is undefined and nothing vouches for 99.
  await act(async () =>
    store.dispatch({ type: 'FETCH_MEMBERSHIP_UPDATE_SUCCESS', meta: { membershipId: 2 }, payload }),
  );
  await open('ModalOrganizationCommunityUserPlanEdit', {
    kisiConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_CONNECTED',
  });
  expect(await screen.findByRole('button', { name: /^Kisi Group, Not Selected/ })).toBeTruthy();
  await tap('Save');
  await waitFor(() => expect(getMembership()?.kisiGroupRef).toBeNull());
});

test('a plan that is ending can’t be saved again', async () => {
  const { fetchFromService, open } = await openForms(2);
  await open('ModalOrganizationCommunityUserPlanEdit');
  expect(await screen.findByRole('button', { name: 'Save' })).toBeEnabled();
  // Replaced at once, since a promise runs its executor synchronously; the empty function only
  // satisfies the type.
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  globalThis.fetch = (async (url: string, init?: RequestInit) => {
    // Holds back the DELETE alone, so the read that checks the plan beforehand still gets through.
    if (init?.method === 'DELETE') await isAnswered;
    return fetchFromService(url, init);
  }) as typeof fetch;
  await tap('Deactivate');
  // The second button of the alert is the one that confirms. Its result is dropped, so the test
  // can look at the form while the request is still waiting.
  const [, yes] = jest.mocked(Alert.alert).mock.lastCall?.[2] ?? [];
  act(() => void yes?.onPress?.());
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled());
  answer();
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());
});
