import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { getSelectItems } from '../../components/pickers/select-items';
import { SectionGroupSelect } from '../../components/sections/SectionGroupSelect';
import type { VisibilityType } from './types';
import { getVisibilityDescription, getVisibilityLabel, VISIBILITY_TYPES_ARRAY } from './visibility-texts';

interface Props extends Pick<ComponentProps<typeof SectionGroupSelect<VisibilityType>>, 'isDisabled' | 'onChange'> {
  selected: VisibilityType;
}

/** Who may see a room or a desk. */
export function SectionVisibility(select: Props) {
  const intl = useIntl();
  return (
    <SectionGroupSelect
      {...select}
      items={getSelectItems(VISIBILITY_TYPES_ARRAY, (visibility) => getVisibilityLabel(intl, visibility))}
      label={intl.formatMessage({ defaultMessage: 'Visibility' })}
      textHelper={getVisibilityDescription(intl, select.selected)}
    />
  );
}
