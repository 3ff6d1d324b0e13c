/*
 * Wraps the text list item with the label, placeholder and error text for a location's name. The
 * caller's props are spread first, so the fixed ones win, and the type leaves out `label` because
 * it is set here.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';

/** What a location is called. */
export function NameField(field: Omit<ComponentProps<typeof ListItemInputText>, 'label'>) {
  const intl = useIntl();
  const name = intl.formatMessage({ id: 'workspace-name', defaultMessage: 'Name' });
  return (
    <ListItemInputText
      {...field}
      autoCapitalize="sentences"
      isBorderBottom
      isPaddingLeftAndroid
      isRequired
      label={name}
      placeholder={name}
      textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a name of your location.' })}
    />
  );
}
