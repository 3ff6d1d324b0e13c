import { randomUUID } from 'node:crypto';
import type { CreditOption } from '../../src/suite/credits/types';
import type { Data } from '../data';
import { findById, removeById, updateById } from '../lists';
import type { Offer } from '../payments/options';
import { route } from '../router';

const missing = 'EXCEPTION_INTERNAL_ERROR';

export const findCreditOption = (data: Data, id: string) => findById(data.creditOptions, id, missing);

export function getCreditOptionOffer(data: Data, id: string): Offer {
  const { organizationRef, priceDiscounted } = findCreditOption(data, id);
  return { billedBy: 'billMembersCredits', organizationRef, price: { money: priceDiscounted } };
}

type Draft = Pick<CreditOption, 'amount' | 'organizationRef' | 'price'>;

export const creditOptionRoutes = [
  route('GET', '/credit_options/v1.0', ({ data, query }) => ({
    creditOptions: data.creditOptions.filter(({ organizationRef }) => organizationRef === query.get('organizationRef')),
  })),
  route('GET', '/credit_options/v1.0/:id', ({ data, params }) => ({ creditOption: findCreditOption(data, params.id) })),
  route('POST', '/credit_options/v1.0', ({ body, data }) => {
    const { creditOption: draft } = body<{ creditOption: Draft }>();
    const created = { ...draft, createDate: new Date().toISOString(), id: randomUUID(), priceDiscounted: draft.price };
    data.creditOptions.push(created);
    return { creditOption: created };
  }),
  route('PUT', '/credit_options/v1.0/:id', ({ body, data, params }) => {
    const { creditOption } = body<{ creditOption: CreditOption }>();
    const changed = { ...creditOption, priceDiscounted: creditOption.price };
    return { creditOption: updateById(data.creditOptions, params.id, changed, missing) };
  }),
  route('DELETE', '/credit_options/v1.0/:id', ({ data, params }) => removeById(data.creditOptions, params.id)),
];
