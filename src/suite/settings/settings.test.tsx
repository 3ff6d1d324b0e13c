import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answerAlert } from '../../test/answerAlert';
import { renderScreen } from '../../test/renderScreen';
import { tap } from '../../test/tap';
import type { Organization } from '../organizations/types';

const here = { organizationId: 'old-brewery' };
type Service = Awaited<ReturnType<typeof renderScreen>>['fetchFromService'];

/** The location in the service's eyes. */
async function getSaved(fetchFromService: Service): Promise<Organization> {
  return (await (await fetchFromService(`/organizations/v1.0/${here.organizationId}`)).json()).organization;
}

const post = (fetchFromService: Service, path: string, body: object) =>
  fetchFromService(path, {
    body: JSON.stringify(body),
    headers: { 'Content-Type': 'application/json' },
    method: 'POST',
  });

test('what another administrator has changed meanwhile stays, and shows', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationSettingsRooms', here, { as: 'nora' });
  await screen.findByRole('button', { name: 'Book Ahead, 3 months' });
  const organization = { ...(await getSaved(fetchFromService)), roomBookingPeriod: 'BOOKING_PERIOD_ONE_YEAR' };
  await post(fetchFromService, `/organizations/v1.3/${here.organizationId}`, { organization });
  await tap('Sunday', 'checkbox');
  await tap(/^Until/);
  await tap('12:00 AM', 'radio');
  await waitFor(async () =>
    expect(await getSaved(fetchFromService)).toMatchObject({
      roomBookingFromTime: '08:00:00',
      roomBookingPeriod: 'BOOKING_PERIOD_ONE_YEAR',
      roomBookingSundayEnabled: true,
      roomBookingUntilTime: '24:0:00',
    }),
  );
  expect(await screen.findByRole('button', { name: 'Book Ahead, 1 year' })).toBeOnTheScreen();
});

test('a switch that could not be saved goes back, and what was typed stays', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationSettingsGeneral', here, { as: 'nora' });
  const taxRate = await screen.findByLabelText('Tax Rate');
  globalThis.fetch = async () => Promise.reject(new Error());
  fireEvent.changeText(taxRate, '1');
  fireEvent.changeText(taxRate, '16');
  fireEvent.changeText(taxRate, '16%');
  fireEvent(taxRate, 'blur');
  await tap('Billing', 'switch');
  expect(screen.queryByLabelText('Bank Account')).toBeNull();
  expect(await screen.findByLabelText('Bank Account')).toBeOnTheScreen();
  expect(await answerAlert('OK')).toMatchObject({ text: 'No internet connection.' });

  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Credits', 'switch');
  await waitFor(async () =>
    expect(await getSaved(fetchFromService)).toMatchObject({
      chargeCardEnabled: true,
      creditsEnabled: false,
      taxRate: 16,
    }),
  );
});

test('alternative currencies stand in the order of their codes, and can be deleted', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationSettingsGeneral', here, { as: 'nora' });
  for (const currencyCode of ['USD', 'CHF']) {
    const altCurrency = { currencyCode, exchangeRate: 1.1, organizationRef: here.organizationId };
    await post(fetchFromService, '/currencies/v1.0', { altCurrency });
  }
  // Whatever is saved brings the rest of the location up to date.
  await tap('Credits', 'switch');
  const [first, second] = await screen.findAllByText(/^(CHF|USD) /);
  expect(first).toHaveTextContent('CHF Swiss Franc');
  expect(second).toHaveTextContent('USD US Dollar');
  await tap('Edit, CHF Swiss Franc');
  await tap('Delete', 'menuitem');
  expect(await answerAlert('OK')).toMatchObject({ title: 'Delete CHF Swiss Franc' });
  await waitFor(() => expect(screen.queryByText('CHF Swiss Franc')).toBeNull());
  expect(await getSaved(fetchFromService)).toMatchObject({ altCurrencies: [{ currencyCode: 'USD' }] });
});

test('members set up nothing', async () => {
  await renderScreen('PageOrganizationSettingsEvents', here, { as: 'leo' });
  expect(await screen.findByText("You don't have permission to access this page.")).toBeOnTheScreen();
  expect(screen.queryByRole('switch')).toBeNull();
});
