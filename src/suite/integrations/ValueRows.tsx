import { useIntl } from 'react-intl';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import type { RowProps } from '@/components/list-items/row-props';
import { type GroupProps, SectionGroup } from '@/components/sections/SectionGroup';
import { isFilled } from '@/utils/checks';

export interface ValueRow extends Omit<RowProps, 'value'> {
  label: string;
  value: string | null | undefined;
}

interface Props extends Pick<GroupProps, 'footerError' | 'header'> {
  rows: readonly (ValueRow | false)[];
}

/** What is known of an account, one thing a row. */
export function ValueRows({ rows, ...group }: Props) {
  const shown = rows.filter((row) => !!row);
  return (
    <SectionGroup {...group}>
      {shown.map((row, index) => (
        <ListItemLabelValue
          isBorderBottom={index < shown.length - 1}
          isPaddingLeftAndroid
          key={row.label}
          {...row}
          value={isFilled(row.value) ? row.value : '-'}
        />
      ))}
    </SectionGroup>
  );
}

/** How switches read where they can't be changed. */
export function useSwitchText() {
  const intl = useIntl();
  return (isOn: boolean | undefined) =>
    isOn ? intl.formatMessage({ defaultMessage: 'On' }) : intl.formatMessage({ defaultMessage: 'Off' });
}
