/*
 * Takes a company and a membership through one course each: give it a currency, change the rate,
 * delete the currency, and read the payer again after both changes.
 */
import { createSend } from '../fetch';
import { createService } from '../index';

const organizationRef = 'old-brewery';

test.each([
  ['company', '/companies/v1.0/kiln-studio'],
  ['membership', '/memberships/v1.2/3'],
])('a %s that is billed in another currency follows its rate, until that currency is deleted', async (name, path) => {
  const nora = createSend(createService(), 'nora');
  const getPayer = async () => (await nora('GET', path))[name];
  const dollar = { currencyCode: 'USD', exchangeRate: 1.1, organizationRef };
  const { altCurrency } = await nora('POST', '/currencies/v1.0', { altCurrency: dollar });
  // The payer gets the copy and the id, because the routes find the payers to update by
  // `altCurrencyRef` and not by the copy.
  await nora('PUT', path, { [name]: { ...(await getPayer()), altCurrency, altCurrencyRef: altCurrency.id } });

  const changed = { ...altCurrency, exchangeRate: 1.2 };
  await nora('PUT', `/currencies/v1.0/${altCurrency.id}`, { altCurrency: changed });
  expect(await getPayer()).toMatchObject({ altCurrency: changed });
  await nora('DELETE', `/currencies/v1.0/${altCurrency.id}`);
  expect(await getPayer()).toMatchObject({ altCurrency: null, altCurrencyRef: null });
});
