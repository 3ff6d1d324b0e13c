/*
 * Serves the credit packages that a location sells: members read them with their own price, admins
 * create, change and delete them. Stored options carry the plain price; `present` adds
 * `priceDiscounted` for whoever is asking and leaves the stored option as it is. Buying happens
 * elsewhere, through `findCreditOption` and `getCreditOptionOffer`.
 */
import { randomUUID } from 'node:crypto';
import type { CreditOption } from '@/suite/credits/types';
import type { User } from '@/suite/people/types';
import type { Data } from '../data';
import { findById, removeById } from '../lists';
import { getPrice, type Offer } from '../payments/prices';
import { allow, findForAdmin, isAdmin } from '../rights';
import { route } from '../router';

export const findCreditOption = (data: Data, id: string) => findById(data.creditOptions, id);

/**
 * The offer has a price in money and none in credits.
 */
export function getCreditOptionOffer(data: Data, id: string): Offer {
  const { organizationRef, price } = findCreditOption(data, id);
  return { area: 'credits', organizationRef, price: { money: price } };
}

/**
 * The offer is looked up again by id, so an option has to be in `data.creditOptions` before it can
 * be presented.
 */
const present = (data: Data, option: CreditOption, user: User): CreditOption => ({
  ...option,
  priceDiscounted: getPrice(data, getCreditOptionOffer(data, option.id), user.id).money,
});

type Draft = Pick<CreditOption, 'amount' | 'organizationRef' | 'price'>;

export const creditOptionRoutes = [
  route('GET', '/credit_options/v1.0', ({ data, query, user }) => ({
    creditOptions: data.creditOptions
      .filter(({ organizationRef }) => organizationRef === query.get('organizationRef'))
      .map((option) => present(data, option, user)),
  })),
  route('GET', '/credit_options/v1.0/:id', ({ data, params, user }) => ({
    creditOption: present(data, findCreditOption(data, params.id), user),
  })),
  route('POST', '/credit_options/v1.0', ({ body, data, user }) => {
    const { creditOption: draft } = body<{ creditOption: Draft }>();
    allow(isAdmin(data, user, draft.organizationRef));
    // Date and id come after the draft, so values sent along for them are replaced.
    const created = { ...draft, createDate: new Date().toISOString(), id: randomUUID() };
    // Stored first, because `present` searches the list for it.
    data.creditOptions.push(created);
    return { creditOption: present(data, created, user) };
  }),
  route('PUT', '/credit_options/v1.0/:id', ({ body, data, params, user }) => {
    // The stored object itself is changed, so fields that the body leaves out keep their values.
    const option = findForAdmin(data, user, data.creditOptions, params.id);
    return {
      creditOption: present(data, Object.assign(option, body<{ creditOption: CreditOption }>().creditOption), user),
    };
  }),
  route('DELETE', '/credit_options/v1.0/:id', ({ data, params, user }) =>
    removeById(data.creditOptions, findForAdmin(data, user, data.creditOptions, params.id).id),
  ),
];
