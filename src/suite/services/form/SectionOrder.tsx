/*
 * Renders the part of the product form that sets how an order is placed: a picker of the order
 * type and, depending on the type, a link field and a picker of the button label. It keeps no
 * state of its own. Picking another type changes the form's values, and the next render works out
 * from them which rows to show.
 */
import { useIntl } from 'react-intl';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { FieldLink } from '@/suite/catalogue/form/FieldLink';
import {
  getServiceApplicationTypeTranslated,
  getServiceApplyButtonTypeTranslated,
  SERVICE_APPLICATION_TYPES,
  SERVICE_APPLY_BUTTON_TYPES,
} from '../labels';
import { getOrdering, type ServiceFormState } from './values';

/** How members get the product. What they buy has a button of its own. */
export function SectionOrder({ form }: { form: ServiceFormState }) {
  const intl = useIntl();
  const { applicationType } = form.values;
  const { isByLink } = getOrdering(form.values);
  // Also decides the border of the first picker, because a row follows it exactly when this is
  // true: by link brings the link field and the label, by email the label alone. Hiding the label
  // picker here leaves `applyButtonType` in the form as it was.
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
