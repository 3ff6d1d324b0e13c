import { ButtonBase, type ButtonProps } from '../base/ButtonBase';

/** Leaves the app's own pages. */
export function ButtonExternal(props: ButtonProps) {
  return <ButtonBase iconLeftNameAndroid="open-in-new" {...props} kind="text" />;
}
