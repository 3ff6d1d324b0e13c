import { ButtonBase, type ButtonProps } from '../base/ButtonBase';

/** The main action of a page, a modal or a body. */
export function ButtonBigPrimary(props: ButtonProps) {
  return <ButtonBase {...props} kind="contained" size="big" />;
}

/** The second, weaker action beside it. */
export function ButtonBigSecondary(props: ButtonProps) {
  return <ButtonBase {...props} kind="text" size="big" />;
}
