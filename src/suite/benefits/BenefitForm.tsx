/*
 * Shows the form for making or changing a benefit and hands the finished draft to the caller's
 * `onSubmit`. Values start from the benefit, or from defaults, and live in one `useForm` state
 * that all the sections share. `getOrdering` derives from the application type whether members
 * apply in the app or by a link, and that answer steers the rules, the draft and the fields shown.
 * Sending the draft and closing the screen are left to the caller.
 */
import { defineMessages, useIntl } from 'react-intl';
import { ModalBodyKeyboardAwareScrollView } from '../../components/bodies/ModalBodyScrollView';
import { useForm } from '../../components/helpers/useForm';
import { ListItemInputText } from '../../components/list-items/ListItemInputText';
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
import { useOrganization } from '../organizations/useOrganization';
import {
  BENEFIT_ALLOWANCE_TYPES,
  BENEFIT_APPLICATION_TYPES,
  BENEFIT_APPLY_BUTTON_TYPES,
  getBenefitAllowanceTypeTranslated,
  getBenefitApplicationTypeTranslated,
  getBenefitApplyButtonTypeTranslated,
} from './labels';
import { fetchBenefitCategoriesGet } from './requests';
import { benefitSelectors } from './selectors';
import type { Benefit, BenefitDraft } from './types';

/**
 * Passed as a set to the shared catalogue sections, which get the benefit's own wording this way.
 */
const texts = defineMessages({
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
 * Lays the benefit's own fields over those that every offer has. Each field falls back when it is
 * null or undefined, so an empty object gives a complete set for a new benefit: unlimited
 * allowance, application by email and the 'apply' button.
 */
const getBenefitValues = (benefit: Partial<Benefit>, categoryRef: string | undefined) => ({
  ...getOfferValues(benefit, categoryRef),
  allowanceType: benefit.allowanceType ?? 'BENEFIT_ALLOWANCE_TYPE_UNLIMITED',
  applicationType: benefit.applicationType ?? 'APPLICATION_TYPE_BY_EMAIL',
  applyButtonType: benefit.applyButtonType ?? 'BENEFIT_APPLY_BUTTON_TYPE_APPLY',
  subtitle: benefit.subtitle ?? '',
});

/**
 * Derived from the function, so a field added there reaches the form's type without a second
 * declaration.
 */
type BenefitValues = ReturnType<typeof getBenefitValues>;

/**
 * 'APPLICATION_TYPE_BY_EMAIL' gives `isInApp` true and `isByLink` false;
 * 'BENEFIT_APPLICATION_TYPE_BY_LINK' gives the reverse. Any other type leaves both false, and the
 * two are never true together. The prefixes differ, so take care when copying one name from the
 * other. Rules, draft and fields all ask this function, which keeps them agreed on what applies.
 */
const getOrdering = ({ applicationType }: Pick<BenefitValues, 'applicationType'>): Ordering => ({
  isByLink: applicationType === 'BENEFIT_APPLICATION_TYPE_BY_LINK',
  isInApp: applicationType === 'APPLICATION_TYPE_BY_EMAIL',
});

interface Props {
  /** Without it a new one is made. */
  benefit?: Benefit;
  /** Where a new one goes, unless the person chooses another. */
  categoryId?: string;
  /**
   * Its promise is returned into `form.submit`, so the submission lasts until the caller's work is
   * done.
   */
  onSubmit: (benefit: BenefitDraft) => Promise<void>;
  organizationId: string;
}

/**
 * Lets other code, such as `SectionApplication`, take the form as a prop with its value types
 * intact.
 */
export type BenefitFormState = ReturnType<typeof useForm<BenefitValues>>;

/** Everything that administrators decide about a benefit. */
export function BenefitForm({ benefit, categoryId, onSubmit, organizationId }: Props) {
  const intl = useIntl();
  const { networkRef } = useOrganization(organizationId);
  // The list comes from the store, so categories already there show before the request below has
  // an answer.
  const categories = useAppSelector((state) => benefitSelectors.getCategoriesByOrganizationId(state, organizationId));
  // Asks by network, while the selector above reads by organization. Only the loading state is
  // taken from here.
  const { isLoading } = useRequest(fetchBenefitCategoriesGet, { networkRef });
  // The category is the benefit's own, else the one asked for by `categoryId`, else the first in
  // the store. With none of these it starts undefined. The rules get `getOrdering` as a function,
  // not its result, since the application type can change while the form is open.
  const form = useForm<BenefitValues>({
    initial: getBenefitValues(benefit ?? {}, benefit?.benefitCategoryRef ?? categoryId ?? categories[0]?.id),
    rules: getOfferRules<BenefitValues>(getOrdering),
  });
  // `getOfferDraft` gets the ordering worked out from the submitted values, and the original
  // benefit, if there is one. The form calls the category `categoryRef` for the shared sections;
  // the draft needs it as `benefitCategoryRef`, which is set after the spread so that it wins.
  const save = () =>
    form.submit((values) =>
      onSubmit({ ...getOfferDraft(values, getOrdering(values), benefit), benefitCategoryRef: values.categoryRef }),
    );
  const subtitle = intl.formatMessage({ defaultMessage: 'Subtitle' });
  // The presence of `benefit` decides between the save and the create button; both call the same
  // `save`. The confirmation section appears only for applications made in the app, and goes as
  // soon as another type is chosen.
  return (
    <>
      <NavBarForModals
        rightButtons={[
          benefit
            ? saveButton('NAVBAR_BUTTON_BENEFIT_EDIT_SAVE', save, form.canSubmit)
            : createButton('NAVBAR_BUTTON_BENEFIT_CREATE', save, form.canSubmit),
        ]}
      />
      <ModalBodyKeyboardAwareScrollView>
        <SectionOffer form={form} kind="benefit" offer={benefit}>
          <ListItemInputText
            {...form.input('subtitle')}
            autoCapitalize="sentences"
            autoCorrect={false}
            label={subtitle}
            placeholder={subtitle}
          />
        </SectionOffer>
        <SectionCategory categories={categories} form={form} isLoading={isLoading} texts={texts} />
        <SectionApplication form={form} />
        {getOrdering(form.values).isInApp && <SectionConfirmation form={form} texts={texts} />}
        <SectionAccess form={form} organizationId={organizationId} texts={texts} />
      </ModalBodyKeyboardAwareScrollView>
    </>
  );
}

/** How members get the benefit. */
function SectionApplication({ form }: { form: BenefitFormState }) {
  const intl = useIntl();
  // Read from the current values on each render, so choosing another type changes the rows below
  // at once. In the app: type, allowance, button label. By link: type, link, button label.
  // Otherwise the type stands alone.
  const { isByLink, isInApp } = getOrdering(form.values);
  // The type's row has a bottom border only when other rows follow it, hence the same condition as
  // for the button label.
  return (
    <SectionGroup
      header={intl.formatMessage({
        id: 'suite-page-organization-benefit-create-benefit-application-title',
        defaultMessage: 'Application',
      })}
    >
      <ListItemSelect
        {...form.select('applicationType')}
        isBorderBottom={isByLink || isInApp}
        items={getSelectItems(BENEFIT_APPLICATION_TYPES, (type) => getBenefitApplicationTypeTranslated(intl, type))}
        label={intl.formatMessage({
          id: 'suite-page-organization-benefit-create-benefit-application-type-label',
          defaultMessage: 'Application Type',
        })}
      />
      {isInApp && (
        <ListItemSelect
          {...form.select('allowanceType')}
          isBorderBottom
          items={getSelectItems(BENEFIT_ALLOWANCE_TYPES, (type) => getBenefitAllowanceTypeTranslated(intl, type))}
          label={intl.formatMessage({
            id: 'suite-page-organization-benefit-create-benefit-allowance-type-label',
            defaultMessage: 'Application Allowance',
          })}
        />
      )}
      {isByLink && <FieldLink form={form} />}
      {(isByLink || isInApp) && (
        <ListItemSelect
          {...form.select('applyButtonType')}
          items={getSelectItems(BENEFIT_APPLY_BUTTON_TYPES, (type) => getBenefitApplyButtonTypeTranslated(intl, type))}
          label={intl.formatMessage({
            id: 'suite-page-organization-benefit-create-apply-button-label',
            defaultMessage: 'CTA Button Label',
          })}
        />
      )}
    </SectionGroup>
  );
}
