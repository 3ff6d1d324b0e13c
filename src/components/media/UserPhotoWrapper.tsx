/*
 * Clips its content to a circle, with half the diameter as the radius; the caller's style comes
 * last and wins.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { getPhotoDiameter } from './photo-colors';

interface Props extends ViewProps {
  diameter?: number;
}

/** A round box that clips what it holds. */
export function UserPhotoWrapper({ diameter = getPhotoDiameter(), style, ...rest }: Props) {
  return (
    <View {...rest} style={[styles.circle, { borderRadius: diameter / 2, height: diameter, width: diameter }, style]} />
  );
}

export function UserPhotoWrapperWithMarginVertical(props: Props) {
  // A `style` among the props replaces the margin, as they are spread after it.
  return <UserPhotoWrapper style={styles.margin} {...props} />;
}

const styles = StyleSheet.create({
  circle: { flexShrink: 0, overflow: 'hidden' },
  margin: { marginVertical: 8 },
});
