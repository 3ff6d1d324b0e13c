/*
 * Centres its children in a full-width box of fixed height. Because of `||`, a `styleHeight` of 0
 * falls back to `BUTTON_FULL_ANDROID_HEIGHT` just as an absent one does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BUTTON_FULL_ANDROID_HEIGHT } from '../layout/sizes';

interface Props {
  children?: ReactNode;
  styleHeight?: number;
}

/** The box of one full-width button. */
export function ButtonFullWrapper({ children, styleHeight }: Props) {
  return <View style={[styles.box, { height: styleHeight || BUTTON_FULL_ANDROID_HEIGHT }]}>{children}</View>;
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center', width: '100%' } });
