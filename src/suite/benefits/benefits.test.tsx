/*
 * Runs the benefit screens against a test service, going through the interface as a member (leo)
 * or an administrator (nora). After the taps, results are checked on the screen, in the store or
 * by asking the service again. The tests rely on records the service starts with, such as the
 * benefits `climbing` and `yoga` and the category `tools`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showModal } from '@/navigation/stacks';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';

// Covers the round trip of an application: the comment typed in the modal must reach the service,
// and the page below must learn that its benefit is used up.
test('a member applies for what is there once for everybody, and what they wrote is kept', async () => {
  const page = { benefitId: 'climbing', organizationId };
  const { fetchFromService } = await renderScreen('PageOrganizationBenefitDetails', page, { as: 'leo' });
  await tap('Apply');
  fireEvent.changeText(await screen.findByLabelText('Comment'), 'I have shoes.');
  await tap('Submit');
  expect(await screen.findByText(/The confirmation email is on its way\.$/)).toBeTruthy();
  // Closed by the bar, the page below knows it just as well.
  await tap('Close');
  // The modal was closed without another tap on the page, so the button has to be disabled by what
  // onApplied reported or by a new answer.
  expect(await screen.findByRole('button', { name: 'Apply' })).toBeDisabled();

  // Asks the service itself, which shows that the comment was stored and not just displayed.
  const answer = await fetchFromService(`/benefit_applications/v1.0?organizationRef=${organizationId}&userRef=leo`);
  const [benefitApplication] = (await answer.json()).benefitApplications;
  expect(benefitApplication).toMatchObject({ comment: 'I have shoes.', userRef: 'leo' });
});

// With no connection after applying, the page can't learn from the service that the benefit is
// used up, and has to remember it by itself.
test('who has just applied for what is there once can’t again, also when the connection is lost after that', async () => {
  const page = { benefitId: 'climbing', organizationId };
  const { fetchFromService } = await renderScreen('PageOrganizationBenefitDetails', page, { as: 'leo' });
  await tap('Apply');
  await screen.findByLabelText('Comment');
  let isOffline = false;
  // Lets requests through up to and including the one that ends in `/apply`. The flag is set
  // before that request is awaited, and from then on the first line throws, with the TypeError
  // that fetch gives for a network failure. Since it throws before the assignment, the flag can't
  // turn false again.
  globalThis.fetch = async (input, init) => {
    if (isOffline) throw new TypeError();
    isOffline = String(input).endsWith('/apply');
    return (await fetchFromService(String(input), init)) as Response;
  };
  await tap('Submit');
  await screen.findByText('Good job!');
  await tap('Close');
  expect(await screen.findByRole('button', { name: 'Apply' })).toBeDisabled();
});

/**
 * The press is wrapped in act because the item first has to be found in the opened menu, and the
 * updates it causes should be done before the test goes on.
 */
const chooseInMenu = async (label: string) => {
  await tap('More');
  await act(async () => fireEvent.press(await screen.findByText(label)));
};

test('an administrator makes a category, which opens to be filled', async () => {
  await renderScreen('PageOrganizationBenefitsMain', { organizationId }, { as: 'nora' });
  await chooseInMenu('Create Category');
  // Without a name the category can't be created yet.
  expect(await screen.findByRole('button', { name: 'Create' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Name'), 'Reading');
  await tap('Create');
  // This invitation belongs to an empty category, so seeing it proves that the new one was opened.
  expect(await screen.findByText('Create a benefit for members to easily find and apply for it.')).toBeTruthy();
});

// The form is opened from a category's page and nobody picks a category, so `tools` has to come
// from there.
test('a benefit made on the page of a category stands in it, and opens', async () => {
  const page = { benefitCategoryId: 'tools', organizationId };
  const { store } = await renderScreen('PageOrganizationBenefitCategoryMain', page, { as: 'nora' });
  await tap('Create Benefit');
  fireEvent.changeText(await screen.findByLabelText('Title'), 'Book Club');
  await tap('Create');
  expect(await screen.findByRole('heading', { name: 'Book Club' })).toBeTruthy();
  // The visibility was not chosen either: `public` is what a new benefit starts with.
  expect(store.getState().benefitsReducers.benefits).toContainEqual(
    expect.objectContaining({ benefitCategoryRef: 'tools', title: 'Book Club', visibilityType: 'public' }),
  );
});

// Hiding a field must not lose the mistake in it. Two ways of hiding are tried: the switch, and
// another application type.
test('an address with a mistake says so again as soon as it is back', async () => {
  const page = { benefitCategoryId: 'tools', organizationId };
  await renderScreen('PageOrganizationBenefitCategoryMain', page, { as: 'nora' });
  await tap('Create Benefit');
  await tap('Confirmation Email', 'switch');
  fireEvent.changeText(await screen.findByLabelText('Provider email'), 'nobody');
  // The switch is already on after the first tap, so two more turn it off and on again. The names
  // in the list just say which state each tap leads to.
  for (const _ of ['off', 'on']) await tap('Confirmation Email', 'switch');
  expect(screen.getByHintText('Type a Provider email.')).toBeOnTheScreen();
  // Link takes the in-app application away, and Free, the label of APPLICATION_TYPE_BY_EMAIL,
  // brings it back.
  for (const type of ['Link', 'Free']) {
    await tap(/^Application Type/);
    await tap(type, 'radio');
  }
  expect(screen.getByHintText('Type a Provider email.')).toBeOnTheScreen();
});

// The record has no benefitCategoryRef, which is how a benefit looks once its category is gone.
test('a benefit whose category is gone says so, and gets the one that is chosen', async () => {
  const benefit = {
    applicationType: 'APPLICATION_TYPE_BY_EMAIL',
    id: 'yoga',
    networkRef: 'fernhill',
    title: 'Yoga',
  } as const;
  const { fetchFromService } = await renderScreen('PageOrganizationBenefitsMain', { organizationId }, { as: 'nora' });
  await act(async () =>
    showModal({ name: 'ModalOrganizationBenefitEdit', openers: [], props: { benefit, organizationId } }),
  );
  // The form must not quietly fall back to the first category, as it does for a new benefit.
  // Saving waits for a choice.
  expect(await screen.findByRole('button', { name: 'Category, Not Selected' })).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await tap('Category, Not Selected');
  await tap('For Your Work', 'radio');
  await tap('Save');
  // The record given to the form is called `Yoga`, but the service has `Morning Yoga`. As the
  // title was not touched, saving must leave the service's own title alone and change just the
  // category.
  await waitFor(async () => {
    const answer = await (await fetchFromService('/benefits/v1.0/yoga')).json();
    expect(answer.benefit).toMatchObject({ benefitCategoryRef: 'tools', title: 'Morning Yoga' });
  });
});

// Two people edit different fields at once, and neither change may be lost.
test('an administrator changes a benefit, which somebody else is changing too, and deletes it', async () => {
  const page = { benefitId: 'yoga', organizationId };
  const { fetchFromService, store } = await renderScreen('PageOrganizationBenefitDetails', page, { as: 'nora' });
  await chooseInMenu('Edit');
  fireEvent.changeText(await screen.findByLabelText('Title'), 'Evening Yoga');
  // Still has the old title, since the form has not been saved.
  const benefit = store.getState().benefitsReducers.benefits.find(({ id }) => id === 'yoga');
  // Stands for the other person: the whole benefit is sent with a new description while the form
  // is open and knows nothing of it.
  await fetchFromService('/benefits/v1.0/yoga', {
    body: JSON.stringify({ benefit: { ...benefit, description: 'At half past seven in the evening.' } }),
    headers: { 'content-type': 'application/json' },
    method: 'PUT',
  });
  await tap('Save');
  expect(await screen.findByRole('heading', { name: 'Evening Yoga' })).toBeTruthy();
  // The form was filled before this description existed. Seeing it next to the new title shows
  // that saving did not put the old one back.
  expect(await screen.findByText('At half past seven in the evening.')).toBeTruthy();
  await chooseInMenu('Delete');
  expect((await answerAlert('OK')).title).toBe('Delete Benefit');
  // The store is checked after the title has left the screen, because the deletion is still
  // running when the alert is answered.
  await waitFor(() => expect(screen.queryByText('Evening Yoga')).toBeNull());
  expect(store.getState().benefitsReducers.benefits).not.toContainEqual(expect.objectContaining({ id: 'yoga' }));
});
