/*
 * Lays out one row: an icon or photo, the texts, then a custom element, a spinner, a chevron or an
 * icon. What stands at the start is worked out first, because its presence and width also decide
 * the padding and where the divider begins. The same content is then wrapped in a `Touchable` if
 * the row has `onTap`, or in a plain view if not. An icon with its own action is placed beside
 * that wrapper, so that the two touch targets don't nest. Inside a `FixedHeightContext` the row
 * fills its parent and the minimum heights don't apply.
 */
import { type ReactNode, useContext } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { MaterialIcon } from '../icons/MaterialIcon';
import { SystemSymbol } from '../icons/SystemSymbol';
import {
  ACTION_ICON_COLORFUL_SIZE_IOS,
  ACTION_ICON_SIZE_ANDROID,
  BUTTON_3_LINES_HEIGHT,
  BUTTON_FULL_ANDROID_HEIGHT,
  BUTTON_FULL_ANDROID_SMALL_HEIGHT,
  BUTTON_FULL_IOS_HEIGHT,
  BUTTON_FULL_PHOTO_BIG,
  BUTTON_FULL_SMALL_IOS_HEIGHT,
  BUTTON_FULL_WITH_PHOTO_HEIGHT,
  COLUMN,
  EDGE,
  RADIUS,
} from '../layout/sizes';
import type { RowBaseProps } from '../list-items/row-props';
import { UserPhoto } from '../media/UserPhoto';
import { FixedHeightContext } from './fixed-height';
import { useIndent } from './group-icons';
import { Divider } from './RowFoot';
import { isEmpty, RowTexts } from './RowTexts';
import { Touchable } from './Touchable';

const getIconSize = () => (Platform.OS === 'ios' ? ACTION_ICON_COLORFUL_SIZE_IOS : ACTION_ICON_SIZE_ANDROID);

/**
 * The first match wins: `lines` beat a photo or a description, and these beat the small variants,
 * so `isSmallIOS` does nothing on a row with a photo. `isDescription` is passed separately because
 * `Row` has already merged the flag that holds for iOS alone.
 */
function getMinHeight({ isSmallAndroid, isSmallIOS, lines, photoUrl, value }: RowBaseProps, isDescription: boolean) {
  if (lines) return BUTTON_3_LINES_HEIGHT;
  if (photoUrl !== undefined || (isDescription && !isEmpty(value))) return BUTTON_FULL_WITH_PHOTO_HEIGHT;
  if (Platform.OS === 'ios') return isSmallIOS ? BUTTON_FULL_SMALL_IOS_HEIGHT : BUTTON_FULL_IOS_HEIGHT;
  return isSmallAndroid ? BUTTON_FULL_ANDROID_SMALL_HEIGHT : BUTTON_FULL_ANDROID_HEIGHT;
}

/** What stands before the texts. */
function renderLeft(props: RowBaseProps, color: string): ReactNode {
  const { iconLeftNameAndroid, iconLeftNameIOS, iconLeftSize = getIconSize(), label, photoUrl } = props;
  // A custom renderer beats the photo, and the photo beats the icons. `leftWidth` in `Row` relies
  // on the same order, so change both together.
  if (props.renderIconLeft) return props.renderIconLeft({ size: iconLeftSize });
  // Compared with undefined and not tested for truth, so an empty URL still gets a `UserPhoto` and
  // the height of a row with a photo.
  if (photoUrl !== undefined) {
    return (
      <UserPhoto
        diameter={BUTTON_FULL_PHOTO_BIG}
        label={typeof label === 'string' ? label : undefined}
        url={photoUrl}
      />
    );
  }
  if (Platform.OS === 'ios') return iconLeftNameIOS && <SystemSymbol name={iconLeftNameIOS} size={iconLeftSize} />;
  return iconLeftNameAndroid && <MaterialIcon color={color} name={iconLeftNameAndroid} size={iconLeftSize} />;
}

/** Label and value in one phrase. Texts that are elements are read as they stand. */
function getAccessibilityLabel({ label, lines, value }: RowBaseProps): string | undefined {
  // `lines` replace the label here, while the value is added in both cases.
  const texts = [...(lines ? lines.map(({ text }) => text) : [label]), value].filter((text) => !isEmpty(text));
  // The label "Tax" with the value "19 %" becomes "Tax, 19 %". One element among the texts makes
  // the result undefined, and with no texts left it is an empty string, which `isPhrase` counts as
  // no phrase.
  return texts.every((text) => typeof text === 'string' || typeof text === 'number') ? texts.join(', ') : undefined;
}

/** Whether all that the row holds are its two texts, so that a reader says them in one go. */
const isPhrase = ({ renderIconCustom, renderLabel, renderValue, renderValueIOS, ...props }: RowBaseProps) =>
  !(renderIconCustom || renderLabel || renderValue || renderValueIOS) && Boolean(getAccessibilityLabel(props));

/** One row of a list or group: something at its start, its texts, something at its end. */
export function Row(props: RowBaseProps) {
  const { colors } = useTheme();
  const isFixed = useContext(FixedHeightContext);
  const isIOS = Platform.OS === 'ios';
  const { isDisabled = false, isLoading = false, onIconTap, onTap } = props;
  const isDescription = Boolean(props.valueIsDescription || (isIOS && props.valueIsDescriptionIOS));

  const left = renderLeft(props, colors.onSurfaceVariant);
  // An explicit width comes first. A photo gets its own diameter, unless `renderIconLeft` has
  // taken its place; then the size of an icon applies.
  const leftWidth =
    props.iconLeftContainerWidth ??
    (props.photoUrl === undefined || props.renderIconLeft ? getIconSize() : BUTTON_FULL_PHOTO_BIG);
  const indent = useIndent({ hasIcon: Boolean(left), isPaddingLeftAndroid: props.isPaddingLeftAndroid });

  const iconProps = { color: colors.onSurfaceVariant, size: ACTION_ICON_SIZE_ANDROID };
  // `renderIcon` wins, and the named icon is used only if it is absent or returns null or
  // undefined.
  const iconRight =
    props.renderIcon?.(iconProps) ??
    (props.iconRightNameAndroid && <MaterialIcon {...iconProps} name={props.iconRightNameAndroid} />);
  // The chevron marks a row on iOS that can be tapped. A row with a role, such as the radio and
  // checkbox rows, or with an icon at its end goes without.
  const isChevronShown = isIOS && Boolean(onTap) && !props.role && !iconRight;

  // While loading, the spinner takes the place of the chevron and of an icon without its own
  // action. `renderIconCustom` is drawn in either case and is told whether the row is disabled.
  const content = (
    <View style={[styles.content, !isFixed && styles.airy]}>
      {left && <View style={[styles.left, { width: leftWidth }, isDisabled && styles.disabled]}>{left}</View>}
      <RowTexts {...props} isDescription={isDescription} isFixed={isFixed} />
      {props.renderIconCustom?.({ isDisabled, size: getIconSize() })}
      {isLoading && <ActivityIndicator aria-hidden color={colors.primary} size={24} />}
      {/* A row that is disabled for a moment keeps its texts where they are. */}
      {!isLoading && isChevronShown && (
        <MaterialIcon color={isDisabled ? 'transparent' : colors.outline} name="chevron-right" size={20} />
      )}
      {!isLoading && !onIconTap && iconRight && <View style={isDisabled && styles.disabled}>{iconRight}</View>}
    </View>
  );
  const style = [styles.main, { paddingStart: left ? EDGE : indent }];
  // Without `onTap` the view is one accessible element only if its texts form a phrase; otherwise
  // a reader reaches the parts one by one. The divider starts after the padding, the left element
  // and the gap, hence `EDGE + leftWidth + EDGE`. The icon button is announced with the row's
  // label after its own, as in "Delete, Tax", so that equal buttons in a list can be told apart.
  return (
    <View
      style={[
        styles.row,
        props.isWide && styles.wide,
        isFixed ? styles.fixed : { minHeight: props.styleHeight ?? getMinHeight(props, isDescription) },
      ]}
    >
      {onTap ? (
        <Touchable
          accessibilityLabel={getAccessibilityLabel(props)}
          href={props.href}
          id={props.id}
          isBusy={isLoading}
          isChecked={props.isChecked}
          isDisabled={isDisabled}
          onTap={onTap}
          role={props.role}
          style={style}
        >
          {content}
        </Touchable>
      ) : (
        <View accessible={isPhrase(props)} id={props.id} style={style}>
          {content}
        </View>
      )}
      {onIconTap && iconRight && (
        <Touchable
          accessibilityLabel={getAccessibilityLabel({ label: props.iconLabel, value: props.label })}
          isDisabled={isDisabled}
          onTap={onIconTap}
          style={styles.iconButton}
        >
          {iconRight}
        </Touchable>
      )}
      {props.isBorderBottom && <Divider start={left ? EDGE + leftWidth + EDGE : indent} />}
    </View>
  );
}

/**
 * `wide` comes after `row` in the style list, so its `maxWidth` overrides one set there. `main`
 * stretches to the height of the row, which makes the whole height respond to a tap.
 */
const styles = StyleSheet.create({
  airy: { paddingVertical: 8 },
  content: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: EDGE },
  disabled: { opacity: 0.38 },
  fixed: { height: '100%' },
  iconButton: { alignItems: 'center', borderRadius: 24, height: 48, justifyContent: 'center', marginEnd: 4, width: 48 },
  left: { alignItems: 'center', justifyContent: 'center' },
  main: { alignSelf: 'stretch', borderRadius: RADIUS, flex: 1, flexDirection: 'row', paddingEnd: EDGE },
  row: { ...COLUMN, alignItems: 'center', flexDirection: 'row' },
  wide: { maxWidth: '100%' },
});
