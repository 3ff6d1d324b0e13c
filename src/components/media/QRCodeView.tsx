import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '../base/Loader';
import { RADIUS } from '../layout/sizes';
import type { QRCodeProps } from './QRCodePicture';

const QRCodePicture = lazy(() => import('./QRCodePicture'));

const SIZE = 200;
const EDGE_WIDTH = 16;
const PAPER_SIZE = SIZE + 2 * EDGE_WIDTH;

interface Props {
  isLoading?: boolean;
  value?: string;
}

/** A code that another device reads with its camera; nothing without a value. */
export function QRCodeView({ isLoading = false, value }: Props) {
  if (!isLoading && !value) return null;
  const loader = <Loader styleHeight={PAPER_SIZE} />;
  return (
    <View style={styles.place}>
      {value ? (
        <Suspense fallback={loader}>
          <View style={styles.paper}>
            <QRCodePicture size={SIZE} value={value} />
          </View>
        </Suspense>
      ) : (
        loader
      )}
    </View>
  );
}

/** The code alone, right on what lies below it. */
export function QRCodePlain(props: QRCodeProps) {
  return (
    <Suspense fallback={<View style={{ height: props.size }} />}>
      <QRCodePicture {...props} />
    </Suspense>
  );
}

const styles = StyleSheet.create({
  // Readers need dark on light, also at night.
  paper: {
    alignSelf: 'center',
    backgroundColor: '#ffffff',
    borderRadius: RADIUS,
    height: PAPER_SIZE,
    padding: EDGE_WIDTH,
    width: PAPER_SIZE,
  },
  place: { paddingVertical: 16 },
});
