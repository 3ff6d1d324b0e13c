/*
 * Checks what getOfferDraft saves and which values getOfferRules accepts, for orders in the app
 * and by link. Both tables start from the same form values and change only the fields that a case
 * is about.
 */
import type { Offer } from '../types';
import { getOfferDraft, getOfferRules, getOfferValues, type OfferValues, type Ordering } from './values';

/**
 * The spaces around the title show that it is saved as typed, and the missing emailOrganization
 * shows that an absent address becomes null.
 */
const offer: Offer = {
  applicationLink: 'shop.example',
  confirmationEmailEnabled: true,
  coverUrl: '/cover.png',
  emailProvider: 'provider@shop.example',
  id: 'offer',
  imageKey: 'cover',
  networkRef: 'network',
  templateEmail: 'Thank you',
  title: ' Tea ',
};
const inApp: Ordering = { isByLink: false, isInApp: true };
const byLink: Ordering = { isByLink: true, isInApp: false };
const values = getOfferValues(offer, 'drinks');

// The stored text 'Thank you' wins over the typed 'Bye' because the confirmation is off. Without a
// stored offer the result is null, although the values still hold an address.
test.each<[string, Partial<OfferValues>, Ordering, Offer | undefined, Partial<Offer>]>([
  ['a link is saved only where it is used', {}, inApp, offer, { applicationLink: null, title: ' Tea ' }],
  ['a link as it was typed', {}, byLink, offer, { applicationLink: 'shop.example' }],
  [
    'what the confirmation says is kept while it is off',
    { confirmationEmailEnabled: false, templateEmail: 'Bye' },
    inApp,
    offer,
    { emailOrganization: null, emailProvider: 'provider@shop.example', templateEmail: 'Thank you' },
  ],
  ['a new one has none', {}, byLink, undefined, { emailProvider: null, templateEmail: null }],
  ['a cover that was taken away', { imageKey: null }, inApp, offer, { imageKey: null }],
])('%s', (_, changes, ordering, before, saved) => {
  // toMatchObject compares only the listed fields, so a case says nothing about the others.
  expect(getOfferDraft({ ...values, ...changes }, ordering, before)).toMatchObject(saved);
});

test.each<[keyof ReturnType<typeof getOfferRules>, Partial<OfferValues>, Ordering, boolean]>([
  ['title', { title: ' ' }, inApp, false],
  ['emailProvider', { emailProvider: 'nobody' }, inApp, false],
  ['emailProvider', { emailProvider: '' }, inApp, true],
  ['emailProvider', { emailProvider: 'nobody' }, byLink, true],
  ['emailProvider', { confirmationEmailEnabled: false, emailProvider: 'nobody' }, inApp, true],
  ['applicationLink', { applicationLink: ' ' }, byLink, false],
  ['applicationLink', { applicationLink: ' ' }, inApp, true],
])('%s %j', (key, changes, ordering, isValid) => {
  const typed = { ...values, ...changes };
  // A rule gets the whole set of values besides its own field, since 'nobody' is a wrong address
  // only while the confirmation is on and orders are made in the app.
  expect(getOfferRules(() => ordering)[key](typed[key], typed)).toBe(isValid);
});
