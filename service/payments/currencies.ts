/*
 * Serves exchange rates in relation to an organization's own currency, and creates, changes and
 * deletes the alternative currencies that organizations hold. Payers carry a copy of their
 * currency next to its id. A change or deletion therefore goes to the organization's list first,
 * and then to the payers that refer to that id.
 */
import { randomUUID } from 'node:crypto';
import type { AltCurrency } from '@/suite/payments/types';
import type { User } from '@/suite/people/types';
import type { Data } from '../data';
import { findById, removeById } from '../lists';
import { allow, isAdmin } from '../rights';
import { openRoute, Refusal, route } from '../router';

/** For one euro. The last one is traded so seldom that nobody publishes its rate. */
const ratesByEuro: Record<string, number | undefined> = {
  CAD: 1.6,
  CHF: 0.94,
  EUR: 1,
  GBP: 0.86,
  JPY: 172,
  KWD: 0.36,
  PLN: 4.25,
  USD: 1.17,
  UZS: undefined,
};

/**
 * Answers for an unknown currency id as well, since that is looked up through the organization
 * that holds it.
 */
const missing = 'EXCEPTION_ORGANIZATION_NOT_FOUND';

/** The record as the location holds it, and where, for somebody who runs that location. */
function findAltCurrency(data: Data, user: User, id: string) {
  // The organization is found by the currency's id, so the rights are checked where the record is
  // held, whatever location a request names.
  const organization = data.organizations.find(({ altCurrencies }) => altCurrencies?.some((held) => held.id === id));
  if (!organization?.altCurrencies) throw new Refusal(missing, 404);
  allow(isAdmin(data, user, organization.id));
  return { altCurrencies: organization.altCurrencies, held: findById(organization.altCurrencies, id, missing) };
}

/** Members and companies that are billed in the currency carry it along. */
function carryAltCurrency({ companies, memberships }: Data, id: string, altCurrency: AltCurrency | null) {
  // With null, `altCurrency && id` is null as well, so a deletion clears the copy and the
  // reference together.
  for (const payer of [...companies, ...memberships].filter(({ altCurrencyRef }) => altCurrencyRef === id)) {
    Object.assign(payer, { altCurrency, altCurrencyRef: altCurrency && id });
  }
}

export const currencyRoutes = [
  openRoute('GET', '/currencies/v1.0/exchange_rates', ({ data, query }) => {
    const { currencyCode } = findById(data.organizations, query.get('organizationRef') ?? '', missing);
    // Dividing by the base moves the table from the euro to this currency: for USD, CAD becomes
    // 1.6 / 1.17 = 1.36752 at six digits. UZS stays undefined.
    const base = ratesByEuro[currencyCode] ?? 1;
    return {
      currencies: Object.entries(ratesByEuro).map(([code, rate]) => ({
        currencyCode: code,
        exchangeRate: rate && Number((rate / base).toPrecision(6)),
      })),
    };
  }),
  route('POST', '/currencies/v1.0', ({ body, data, user }) => {
    const { altCurrency: draft } = body<{ altCurrency: Omit<AltCurrency, 'id'> }>();
    allow(isAdmin(data, user, draft.organizationRef));
    const organization = findById(data.organizations, draft.organizationRef, missing);
    // The id stands after the spread, so it replaces one that the body may bring along.
    const altCurrency = { ...draft, id: randomUUID() };
    organization.altCurrencies = [...(organization.altCurrencies ?? []), altCurrency];
    return { altCurrency };
  }),
  route('PUT', '/currencies/v1.0/:id', ({ body, data, params, user }) => {
    const { altCurrency: changes } = body<{ altCurrency: AltCurrency }>();
    const altCurrency = Object.assign(findAltCurrency(data, user, params.id).held, changes);
    carryAltCurrency(data, params.id, altCurrency);
    return { altCurrency };
  }),
  route('DELETE', '/currencies/v1.0/:id', ({ data, params, user }) => {
    removeById(findAltCurrency(data, user, params.id).altCurrencies, params.id);
    carryAltCurrency(data, params.id, null);
  }),
];
