import { StyleSheet, View } from 'react-native';
import { BodyScroll } from '../base/Body';
import { Door } from '../illustrations/Door';
import { SectionNoData, type SectionNoDataProps } from '../sections/SectionNoData';

export interface PageBodyNoDataProps extends SectionNoDataProps {
  /** Where content may have come meanwhile, the body can be pulled down like a list. */
  onRefresh?: () => void;
}

/** A body that says why there is no content. */
export function PageBodyNoData({ image = <Door scene="empty" />, onRefresh, ...rest }: PageBodyNoDataProps) {
  return (
    <BodyScroll onRefresh={onRefresh}>
      <View style={styles.middle}>
        <SectionNoData {...rest} image={image} />
      </View>
    </BodyScroll>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
});
