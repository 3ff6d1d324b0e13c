import { ChoiceRow } from '../base/ChoiceRow';
import type { RowProps } from './row-props';

interface Props extends RowProps {
  iconIsRightIOS?: boolean;
  isChecked?: boolean;
}

/** One of several choices that exclude each other. */
export function ListItemRadio({ iconIsRightIOS, ...rest }: Props) {
  return <ChoiceRow {...rest} kind="radio" markIsRightIOS={iconIsRightIOS} />;
}
