import { StyleSheet, useWindowDimensions } from 'react-native';
import { PicturePlaceholder } from '../illustrations/PicturePlaceholder';
import { COLUMN_MAX_WIDTH, EDGE, RADIUS } from '../layout/sizes';
import { ImageByUrl } from './ImageByUrl';
import { ImageUploadContainer } from './ImageUploadContainer';
import type { usePhotoField } from './usePhotoField';

interface Props {
  isDisabled?: boolean;
  photo: ReturnType<typeof usePhotoField>;
}

/** The photo at the head of a record's form, twice as wide as high. */
export function PhotoUpload({ isDisabled, photo }: Props) {
  const { width } = useWindowDimensions();
  const styleWidth = Math.min(width, COLUMN_MAX_WIDTH) - 2 * EDGE;
  return (
    <ImageUploadContainer
      imagePickerConfig={photo.imagePickerConfig}
      isDisabled={isDisabled}
      onImageUploadTap={photo.onImageUploadTap}
      renderPhoto={(height, photoWidth, style) =>
        photo.url ? (
          <ImageByUrl style={style} styleHeight={height} styleWidth={photoWidth} url={photo.url} />
        ) : (
          <PicturePlaceholder />
        )
      }
      style={styles.photo}
      styleHeight={styleWidth / 2}
      styleWidth={styleWidth}
    />
  );
}

const styles = StyleSheet.create({ photo: { alignSelf: 'center', borderRadius: RADIUS, marginVertical: 8 } });

export default PhotoUpload;
