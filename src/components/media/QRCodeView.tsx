import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '../base/Loader';
import { RADIUS } from '../layout/sizes';

const QRCodePicture = lazy(() => import('./QRCodePicture'));

const SIZE = 200;

interface Props {
  isLoading?: boolean;
  value?: string;
}

/** A code that another device reads with its camera; nothing without a value. */
export function QRCodeView({ isLoading = false, value }: Props) {
  if (isLoading) return <Loader styleHeight={SIZE} />;
  if (!value) return null;
  return (
    <View style={styles.paper}>
      <Suspense>
        <QRCodePicture size={SIZE} value={value} />
      </Suspense>
    </View>
  );
}

const styles = StyleSheet.create({
  // Readers need dark on light, also at night.
  paper: { alignSelf: 'center', backgroundColor: '#ffffff', borderRadius: RADIUS, minHeight: SIZE, padding: 16 },
});

export default QRCodeView;
