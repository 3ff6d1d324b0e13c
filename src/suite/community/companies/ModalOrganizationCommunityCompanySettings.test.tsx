/*
 * Checks that the settings modal saves what was changed and leaves the rest of the stored company
 * alone. Each test opens the modal with an outdated copy of the company, changes the currency and
 * then reads the result from the service, not from the screen.
 */
import { waitFor } from '@testing-library/react-native';
import { createOrganization } from '@/test/createOrganization';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import type { Company } from './types';

const organizationRef = 'old-brewery';
const dollar = { currencyCode: 'USD', exchangeRate: 1.08, id: 'dollar', organizationRef };
const crown = { currencyCode: 'CZK', exchangeRate: 25, id: 'crown', organizationRef };
/** As it was before somebody else filled in its billing details. */
const company: Company = {
  altCurrency: dollar,
  altCurrencyRef: dollar.id,
  id: 'kiln-studio',
  organizationRef,
  title: 'Kiln Studio',
};
const organization = createOrganization({
  altCurrencies: [dollar, crown],
  chargeCardEnabled: true,
  id: organizationRef,
});

/**
 * Returns the company as the service holds it after the given taps and Save.
 */
async function save(taps: () => Promise<void>) {
  const { fetchFromService } = await renderScreen(
    'ModalOrganizationCommunityCompanySettings',
    { company, organization },
    { as: 'nora' },
  );
  await taps();
  await tap('Save');
  const getSaved = async () => (await (await fetchFromService('/companies/v1.0/kiln-studio')).json()).company;
  // A null altCurrencyRef satisfies this as well, since only the key has to be there; the test
  // that switches the currency off depends on that.
  await waitFor(async () => expect(await getSaved()).toHaveProperty('altCurrencyRef'));
  return getSaved();
}

test('a company’s new currency comes with its own code and rate, and nothing else is changed', async () => {
  const saved = await save(async () => {
    await tap(/^Currency, USD/);
    await tap(/^CZK/, 'radio');
  });
  // The copy given to the modal has neither email nor billing address, so finding them here shows
  // that the save didn't blank them.
  expect(saved).toMatchObject({ altCurrency: crown, altCurrencyRef: crown.id, email: 'office@kiln.example' });
  expect(saved.billingAddress).toMatch(/^Kiln Studio GmbH/);
});

test('a company without another currency keeps none of its former one', async () => {
  const saved = await save(() => tap('Alternative Currency', 'switch'));
  expect(saved).toMatchObject({ altCurrency: null, altCurrencyRef: null });
});
