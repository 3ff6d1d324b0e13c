/*
 * Two text inputs of the booking forms, for the title and the memo, which fix their own wording
 * and look and take the rest, such as value and handlers, from the caller. The caller's props are
 * spread first, so the ones set here win.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';

/**
 * The label is left out because each field sets its own.
 */
type Field = Omit<ComponentProps<typeof ListItemInputText>, 'label'>;

/** What the booking is for. */
export function TitleField(field: Field) {
  // Serves as the placeholder everywhere, but as the label only outside iOS.
  const title = useIntl().formatMessage({ defaultMessage: 'Title' });
  return (
    <SectionGroup>
      <ListItemInputText
        {...field}
        autoCapitalize="sentences"
        isPaddingLeftAndroid
        label={Platform.OS === 'ios' ? undefined : title}
        placeholder={title}
      />
    </SectionGroup>
  );
}

/** A private note. */
export function MemoField(field: Field) {
  const intl = useIntl();
  const memo = intl.formatMessage({ defaultMessage: 'Memo' });
  return (
    <SectionGroupInputTextarea
      {...field}
      iconLeftNameAndroid="notes"
      label={memo}
      numberOfLines={1}
      placeholder={memo}
      textHelper={intl.formatMessage({ defaultMessage: 'Visible to a booker and administrators.' })}
    />
  );
}
