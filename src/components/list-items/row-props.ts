import type { ReactElement, ReactNode } from 'react';
import type { Role } from 'react-native';
import type { TapHandler } from '../base/Touchable';
import type { MaterialIconName } from '../icons/MaterialIcon';
import type { SystemSymbolName } from '../icons/SystemSymbol';

export interface RowLine {
  styleColor?: string;
  /** A text, or an element that draws the whole line. */
  text?: ReactNode;
}

/** What callers may give to any row of a list or group. */
export interface RowProps {
  href?: string;
  /** What a tap on the icon at the end does, for those who can't see it. */
  iconLabel?: string;
  iconLeftContainerWidth?: number;
  iconLeftNameAndroid?: MaterialIconName;
  iconLeftNameIOS?: SystemSymbolName;
  iconLeftSize?: number;
  iconRightNameAndroid?: MaterialIconName;
  id?: string;
  /** Callers set it on every row but the last. */
  isBorderBottom?: boolean;
  isDisabled?: boolean;
  isLoading?: boolean;
  /** The value may take any number of lines. */
  isMultiline?: boolean;
  /** The text starts where it would after an icon. */
  isPaddingLeftAndroid?: boolean;
  isSmallAndroid?: boolean;
  isSmallIOS?: boolean;
  /** Takes the width that it is given, as the rows of a table do. */
  isWide?: boolean;
  label?: ReactNode;
  onIconTap?: () => void;
  onTap?: TapHandler;
  /** The photo of the person whom the label names; with null, the first letter. */
  photoUrl?: string | null;
  renderIcon?: (props: { color: string; size: number }) => ReactNode;
  renderIconCustom?: (props: { isDisabled: boolean; size: number }) => ReactNode;
  renderIconLeft?: (props: { size: number }) => ReactNode;
  renderLabel?: (label: ReactElement) => ReactNode;
  renderValue?: (value: ReactElement) => ReactNode;
  renderValueIOS?: () => ReactNode;
  value?: ReactNode;
  /** The value stands under the label. */
  valueIsDescription?: boolean;
  valueIsDescriptionIOS?: boolean;
  valueIsRed?: boolean;
}

/** What the kit's own rows add. */
export interface RowBaseProps extends RowProps {
  isChecked?: boolean;
  /** Texts one under the other, in place of the label. */
  lines?: readonly RowLine[];
  role?: Role;
  styleHeight?: number;
}
