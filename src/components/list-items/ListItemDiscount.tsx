/*
 * Offers the whole percentages from 0 to 100 through a `ListItemSelect`.
 */
import { ListItemSelect } from './ListItemSelect';
import type { RowProps } from './row-props';

interface Props extends Pick<RowProps, 'isBorderBottom' | 'isDisabled' | 'isPaddingLeftAndroid'> {
  iconNameIOS?: RowProps['iconLeftNameIOS'];
  label: string;
  onChange: (percentage: number) => void;
  value: number;
}

/**
 * There are 101 because 0% and 100% both count. A value between two of them, such as 12.5, matches
 * no item, so the row shows none.
 */
const percentages = Array.from({ length: 101 }, (_, value) => ({ key: String(value), label: `${value}%`, value }));

export function ListItemDiscount({ iconNameIOS, value, ...rest }: Props) {
  return <ListItemSelect {...rest} iconLeftNameIOS={iconNameIOS} isSmallAndroid items={percentages} selected={value} />;
}
