/*
 * Draws the one required text input for what a company is called, so that the creation and
 * settings modals, which both spread their form's input props into it, ask for it alike.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { SectionGroup } from '@/components/sections/SectionGroup';

/** What a company is called. */
export function CompanyNameField(field: Omit<ComponentProps<typeof ListItemInputText>, 'label'>) {
  const intl = useIntl();
  // On iOS the label is undefined, which leaves the placeholder alone to say what belongs here.
  const name = intl.formatMessage({ id: 'name-title', defaultMessage: 'Name' });
  return (
    <SectionGroup>
      <ListItemInputText
        {...field}
        autoCapitalize="sentences"
        isRequired
        label={Platform.OS === 'ios' ? undefined : name}
        placeholder={name}
        textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label: name })}
      />
    </SectionGroup>
  );
}
