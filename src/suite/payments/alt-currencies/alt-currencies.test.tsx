/*
 * Runs the modals for adding and editing an alternative currency against the test service, as the
 * user `nora`. The tests follow how the rate field and the switch depend on each other when a
 * currency has a known rate, has none or has lost it. Two of them read the location back from the
 * service to see what was stored, and the other looks at the field alone.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showModal } from '@/navigation/stacks';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import type { AltCurrency } from '../types';

const organization = {
  currencyCode: 'EUR',
  id: 'old-brewery',
  networkRef: 'network',
  timezoneId: 'Europe/Berlin',
  title: 'Old Brewery',
};

/** What the location holds in the service's eyes. */
async function getSaved(fetchFromService: (path: string) => Promise<Response>): Promise<AltCurrency[]> {
  const answer = await (await fetchFromService(`/organizations/v1.0/${organization.id}`)).json();
  return answer.organization.altCurrencies;
}

test('a currency without a known rate takes none from the one before it', async () => {
  const { fetchFromService } = await renderScreen(
    'ModalOrganizationAlternativeCurrencyAdd',
    { organization },
    { as: 'nora' },
  );
  // CAD is the first currency offered, so its rate fills the field before anything is chosen.
  expect(await screen.findByDisplayValue('1.6')).toBeOnTheScreen();
  await tap(/^Currency, CAD/);
  await tap(/^UZS/, 'radio');
  // UZS has no known rate: the field is emptied, the switch can't be turned on, and nothing can be
  // created until a rate is typed.
  expect(screen.queryByDisplayValue('1.6')).toBeNull();
  expect(screen.getByRole('switch', { name: 'Autoupdate Rate' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Create' })).toBeDisabled();

  fireEvent.changeText(screen.getByLabelText(/^Exchange Rate/), '14000');
  await tap('Create');
  // Saving goes on after the tap, so the service is asked repeatedly until it holds the currency.
  await waitFor(async () =>
    expect(await getSaved(fetchFromService)).toMatchObject([
      { currencyCode: 'UZS', exchangeRate: 14_000, isAutoUpdate: false },
    ]),
  );
});

test('a rate that is kept up to date is saved as it is now', async () => {
  const altCurrency = { currencyCode: 'USD', exchangeRate: 1.02, id: '1', isAutoUpdate: false, organizationRef: 'x' };
  await renderScreen('ModalOrganizationAlternativeCurrencyEdit', { altCurrency, organization }, { as: 'nora' });
  expect(await screen.findByDisplayValue('1.02')).toBeOnTheScreen();
  // Turning automatic updates on replaces the stored 1.02 with the service's present 1.17.
  fireEvent(screen.getByRole('switch', { name: 'Autoupdate Rate' }), 'press');
  expect(await screen.findByDisplayValue('1.17')).toBeOnTheScreen();
});

test('a rate typed in place of one that the service has lost is no longer kept up to date', async () => {
  const altCurrency = {
    currencyCode: 'UZS',
    exchangeRate: 13_000,
    isAutoUpdate: true,
    organizationRef: organization.id,
  };
  const { fetchFromService } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  // The currency is stored by a direct request, with automatic updates on for a currency without a
  // known rate. The form itself wouldn't allow that.
  const body = JSON.stringify({ altCurrency });
  await fetchFromService('/currencies/v1.0', { body, headers: { 'Content-Type': 'application/json' }, method: 'POST' });
  // The stored record is used from here on because it has the id that the update needs.
  const [stored] = await getSaved(fetchFromService);
  if (!stored) throw new Error('The service has kept no currency.');
  await act(async () => {
    const props = { altCurrency: stored, organization };
    showModal({ name: 'ModalOrganizationAlternativeCurrencyEdit', openers: [], props });
  });
  fireEvent.changeText(await screen.findByLabelText(/^Exchange Rate/), '14000');
  await tap('Save');
  // The switch isn't touched: typing 14000 and saving must be enough to store `false` in place of
  // `true`.
  await waitFor(async () =>
    expect(await getSaved(fetchFromService)).toMatchObject([{ exchangeRate: 14_000, isAutoUpdate: false }]),
  );
});
