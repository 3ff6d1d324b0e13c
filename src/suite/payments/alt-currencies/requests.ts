/*
 * Defines the requests for a location's alternative currencies: reading the exchange rates, and
 * creating, updating and deleting a currency. No request here reads a single currency: creating
 * and updating look it up in the location's `altCurrencies`, by code for a new one and by id for
 * an existing one. That is why both need the location's id as well.
 */
import { defineMessage } from 'react-intl';
import { agreesWith, toMade } from '@/store/creations/made';
import { dispatching, plain } from '@/store/request';
import type { Thunk } from '@/store/store';
import { updating } from '@/store/updating';
import { fetchOrganizationGet, fetchOrganizationLatest } from '@/suite/organizations/requests';
import type { AltCurrency } from '../types';

/** What the service would convert by at present; some currencies it knows by name alone. */
export interface CurrencyRate {
  currencyCode: string;
  exchangeRate?: number | null;
}

export const fetchCurrenciesExchangeRatesGet = plain({
  path: '/currencies/v1.0/exchange_rates',
  list: 'currencies',
  query: ({ organizationRef }: { organizationRef: string }) => ({ organizationRef }),
  answer: ({ currencies }: { currencies: CurrencyRate[] }) => currencies,
});

export const fetchAltCurrencyCreate = dispatching('FETCH_ALT_CURRENCY_CREATE_SUCCESS', {
  method: 'POST',
  path: '/currencies/v1.0',
  body: ({ altCurrency }) => ({ altCurrency }),
  creates: {
    name: 'altCurrency',
    label: defineMessage({ defaultMessage: 'Currency' }),
    isUnique: true,
    // Looks for a currency that the draft may already have become. A draft for UZS is compared by
    // `currencyCode` with those that the location has, as it has no id to compare by.
    find:
      ({ altCurrency: draft }) =>
      async (dispatch) => {
        const { organization } = await dispatch(fetchOrganizationGet({ organizationId: draft.organizationRef }));
        const found = organization.altCurrencies?.filter(agreesWith(draft, 'currencyCode'));
        return toMade(found, (altCurrency) => ({ altCurrency }));
      },
  },
});

const sendAltCurrency = dispatching('FETCH_ALT_CURRENCY_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/currencies/v1.0/:altCurrency.id',
  body: ({ altCurrency }) => ({ altCurrency }),
});

interface OfLocation {
  altCurrencyId: string;
  organizationId: string;
}

/**
 * Reads the currency from the latest state of the location before `sendAltCurrency` sends it. If
 * it's no longer there, `altCurrency` is undefined.
 */
export const fetchAltCurrencyUpdate = updating(
  'altCurrency',
  ({ altCurrencyId, organizationId }: OfLocation): Thunk<Promise<{ altCurrency?: AltCurrency }>> =>
    async (dispatch) => {
      const { organization } = await dispatch(fetchOrganizationLatest({ organizationId }));
      return { altCurrency: organization.altCurrencies?.find(({ id }) => id === altCurrencyId) };
    },
  sendAltCurrency,
);

export const fetchAltCurrencyDelete = dispatching('FETCH_ALT_CURRENCY_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/currencies/v1.0/:altCurrency.id',
  answer: 'ignored',
});
