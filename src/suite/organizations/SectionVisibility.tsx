/*
 * Lets the person pick a visibility and explains the selected one below it. The selection and its
 * handler belong to the caller and pass straight through.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import type { VisibilityType } from './types';
import { getVisibilityDescription, getVisibilityLabel, VISIBILITY_TYPES_ARRAY } from './visibility-texts';

interface Props extends Omit<ComponentProps<typeof SectionGroupSelect<VisibilityType>>, 'items' | 'label'> {
  choices?: readonly VisibilityType[];
}

/** Who may see something, and what that means. */
export function SectionVisibility({ choices = VISIBILITY_TYPES_ARRAY, ...select }: Props) {
  const intl = useIntl();
  // The helper text stands before the spread, so a caller can replace it; the items and the label
  // stand after it and can't be replaced.
  return (
    <SectionGroupSelect
      textHelper={getVisibilityDescription(intl, select.selected)}
      {...select}
      items={getSelectItems(choices, (visibility) => getVisibilityLabel(intl, visibility))}
      label={intl.formatMessage({ defaultMessage: 'Visibility' })}
    />
  );
}
