/*
 * Shows QR codes, loading the code that draws them when it is first needed. Both components share
 * one `picture`; the first adds white paper and a loader, the second just the bare code.
 */
import { StyleSheet, View } from 'react-native';
import { later, useLater } from '@/platform/later';
import { ScriptAbsent } from '@/platform/ScriptAbsent';
import { Loader } from '../base/Loader';
import { Boundary } from '../helpers/Boundary';
import { RADIUS } from '../layout/sizes';
import type { QRCodeProps } from './QRCodePicture';

const picture = later(() => import('./QRCodePicture'));

const SIZE = 200;
const EDGE_WIDTH = 16;
/**
 * 200 for the code and 16 on each side make 232. The loader is as high, so nothing jumps when the
 * code appears.
 */
const PAPER_SIZE = SIZE + 2 * EDGE_WIDTH;

interface Props {
  isLoading?: boolean;
  value?: string;
}

/** A code that another device reads with its camera; nothing without a value. */
export function QRCodeView({ isLoading = false, value }: Props) {
  const { missing, module } = useLater(picture, { isNeeded: Boolean(value) });
  // Comes after the hook, which has to run on every render.
  if (!isLoading && !value) return null;
  if (missing) return <ScriptAbsent missing={missing} />;
  // The qrcode library throws while rendering if the value is too long for a code, hence the
  // boundary right around the picture.
  return (
    <View style={styles.place}>
      {value && module ? (
        <View style={styles.paper}>
          <Boundary>
            <module.default size={SIZE} value={value} />
          </Boundary>
        </View>
      ) : (
        <Loader styleHeight={PAPER_SIZE} />
      )}
    </View>
  );
}

/** The code alone, right on what lies below it. */
export function QRCodePlain(props: QRCodeProps) {
  const { module } = useLater(picture, { isDecoration: true });
  // The box has its final size before the module arrives.
  return <View style={{ height: props.size, width: props.size }}>{module && <module.default {...props} />}</View>;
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
