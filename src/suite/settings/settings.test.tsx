/*
 * Runs the organization settings pages against a test service and compares what they show with
 * what the service has saved. A test renders a page as an administrator or a member, works its
 * fields, and then reads the organization back through `fetchFromService`. That function stays
 * usable while `globalThis.fetch` is replaced, which is how a lost connection is played. Saves run
 * in the background, so the saved values are polled with `waitFor`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pushPage } from '@/navigation/stacks';
import { answerAlert } from '@/test/answerAlert';
import { changeOrganizationElsewhere, getSavedOrganization } from '@/test/organizationElsewhere';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';

test('what another administrator has changed meanwhile stays, and shows', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationSettingsRooms', { organizationId }, { as: 'nora' });
  await screen.findByRole('button', { name: 'Book Ahead, 3 months' });
  // The page has already loaded 3 months, so this change happens behind its back. If a later save
  // sent the whole organization as the page knows it, the old period would overwrite the year.
  await changeOrganizationElsewhere(fetchFromService, organizationId, { roomBookingPeriod: 'BOOKING_PERIOD_ONE_YEAR' });
  await tap('Sunday', 'checkbox');
  await tap(/^Until/);
  // Midnight as an end is expected to be saved as '24:0:00', the end of the day, and not as an
  // hour before the start at 08:00.
  await tap('12:00 AM', 'radio');
  await waitFor(async () =>
    expect(await getSavedOrganization(fetchFromService, organizationId)).toMatchObject({
      roomBookingFromTime: '08:00:00',
      roomBookingPeriod: 'BOOKING_PERIOD_ONE_YEAR',
      roomBookingSundayEnabled: true,
      roomBookingUntilTime: '24:0:00',
    }),
  );
  // Nobody touched this row here, so the new label proves that the page takes over values it
  // didn't change itself.
  expect(await screen.findByRole('button', { name: 'Book Ahead, 1 year' })).toBeOnTheScreen();
});

test('what is changed without a line stays, and is saved with the next change', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationSettingsGeneral',
    { organizationId },
    { as: 'nora' },
  );
  const taxRate = await screen.findByLabelText('Tax Rate');
  // From here on each request fails, so neither the tax rate nor the switch can reach the service.
  globalThis.fetch = async () => Promise.reject(new Error());
  // The last text carries a percent sign, yet the number 16 is what has to be saved in the end.
  for (const text of ['1', '16', '16%']) fireEvent.changeText(taxRate, text);
  fireEvent(taxRate, 'blur');
  await tap('Billing', 'switch');
  expect(await answerAlert('OK')).toMatchObject({ text: 'No internet connection.' });
  // The failed save doesn't take the change back: Billing stays as tapped and its field stays
  // away.
  expect(screen.queryByLabelText('Bank Account')).toBeNull();

  globalThis.fetch = fetchFromService as typeof fetch;
  // Only Credits is tapped with the connection back, but the request has to bring the two earlier
  // changes along.
  await tap('Credits', 'switch');
  await waitFor(async () =>
    expect(await getSavedOrganization(fetchFromService, organizationId)).toMatchObject({
      chargeCardEnabled: false,
      creditsEnabled: false,
      taxRate: 16,
    }),
  );
});

test('a long choice is searched', async () => {
  await renderScreen('PageOrganizationSettingsGeneral', { organizationId }, { as: 'nora' });
  await tap(/^Timezone/);
  expect((await screen.findAllByRole('radio')).length).toBeGreaterThan(5);
  // The search field is found by its placeholder prop, and the last match is taken. `slice(-1)`
  // may give an empty array, hence the check before the event is fired.
  const [search] = screen.UNSAFE_getAllByProps({ placeholder: 'Search' }).slice(-1);
  await act(async () => search && fireEvent(search, 'changeText', { nativeEvent: { text: 'kathm' } }));
  await tap(/Kathmandu/, 'radio');
  expect(await screen.findByRole('button', { name: /^Timezone, Asia.Kathmandu/ })).toBeTruthy();
});

test('what a page shows in place of nothing is saved with the next change', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  // Both fields are emptied before the settings page opens, so what it shows for them can't come
  // from the service. One tap on a switch then has to save a value for both.
  const nothing: object = { companyBusinessInformationPermission: null, membershipVisibilityType: null };
  await changeOrganizationElsewhere(fetchFromService, organizationId, nothing);
  await act(async () => pushPage({ name: 'PageOrganizationSettingsMembership', props: { organizationId } }));
  await tap('Edit Billing Details', 'switch');
  await waitFor(async () =>
    expect(await getSavedOrganization(fetchFromService, organizationId)).toMatchObject({
      companyBusinessInformationPermission: 'ORGANIZATION_TEAM_BUSINESS_INFORMATION_PERMISSION_ADMIN',
      membershipVisibilityType: 'networkMembers',
    }),
  );
});

test('an emptied tax rate stays as it was, also for whoever leaves the page with it', async () => {
  const page = { organizationId };
  const { fetchFromService } = await renderScreen('PageOrganizationSettingsGeneral', page, { as: 'nora' });
  const { taxRate } = await getSavedOrganization(fetchFromService, organizationId);
  const field = await screen.findByLabelText('Tax Rate');
  // The field is left empty without a blur, so the tap on Credits meets an unfinished entry.
  for (const text of ['1', '']) fireEvent.changeText(field, text);
  await tap('Credits', 'switch');
  // Leaving at once means that the save has to finish without the page.
  screen.unmount();
  await waitFor(async () =>
    expect(await getSavedOrganization(fetchFromService, organizationId)).toMatchObject({
      creditsEnabled: false,
      taxRate,
    }),
  );
  // With a saved rate of 0 the test couldn't tell a kept rate from an emptied field saved as 0.
  expect(taxRate).toBeGreaterThan(0);
});

test('alternative currencies stand in the order of their codes, and can be deleted', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationSettingsGeneral',
    { organizationId },
    { as: 'nora' },
  );
  // USD is added before CHF, so the order expected below can't be the order of creation.
  for (const currencyCode of ['USD', 'CHF']) {
    await tap('Add Currency');
    await tap(/^Currency, /);
    await tap(new RegExp(`^${currencyCode}`), 'radio');
    await tap('Create');
    await screen.findByText(new RegExp(`^${currencyCode} `));
  }
  const [first, second] = await screen.findAllByText(/^(CHF|USD) /);
  expect(first).toHaveTextContent('CHF Swiss Franc');
  expect(second).toHaveTextContent('USD US Dollar');
  await tap('Edit, CHF Swiss Franc');
  await tap('Delete', 'menuitem');
  expect(await answerAlert('OK')).toMatchObject({ title: 'Delete CHF Swiss Franc' });
  await waitFor(() => expect(screen.queryByText('CHF Swiss Franc')).toBeNull());
  const { altCurrencies } = await getSavedOrganization(fetchFromService, organizationId);
  // `toMatchObject` also compares the length of an array, so this fails if CHF is still saved.
  expect(altCurrencies).toMatchObject([{ currencyCode: 'USD' }]);
});

test('members set up nothing', async () => {
  await renderScreen('PageOrganizationSettingsEvents', { organizationId }, { as: 'leo' });
  // Waiting for the message comes first, because a page that is still loading has no switches
  // either.
  expect(await screen.findByText("You don't have permission to access this page.")).toBeOnTheScreen();
  expect(screen.queryByRole('switch')).toBeNull();
});
