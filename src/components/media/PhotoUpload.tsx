import { StyleSheet, useWindowDimensions } from 'react-native';
import { COLUMN_MAX_WIDTH, EDGE, RADIUS } from '../layout/sizes';
import { ImageByUrl } from './ImageByUrl';
import { ImageUploadContainer } from './ImageUploadContainer';
import type { usePhotoField } from './usePhotoField';

interface Props {
  isDisabled?: boolean;
  photo: ReturnType<typeof usePhotoField>;
  /** Shown while the record has no photo. */
  placeholderUrl?: string;
}

/** The photo at the head of a record's form, twice as wide as high. */
export function PhotoUpload({ isDisabled, photo, placeholderUrl }: Props) {
  const { width } = useWindowDimensions();
  const styleWidth = Math.min(width, COLUMN_MAX_WIDTH) - 2 * EDGE;
  const url = photo.url ?? placeholderUrl;
  return (
    <ImageUploadContainer
      imagePickerConfig={photo.imagePickerConfig}
      isDisabled={isDisabled}
      onImageUploadTap={photo.onImageUploadTap}
      renderPhoto={(height, photoWidth, style) =>
        url && <ImageByUrl style={style} styleHeight={height} styleWidth={photoWidth} url={url} />
      }
      style={styles.photo}
      styleHeight={styleWidth / 2}
      styleWidth={styleWidth}
    />
  );
}

const styles = StyleSheet.create({ photo: { alignSelf: 'center', borderRadius: RADIUS, marginVertical: 8 } });

export default PhotoUpload;
