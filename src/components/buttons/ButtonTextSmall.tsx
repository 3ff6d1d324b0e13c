/*
 * `kind` and `size` follow the spread, so callers can't override them.
 */
import { ButtonBase, type ButtonProps } from '../base/ButtonBase';

export function ButtonTextSmall(props: ButtonProps) {
  return <ButtonBase {...props} kind="text" size="small" />;
}
