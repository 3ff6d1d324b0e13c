import { StyleSheet, View } from 'react-native';
import { BodyScroll } from '../base/Body';
import { Door } from '../illustrations/Door';
import { SectionNoData, type SectionNoDataProps } from '../sections/SectionNoData';

/** A body that says why there is no content. */
export function PageBodyNoData({ image = <Door scene="empty" />, ...rest }: SectionNoDataProps) {
  return (
    <BodyScroll>
      <View style={styles.middle}>
        <SectionNoData {...rest} image={image} />
      </View>
    </BodyScroll>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
});
