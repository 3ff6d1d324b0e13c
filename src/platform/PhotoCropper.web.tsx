/*
 * Shows a picture behind a crop frame, with a slider as a second way to zoom. Position and zoom
 * live here and go back into the cropper, so gestures and slider move the same picture. Nothing is
 * cut here: `onEnd` only receives the chosen area.
 */
import { useState } from 'react';
import Cropper from 'react-easy-crop';
import { StyleSheet, Text, View } from 'react-native';
import { getFontStyle } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { DialogButtons } from './DialogButtons';
import type { Area } from './photo-editing.web';
import type { PhotoLabels } from './photos';

/**
 * Shared by cropper and slider, so that neither can reach a zoom the other can't show.
 */
const MAX_ZOOM = 3;

interface Props {
  aspectRatio: number;
  isRound: boolean;
  labels: PhotoLabels;
  /**
   * Called without an area when the person cancels.
   */
  onEnd: (area?: Area) => void;
  url: string;
}

/** Lets a person move and scale a picture behind a frame. */
export default function PhotoCropper({ aspectRatio, isRound, labels, onEnd, url }: Props) {
  const { colors } = useTheme();
  // Stays undefined until the cropper first reports, and "done" is disabled until then. Of the two
  // areas reported, the one in pixels of the picture is kept, not the one in percent.
  const [area, setArea] = useState<Area>();
  const [position, setPosition] = useState({ x: 0, y: 0 });
  const [zoom, setZoom] = useState(1);
  return (
    <>
      <Text role="heading" style={[styles.title, { color: colors.onSurface }]}>
        {labels.titleCrop}
      </Text>
      <View style={styles.picture}>
        <Cropper
          aspect={aspectRatio}
          crop={position}
          cropShape={isRound ? 'round' : 'rect'}
          image={url}
          maxZoom={MAX_ZOOM}
          onCropChange={setPosition}
          onCropComplete={(_, pixels) => setArea(pixels)}
          onZoomChange={setZoom}
          showGrid={false}
          zoom={zoom}
        />
      </View>
      <input
        aria-label={labels.titleCrop}
        max={MAX_ZOOM}
        min={1}
        onChange={(event) => setZoom(Number(event.target.value))}
        step={0.01}
        style={{ accentColor: colors.primary, margin: '16px 24px 8px' }}
        type="range"
        value={zoom}
      />
      <DialogButtons
        buttons={[
          { label: labels.labelCancel, onTap: () => onEnd() },
          { isDisabled: !area, label: labels.labelDone, onTap: () => onEnd(area) },
        ]}
      />
    </>
  );
}

/**
 * The cropper fills its parent absolutely and gives it no height, so `picture` needs a fixed one.
 */
const styles = StyleSheet.create({
  picture: { height: 320, maxWidth: '100%', width: 400 },
  title: { ...getFontStyle('textAppearanceTitleLarge'), padding: 24, paddingBottom: 16 },
});
