/*
 * Builds the form for making or changing a benefit on top of the shared OfferForm. The values
 * start from the benefit, or from defaults, and live in useForm, whose state is handed both to
 * OfferForm and to SectionApplication as its child. On saving, the values are turned into a
 * BenefitDraft and passed to onSubmit together with the edit. The ordering is derived from the
 * values again wherever it is needed, so it can't disagree with the chosen application type.
 */
import { defineMessages, useIntl } from 'react-intl';
import { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { OfferForm, type OfferFormTexts } from '@/suite/catalogue/form/OfferForm';
import { getOfferDraft, getOfferRules, offerRechecks } from '@/suite/catalogue/form/values';
import { useOrganization } from '@/suite/organizations/useOrganization';
import type { Edit } from '@/utils/changes';
import { fetchBenefitCategoriesGet } from '../requests';
import { benefitSelectors } from '../selectors';
import type { Benefit, BenefitDraft } from '../types';
import { SectionApplication } from './SectionApplication';
import { type BenefitValues, getBenefitValues, getOrdering } from './values';

const buttonIds = { create: 'NAVBAR_BUTTON_BENEFIT_CREATE', save: 'NAVBAR_BUTTON_BENEFIT_EDIT_SAVE' };

/**
 * Used as they are for a new benefit. When one is changed, textsOfEdit replaces two of them.
 */
const texts: OfferFormTexts = defineMessages({
  access: { id: 'suite-page-organization-benefit-create-permission-title', defaultMessage: 'Access' },
  category: { id: 'suite-page-organization-benefit-create-benefit-category', defaultMessage: 'Category' },
  emailOrganization: {
    id: 'suite-page-organization-benefit-create-email-manager-label',
    defaultMessage: 'Manager email',
  },
  emailProvider: {
    id: 'suite-page-organization-benefit-create-email-provider-label',
    defaultMessage: 'Provider email',
  },
  featured: { id: 'suite-page-organization-benefit-create-is-featured-label', defaultMessage: 'Featured' },
  featuredHint: {
    id: 'suite-page-organization-benefit-create-is-featured-desc',
    defaultMessage: 'The featured benefit will appear at the top of the Benefits page.',
  },
  locationsEmpty: { defaultMessage: 'The benefit is only visible to administrators.' },
  locationsHint: { defaultMessage: 'Allow only members of certain locations to access the benefit.' },
});

/**
 * The keys have to be equal to those in texts, or the spread below would add texts instead of
 * replacing them.
 */
const textsOfEdit = defineMessages({
  category: { id: 'suite-page-organization-benefit-edit-benefit-category', defaultMessage: 'Category' },
  /** Who changes a benefit may take its last location away. */
  locationsHint: {
    id: 'suite-page-organization-benefit-edit-is-private-desc',
    defaultMessage:
      'Allow only members of certain locations to access the benefit. If nothing is selected, the benefit is only visible to administrators.',
  },
});

interface Props {
  /** Without it a new one is made. */
  benefit?: Benefit;
  /** Where a new one goes, unless the person chooses another. */
  categoryId?: string;
  /** Gets all of it, and the edit of it. */
  onSubmit: (benefit: BenefitDraft, edit: Edit<BenefitDraft>) => Promise<void>;
  /**
   * Leads to the network whose categories are requested, and to the categories that are picked
   * from the store.
   */
  organizationId: string;
}

/** Everything that administrators decide about a benefit. */
export function BenefitForm({ benefit, categoryId, onSubmit, organizationId }: Props) {
  const intl = useIntl();
  const { networkRef } = useOrganization(organizationId);
  const categories = useAppSelector((state) => benefitSelectors.getCategoriesByOrganizationId(state, organizationId));
  const categoriesRequest = useRequest(fetchBenefitCategoriesGet, { networkRef });
  // An existing benefit keeps its own reference, even a missing one, so that a lost category has
  // to be chosen anew. A new benefit takes categoryId, or else the first category: with `tools` as
  // the first and no categoryId it starts in `tools`. With no categories at all it is undefined.
  const category = benefit ? benefit.benefitCategoryRef : (categoryId ?? categories[0]?.id);
  // The rules get getOrdering as a function, not its result, because which fields count depends on
  // the application type at the time of checking. The record is undefined for a new benefit.
  const form = useForm<BenefitValues>({
    initial: getBenefitValues(benefit ?? {}, category),
    rechecks: offerRechecks,
    record: benefit,
    rules: getOfferRules<BenefitValues>(getOrdering),
  });
  // Takes the shared part of the draft from getOfferDraft, which gets the original benefit too,
  // and then sets the category under the name benefits use: categoryRef in the form becomes
  // benefitCategoryRef. Coming after the spread, it wins over a value from there.
  const getDraft = (values: BenefitValues): BenefitDraft => ({
    ...getOfferDraft(values, getOrdering(values), benefit),
    benefitCategoryRef: values.categoryRef,
  });
  // Hands over getDraft itself, so the draft is made by the form when it submits.
  const save = () => form.submitAs(getDraft, onSubmit);
  const subtitle = intl.formatMessage({ defaultMessage: 'Subtitle' });
  // The later spread wins in texts: when changing a benefit, category and locationsHint come from
  // textsOfEdit and the rest stays.
  return (
    <OfferForm
      buttonIds={buttonIds}
      categories={categories}
      categoriesRequest={categoriesRequest}
      form={form}
      kind="benefit"
      offer={benefit}
      onSave={save}
      ordering={getOrdering(form.values)}
      organizationId={organizationId}
      subtitle={
        <ListItemInputText
          {...form.input('subtitle')}
          autoCapitalize="sentences"
          autoCorrect={false}
          label={subtitle}
          placeholder={subtitle}
        />
      }
      texts={benefit ? { ...texts, ...textsOfEdit } : texts}
    >
      <SectionApplication form={form} />
    </OfferForm>
  );
}
