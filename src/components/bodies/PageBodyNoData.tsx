import { ScrollView, StyleSheet, View } from 'react-native';
import { SectionNoData, type SectionNoDataProps } from '../sections/SectionNoData';

/** A body that says why there is no content. Large texts and small windows scroll. */
export function PageBodyNoData({ image = <View style={styles.door} />, ...rest }: SectionNoDataProps) {
  return (
    <ScrollView contentContainerStyle={styles.content} style={styles.body}>
      <SectionNoData {...rest} image={image} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, width: '100%' },
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
  door: { height: 208, width: 176 },
});

export default PageBodyNoData;
