import { ScrollView, StyleSheet, View } from 'react-native';
import { Door } from '../illustrations/Door';
import { WithLargeTitle } from '../nav-bars/LargeTitle';
import { SectionNoData, type SectionNoDataProps } from '../sections/SectionNoData';

/** A body that says why there is no content. Large texts and small windows scroll. */
export function PageBodyNoData({ image = <Door scene="empty" />, ...rest }: SectionNoDataProps) {
  return (
    <ScrollView contentContainerStyle={styles.content} style={styles.body}>
      <WithLargeTitle>
        <View style={styles.block}>
          <SectionNoData {...rest} image={image} />
        </View>
      </WithLargeTitle>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  block: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
  body: { flex: 1, width: '100%' },
  content: { flexGrow: 1 },
});

export default PageBodyNoData;
