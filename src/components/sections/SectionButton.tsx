import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ButtonFullListItem } from '../buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '../buttons/ButtonsRowColumn';
import { type GroupProps, SectionGroup } from './SectionGroup';

type ButtonProps = ComponentProps<typeof ButtonFullListItem>;

/** A button that stands by itself among the sections of a page. */
export function SectionButton({ footer, header, ...button }: ButtonProps & Pick<GroupProps, 'footer' | 'header'>) {
  return (
    <SectionGroup footer={footer} header={header}>
      <ButtonsRowColumn>
        <ButtonFullListItem {...button} />
      </ButtonsRowColumn>
    </SectionGroup>
  );
}

interface DeleteProps extends Pick<ButtonProps, 'isDisabled' | 'onTap'> {
  /** There the top bar has it: see `deleteOnAndroid`. */
  isInMenuAndroid?: boolean;
  label?: string;
}

/** At the foot of a page: deletes what it shows, or gives it up by another name. */
export function SectionDelete({ isInMenuAndroid = false, label, ...button }: DeleteProps) {
  const intl = useIntl();
  if (isInMenuAndroid && Platform.OS === 'android') return null;
  return (
    <SectionButton
      {...button}
      isDestructive
      label={label ?? intl.formatMessage({ defaultMessage: 'Delete' })}
      typeAndroid="outlined"
    />
  );
}
