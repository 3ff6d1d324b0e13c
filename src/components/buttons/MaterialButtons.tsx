/*
 * Names three looks of `ButtonBase`. `kind` comes after the spread, so one among the props has no
 * effect.
 */
import { ButtonBase, type ButtonProps } from '../base/ButtonBase';

export function ButtonFilledTonalAndroid(props: ButtonProps) {
  return <ButtonBase {...props} kind="filledTonal" />;
}

export function ButtonOutlinedAndroid(props: ButtonProps) {
  return <ButtonBase {...props} kind="outlined" />;
}

export function ButtonTextAndroid(props: ButtonProps) {
  return <ButtonBase {...props} kind="text" />;
}
