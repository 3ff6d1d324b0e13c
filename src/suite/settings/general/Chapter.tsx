import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionFeature } from '../SectionFeature';

/** One of several features on a page, apart from those before it. */
export function Chapter(feature: ComponentProps<typeof SectionFeature>) {
  return (
    <View style={styles.chapter}>
      <SectionFeature {...feature} />
    </View>
  );
}

const styles = StyleSheet.create({ chapter: { marginTop: 16 } });
