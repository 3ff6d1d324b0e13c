/*
 * Turns a service into the values that its form edits, and an order type into the two flags that
 * the catalogue's form code works with. A new product passes through `getNewService` first, then
 * through `getServiceValues` like an existing one.
 */
import type { useForm } from '@/components/helpers/useForm';
import { getOfferValues, type Ordering } from '@/suite/catalogue/form/values';
import type { Organization } from '@/suite/organizations/types';
import type { Service, ServiceOption } from '../types';

export const getServiceValues = (
  service: Partial<Service>,
  categoryRef: string | undefined,
  options: ServiceOption[],
) => ({
  ...getOfferValues(service, categoryRef),
  applicationType: service.applicationType ?? 'SERVICE_APPLICATION_TYPE_BY_PURCHASE',
  applyButtonType: service.applyButtonType ?? 'SERVICE_APPLY_BUTTON_TYPE_APPLY',
  options,
});

/**
 * Derived from the function, so a field added there reaches the form's type by itself.
 */
export type ServiceValues = ReturnType<typeof getServiceValues>;

/**
 * At most one flag is true: a link gives `isByLink`, email and purchase give `isInApp`, and no
 * order gives neither.
 */
export const getOrdering = ({ applicationType }: Pick<ServiceValues, 'applicationType'>): Ordering => ({
  isByLink: applicationType === 'SERVICE_APPLICATION_TYPE_BY_LINK',
  isInApp:
    applicationType === 'SERVICE_APPLICATION_TYPE_BY_EMAIL' ||
    applicationType === 'SERVICE_APPLICATION_TYPE_BY_PURCHASE',
});

/** A new product belongs to the location where it is made until somebody says otherwise. */
export const getNewService = ({ id }: Organization): Partial<Service> => ({ isPrivate: true, organizationIds: [id] });

export type ServiceFormState = ReturnType<typeof useForm<ServiceValues>>;
