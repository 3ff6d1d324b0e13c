import { isEmailEmptyOrValid, isFilled } from '@/utils/checks';
import type { Offer } from '../types';

/** What the forms of benefits and products begin with, as far as they are alike. */
export const getOfferValues = (offer: Partial<Offer>, categoryRef: string | null | undefined) => ({
  applicationLink: offer.applicationLink ?? '',
  categoryRef: categoryRef ?? '',
  confirmationEmailEnabled: offer.confirmationEmailEnabled ?? false,
  description: offer.description ?? '',
  emailOrganization: offer.emailOrganization ?? '',
  emailProvider: offer.emailProvider ?? '',
  imageKey: offer.imageKey,
  isFeatured: offer.isFeatured ?? false,
  isPrivate: offer.isPrivate ?? false,
  organizationIds: offer.organizationIds ?? [],
  templateEmail: offer.templateEmail ?? '',
  title: offer.title ?? '',
  visibilityType: offer.visibilityType ?? 'public',
});

export type OfferValues = ReturnType<typeof getOfferValues>;

/** How members get what is offered. */
export interface Ordering {
  /** In the app, so that an e-mail can confirm it. */
  isInApp: boolean;
  isByLink: boolean;
}

/** In the order in which invalid fields get the focus. */
export function getOfferRules<Values extends OfferValues>(getOrdering: (values: Values) => Ordering) {
  const isEmailRight = (email: string, values: Values) =>
    !values.confirmationEmailEnabled || !getOrdering(values).isInApp || isEmailEmptyOrValid(email);
  return {
    title: isFilled,
    emailProvider: isEmailRight,
    emailOrganization: isEmailRight,
    applicationLink: (link: string, values: Values) => !getOrdering(values).isByLink || isFilled(link),
    categoryRef: isFilled,
  };
}

const emails = ['emailProvider', 'emailOrganization'] as const;

/** By the field that shows or hides them. */
export const offerRechecks = { applicationType: emails, confirmationEmailEnabled: emails };

/** What is saved of the common fields. An offer that exists keeps what its confirmation says while that isn't shown. */
export function getOfferDraft<Values extends OfferValues>(
  values: Values,
  { isByLink, isInApp }: Ordering,
  offer?: Offer,
) {
  const { applicationLink, categoryRef: _, emailOrganization, emailProvider, templateEmail, ...shown } = values;
  const areEmailsShown = isInApp && shown.confirmationEmailEnabled;
  const emails = areEmailsShown ? { emailOrganization, emailProvider, templateEmail } : offer;
  return {
    ...shown,
    applicationLink: isByLink ? applicationLink : null,
    emailOrganization: emails?.emailOrganization ?? null,
    emailProvider: emails?.emailProvider ?? null,
    templateEmail: emails?.templateEmail ?? null,
  };
}
