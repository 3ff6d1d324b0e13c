/*
 * Lists labels with their values, with a dash for a value that isn't filled and an optional error
 * under its row. useSwitchText turns flags into words for such rows.
 */
import { Fragment } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import type { RowProps } from '@/components/list-items/row-props';
import { SectionFooterError } from '@/components/sections/SectionFooterError';
import { type GroupProps, SectionGroup } from '@/components/sections/SectionGroup';
import { isFilled } from '@/utils/checks';

export interface ValueRow extends Omit<RowProps, 'value'> {
  /** Stands right under the row. */
  error?: string | null;
  /**
   * Serves as the React key too, so labels in one list must differ.
   */
  label: string;
  value: string | null | undefined;
}

interface Props extends Pick<GroupProps, 'footerError' | 'header'> {
  /**
   * A row can be given as false, so that callers can write a condition in place.
   */
  rows: readonly (ValueRow | false)[];
}

/** What is known of an account, one thing a row. */
export function ValueRows({ rows, ...group }: Props) {
  // False rows are dropped before the border test: of [a, b, false], b is the last of two and gets
  // no border, though it would if all three were counted.
  const shown = rows.filter((row) => !!row);
  return (
    <SectionGroup {...group}>
      {shown.map(({ error, ...row }, index) => (
        <Fragment key={row.label}>
          <ListItemLabelValue
            isBorderBottom={!error && index < shown.length - 1}
            isPaddingLeftAndroid
            {...row}
            value={isFilled(row.value) ? row.value : '-'}
          />
          {error && (
            <View style={styles.error}>
              <SectionFooterError isPaddingLeftAndroid>{error}</SectionFooterError>
            </View>
          )}
        </Fragment>
      ))}
    </SectionGroup>
  );
}

/** How switches read where they can't be changed. */
export function useSwitchText() {
  const intl = useIntl();
  // A missing flag reads as Off.
  return (isOn: boolean | undefined) =>
    isOn ? intl.formatMessage({ defaultMessage: 'On' }) : intl.formatMessage({ defaultMessage: 'Off' });
}

const styles = StyleSheet.create({ error: { marginTop: -8, paddingBottom: 12 } });
