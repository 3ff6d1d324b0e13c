/*
 * Draws the form with which an administrator makes or edits a product, and hands the finished
 * draft to onSubmit. The starting values come from the given product, or from a private one tied
 * to the current organization, and pass through getServiceValues into useForm. From then on the
 * form holds the state, and the sections are given that form or parts of it. getOrdering turns the
 * application type into two flags that feed the rules, the draft and the choice of visible
 * sections, so a new application type has to be thought through there first.
 */
import { useState } from 'react';
import { defineMessages, useIntl } from 'react-intl';
import { ModalBodyKeyboardAwareScrollView } from '../../components/bodies/ModalBodyScrollView';
import { useForm } from '../../components/helpers/useForm';
import { ListItemSelect } from '../../components/list-items/ListItemSelect';
import { createButton, saveButton } from '../../components/nav-bars/bar-buttons';
import { NavBarForModals } from '../../components/nav-bars/NavBarForPages';
import { getSelectItems } from '../../components/pickers/select-items';
import { SectionGroup } from '../../components/sections/SectionGroup';
import { useAppSelector } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { FieldLink } from '../catalogue/form/FieldLink';
import { SectionAccess } from '../catalogue/form/SectionAccess';
import { SectionCategory } from '../catalogue/form/SectionCategory';
import { SectionConfirmation } from '../catalogue/form/SectionConfirmation';
import { SectionOffer } from '../catalogue/form/SectionOffer';
import { getOfferDraft, getOfferRules, getOfferValues, type Ordering } from '../catalogue/form/values';
import type { Organization } from '../organizations/types';
import { useOrganization } from '../organizations/useOrganization';
import {
  getServiceApplicationTypeTranslated,
  getServiceApplyButtonTypeTranslated,
  SERVICE_APPLICATION_TYPES,
  SERVICE_APPLY_BUTTON_TYPES,
} from './labels';
import { SectionOptions } from './options/SectionOptions';
import { createServiceOption } from './options/values';
import { fetchServiceCategoriesGet } from './requests';
import { serviceSelectors } from './selectors';
import type { Service, ServiceDraft, ServiceOption } from './types';

/**
 * The whole table is passed to SectionCategory, SectionConfirmation and SectionAccess, so its keys
 * are never used by name here. Renaming one means looking at those sections too.
 */
const texts = defineMessages({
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

/**
 * Fills the gaps of a partial product, so that a new one starts as a purchase with the "apply"
 * button. The options come in separately because a new product has none of its own and gets a
 * prepared first one instead.
 */
const getServiceValues = (service: Partial<Service>, categoryRef: string | undefined, options: ServiceOption[]) => ({
  ...getOfferValues(service, categoryRef),
  applicationType: service.applicationType ?? 'SERVICE_APPLICATION_TYPE_BY_PURCHASE',
  applyButtonType: service.applyButtonType ?? 'SERVICE_APPLY_BUTTON_TYPE_APPLY',
  options,
});

/**
 * Derived from the function above, so a field added there reaches the form's type without a second
 * edit.
 */
type ServiceValues = ReturnType<typeof getServiceValues>;

/**
 * At most one flag is true. By link gives isByLink, by email or by purchase gives isInApp, and any
 * other type leaves both false, which hides the link field as well as the confirmation section.
 */
const getOrdering = ({ applicationType }: Pick<ServiceValues, 'applicationType'>): Ordering => ({
  isByLink: applicationType === 'SERVICE_APPLICATION_TYPE_BY_LINK',
  isInApp:
    applicationType === 'SERVICE_APPLICATION_TYPE_BY_EMAIL' ||
    applicationType === 'SERVICE_APPLICATION_TYPE_BY_PURCHASE',
});

/** A new product belongs to the location where it is made until somebody says otherwise. */
const getNewService = ({ id }: Organization): Partial<Service> => ({ isPrivate: true, organizationIds: [id] });

interface Props {
  /** Where a new one goes, unless the person chooses another. */
  categoryId?: string;
  /**
   * Its promise is returned to form.submit, so it should settle when the saving has ended, not
   * when it has begun.
   */
  onSubmit: (service: ServiceDraft) => Promise<void>;
  organizationId: string;
  /** Without it a new one is made. */
  service?: Service;
}

export type ServiceFormState = ReturnType<typeof useForm<ServiceValues>>;

/** Everything that administrators decide about a product. */
export function ServiceForm({ categoryId, onSubmit, organizationId, service }: Props) {
  const intl = useIntl();
  const organization = useOrganization(organizationId);
  // The categories are requested for the organization's network but read from the store for this
  // organization, so the two lines use different keys on purpose.
  const categories = useAppSelector((state) => serviceSelectors.getCategoriesByOrganizationId(state, organizationId));
  const { isLoading } = useRequest(fetchServiceCategoriesGet, { networkRef: organization.networkRef });
  // The initializer runs once for a mounted form. Called directly in the body, createServiceOption
  // would make another option on every render. When a product with options is edited, this one
  // goes unused.
  const [firstOption] = useState(() =>
    createServiceOption({ title: intl.formatMessage({ defaultMessage: 'Option 1' }) }),
  );
  // The category is the product's own, else the one the form was opened for, else the first in the
  // store, and undefined if there is none of these. An existing product with an empty list of
  // options keeps it, since ?? replaces only null and undefined.
  const form = useForm<ServiceValues>({
    initial: getServiceValues(
      service ?? getNewService(organization),
      service?.serviceCategoryRef ?? categoryId ?? categories[0]?.id,
      service?.options ?? [firstOption],
    ),
    rules: getOfferRules<ServiceValues>(getOrdering),
  });
  // An existing product keeps its currency even if the organization now uses another; otherwise
  // the numbers in its prices would silently change their worth.
  const currencyCode = service?.currencyCode ?? organization.currencyCode;
  // The ordering is worked out from the submitted values, the same ones that go into the draft.
  // The currency and the category come after the spread, so they win over fields of the same name.
  // The form calls the category categoryRef, while the draft wants serviceCategoryRef.
  const save = () =>
    form.submit((values) =>
      onSubmit({
        ...getOfferDraft(values, getOrdering(values), service),
        currencyCode,
        serviceCategoryRef: values.categoryRef,
      }),
    );
  // The confirmation section hangs on the current values and not on the saved product, so it comes
  // and goes as soon as another order type is picked.
  return (
    <>
      <NavBarForModals
        rightButtons={[
          service
            ? saveButton('NAVBAR_BUTTON_SERVICE_EDIT_SAVE', save, form.canSubmit)
            : createButton('NAVBAR_BUTTON_SERVICE_CREATE', save, form.canSubmit),
        ]}
      />
      <ModalBodyKeyboardAwareScrollView>
        <SectionOffer form={form} kind="service" offer={service} />
        <SectionCategory categories={categories} form={form} isLoading={isLoading} texts={texts} />
        <SectionOptions
          currencyCode={currencyCode}
          isDisabled={form.isBusy}
          onChange={(options) => form.change({ options })}
          options={form.values.options}
          organization={organization}
        />
        <SectionOrder form={form} />
        {getOrdering(form.values).isInApp && <SectionConfirmation form={form} texts={texts} />}
        <SectionAccess form={form} organizationId={organizationId} texts={texts} />
      </ModalBodyKeyboardAwareScrollView>
    </>
  );
}

/** How members get the product. What they buy has a button of its own. */
function SectionOrder({ form }: { form: ServiceFormState }) {
  const intl = useIntl();
  const { applicationType } = form.values;
  const { isByLink } = getOrdering(form.values);
  // By link shows both the link field and the button label, by email shows the label alone, and by
  // purchase shows neither, as the checkout words that button from the price. The same flag draws
  // the border under the first item, which is needed only when something follows.
  const hasButtonLabel = isByLink || applicationType === 'SERVICE_APPLICATION_TYPE_BY_EMAIL';
  return (
    <SectionGroup header={intl.formatMessage({ defaultMessage: 'Order' })}>
      <ListItemSelect
        {...form.select('applicationType')}
        isBorderBottom={hasButtonLabel}
        items={getSelectItems(SERVICE_APPLICATION_TYPES, (type) => getServiceApplicationTypeTranslated(intl, type))}
        label={intl.formatMessage({ defaultMessage: 'Order Type' })}
      />
      {isByLink && <FieldLink form={form} />}
      {hasButtonLabel && (
        <ListItemSelect
          {...form.select('applyButtonType')}
          items={getSelectItems(SERVICE_APPLY_BUTTON_TYPES, (type) => getServiceApplyButtonTypeTranslated(intl, type))}
          label={intl.formatMessage({
            id: 'suite-page-organization-service-create-apply-button-label',
            defaultMessage: 'CTA Button Label',
          })}
        />
      )}
    </SectionGroup>
  );
}
