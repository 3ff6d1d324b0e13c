/*
 * Builds the screen for making or editing a product from the offer form of the catalogue, with
 * sections for options and ordering placed inside it. The starting values come from the given
 * service or from defaults, and from then on `useForm` holds what is typed, the options included.
 * On saving, `getDraft` turns those values into a draft, which goes to `onSubmit` with the edit.
 * The rules, the draft and the display all derive the ordering through `getOrdering`, so they
 * agree on what an order type means.
 */
import { defineMessages, useIntl } from 'react-intl';
import { useForm } from '@/components/helpers/useForm';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { OfferForm, type OfferFormTexts } from '@/suite/catalogue/form/OfferForm';
import { getOfferDraft, getOfferRules, offerRechecks } from '@/suite/catalogue/form/values';
import { useOrganization } from '@/suite/organizations/useOrganization';
import type { Edit } from '@/utils/changes';
import { SectionOptions } from '../options/SectionOptions';
import { createServiceOption } from '../options/values';
import { fetchServiceCategoriesGet } from '../requests';
import { serviceSelectors } from '../selectors';
import type { Service, ServiceDraft } from '../types';
import { SectionOrder } from './SectionOrder';
import { getNewService, getOrdering, getServiceValues, type ServiceValues } from './values';

const buttonIds = { create: 'NAVBAR_BUTTON_SERVICE_CREATE', save: 'NAVBAR_BUTTON_SERVICE_EDIT_SAVE' };

/**
 * These are descriptors, not finished texts, so they can stand outside the component; `OfferForm`
 * receives them whole.
 */
const texts: OfferFormTexts = defineMessages({
  access: { id: 'suite-page-organization-service-create-permission-title', defaultMessage: 'Access' },
  category: { id: 'suite-page-organization-service-create-service-category', defaultMessage: 'Category' },
  emailOrganization: {
    id: 'suite-page-organization-service-create-email-manager-label',
    defaultMessage: 'Manager email',
  },
  emailProvider: {
    id: 'suite-page-organization-service-create-email-provider-label',
    defaultMessage: 'Provider email',
  },
  featured: { id: 'suite-page-organization-service-create-is-featured-label', defaultMessage: 'Featured' },
  featuredHint: { defaultMessage: 'The featured product will appear at the top of the Shop page.' },
  locationsEmpty: { defaultMessage: 'The product is only visible to administrators.' },
  locationsHint: { defaultMessage: 'Allow only members of certain locations to access the product.' },
});

interface Props {
  /** Where a new one goes, unless the person chooses another. */
  categoryId?: string;
  /** Gets all of it, and the edit of it. */
  onSubmit: (service: ServiceDraft, edit: Edit<ServiceDraft>) => Promise<void>;
  /**
   * Selects the organization, whose network the categories are requested for, and the categories
   * read from the store.
   */
  organizationId: string;
  /** Without it a new one is made. */
  service?: Service;
}

/** Everything that administrators decide about a product. */
export function ServiceForm({ categoryId, onSubmit, organizationId, service }: Props) {
  const intl = useIntl();
  const organization = useOrganization(organizationId);
  const categories = useAppSelector((state) => serviceSelectors.getCategoriesByOrganizationId(state, organizationId));
  const categoriesRequest = useRequest(fetchServiceCategoriesGet, { networkRef: organization.networkRef });
  // An existing service keeps its own category, even when it has none. A new one takes
  // `categoryId`, else the first category in the store, and stays without one when the store has
  // none yet. It also begins with one option, titled "Option 1", while an existing service with an
  // empty list keeps it empty.
  const form = useForm<ServiceValues>({
    initial: getServiceValues(
      service ?? getNewService(organization),
      service ? service.serviceCategoryRef : (categoryId ?? categories[0]?.id),
      service?.options ?? [createServiceOption({ title: intl.formatMessage({ defaultMessage: 'Option 1' }) })],
    ),
    rechecks: offerRechecks,
    record: service,
    rules: getOfferRules<ServiceValues>(getOrdering),
  });
  // The service's own currency goes first, since its prices were typed in it; the organization's
  // is for new products.
  const currencyCode = service?.currencyCode ?? organization.currencyCode;
  // The order of the fields matters: currency and category stand after the spread, so they win
  // over anything of the same name in the offer draft. The ordering is worked out from the
  // `values` passed in, not from `form.values`, so that it belongs to the same values as the rest
  // of the draft.
  const getDraft = (values: ServiceValues): ServiceDraft => ({
    ...getOfferDraft(values, getOrdering(values), service),
    currencyCode,
    serviceCategoryRef: values.categoryRef,
  });
  const save = () => form.submitAs(getDraft, onSubmit);
  return (
    <OfferForm
      buttonIds={buttonIds}
      categories={categories}
      categoriesRequest={categoriesRequest}
      form={form}
      kind="service"
      offer={service}
      onSave={save}
      ordering={getOrdering(form.values)}
      organizationId={organizationId}
      texts={texts}
    >
      <SectionOptions
        currencyCode={currencyCode}
        isDisabled={form.isBusy}
        onChange={(options) => form.change({ options })}
        options={form.values.options}
        organization={organization}
      />
      <SectionOrder form={form} />
    </OfferForm>
  );
}
