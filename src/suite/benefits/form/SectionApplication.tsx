/*
 * Shows the fields for applying and adapts them to the application type chosen in the first one.
 * The type is turned into two flags by getOrdering, and the choice is written to the form's state,
 * so a new choice renders the right fields at once. Labels come from the same functions as
 * elsewhere in the app, here with the lists of types as items.
 */
import { useIntl } from 'react-intl';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { FieldLink } from '@/suite/catalogue/form/FieldLink';
import {
  BENEFIT_ALLOWANCE_TYPES,
  BENEFIT_APPLICATION_TYPES,
  BENEFIT_APPLY_BUTTON_TYPES,
  getBenefitAllowanceTypeTranslated,
  getBenefitApplicationTypeTranslated,
  getBenefitApplyButtonTypeTranslated,
} from '../labels';
import { type BenefitFormState, getOrdering } from './values';

/** How members get the benefit. */
export function SectionApplication({ form }: { form: BenefitFormState }) {
  const intl = useIntl();
  // At most one of the two is true, as they compare one value with two different types. With
  // APPLICATION_TYPE_NONE both are false.
  const { isByLink, isInApp } = getOrdering(form.values);
  // By email there are three rows: type, allowance and button label. By link the allowance gives
  // way to the link, as ButtonApply doesn't look up earlier applications for links. Without an
  // application the type stands alone, and its bottom border is dropped because no row follows.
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
