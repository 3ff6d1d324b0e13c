import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BodyScroll } from '../base/Body';
import { Door } from '../illustrations/Door';
import { BelowBar } from '../nav-bars/BelowBar';
import { SectionNoData, type SectionNoDataProps } from '../sections/SectionNoData';

interface PageBodyNoDataProps extends SectionNoDataProps {
  /** Stands at the top. */
  head?: ReactNode;
  /** Where content may have come meanwhile, the body can be pulled down like a list. */
  onRefresh?: () => void;
}

/** A body that says why there is no content. */
export function PageBodyNoData({ head, image = <Door scene="empty" />, onRefresh, ...rest }: PageBodyNoDataProps) {
  return (
    // The middle of a page that goes on under its bar would lie too low, and a button at the end out of sight.
    <BelowBar>
      <BodyScroll onRefresh={onRefresh}>
        {head}
        <View style={styles.middle}>
          <SectionNoData {...rest} image={image} />
        </View>
      </BodyScroll>
    </BelowBar>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
});
