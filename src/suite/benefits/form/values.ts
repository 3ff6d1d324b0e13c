/*
 * Defines what the benefit form holds: the values shared by offers plus four of its own, and the
 * ordering that follows from them.
 */
import type { useForm } from '@/components/helpers/useForm';
import { getOfferValues, type Ordering } from '@/suite/catalogue/form/values';
import type { Benefit } from '../types';

/**
 * An empty object gives the defaults of a new benefit: unlimited, by email, with the Apply button.
 * Null falls back like undefined.
 */
export const getBenefitValues = (benefit: Partial<Benefit>, categoryRef: string | null | undefined) => ({
  ...getOfferValues(benefit, categoryRef),
  allowanceType: benefit.allowanceType ?? 'BENEFIT_ALLOWANCE_TYPE_UNLIMITED',
  applicationType: benefit.applicationType ?? 'APPLICATION_TYPE_BY_EMAIL',
  applyButtonType: benefit.applyButtonType ?? 'BENEFIT_APPLY_BUTTON_TYPE_APPLY',
  subtitle: benefit.subtitle ?? '',
});

export type BenefitValues = ReturnType<typeof getBenefitValues>;

/**
 * Any other type, APPLICATION_TYPE_NONE included, leaves both flags false.
 */
export const getOrdering = ({ applicationType }: Pick<BenefitValues, 'applicationType'>): Ordering => ({
  isByLink: applicationType === 'BENEFIT_APPLICATION_TYPE_BY_LINK',
  isInApp: applicationType === 'APPLICATION_TYPE_BY_EMAIL',
});

export type BenefitFormState = ReturnType<typeof useForm<BenefitValues>>;
