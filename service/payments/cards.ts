/*
 * Adds a sample Visa card to the shared list, recorded under the person who adds it and, if one is
 * given, the company too.
 */
import { randomUUID } from 'node:crypto';
import type { PaymentMethod } from '@/suite/payments/types';
import type { User } from '@/suite/people/types';
import type { Data } from '../data';

/** A saved card or account, of a person or of a company. */
export interface Card extends PaymentMethod {
  companyRef?: string;
  organizationRef: string;
  userRef: string;
}

export type CardOwner = Pick<Card, 'companyRef' | 'organizationRef'>;

export function addCard(data: Data, user: User, { companyRef, organizationRef }: CardOwner) {
  // Counts up from the cards already there: the first gets 4242, the third 4244, which tells their
  // labels apart.
  const mask = String(4242 + data.cards.length);
  data.cards.push({
    card: { type: 'visa' },
    companyRef,
    id: randomUUID(),
    isDefault: false,
    label: `Visa •••• ${mask}`,
    mask,
    organizationRef,
    organizations: data.organizations.filter(({ id }) => id === organizationRef).map(({ title }) => title),
    type: 'card',
    userRef: user.id,
  });
}
