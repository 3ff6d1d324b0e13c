/*
 * Joins the upload area for a record's photo with a button for deleting it. It keeps no state of
 * its own: the parent calls `usePhotoField` and passes the result as `photo`, through which
 * picking and deleting go back to the hook. A new `url` from there then redraws the picture.
 */
import { useIntl } from 'react-intl';
import { Platform, StyleSheet, useWindowDimensions } from 'react-native';
import { ButtonFullListItem } from '../buttons/ButtonFullListItem';
import { ButtonsCenterWrapper } from '../buttons/ButtonsRowColumn';
import type { RecordKind } from '../illustrations/PicturePlaceholder';
import { COLUMN_MAX_WIDTH, EDGE, RADIUS } from '../layout/sizes';
import { ImageUploadContainer } from './ImageUploadContainer';
import { RecordPicture } from './RecordPicture';
import type { usePhotoField } from './usePhotoField';

interface Props {
  /** The record's, once it has one. */
  id?: string;
  isDisabled?: boolean;
  /**
   * Matters while there is no photo, for the placeholder.
   */
  kind?: RecordKind;
  photo: ReturnType<typeof usePhotoField>;
}

/** The photo at the head of a record's form, twice as wide as high. */
export function PhotoUpload({ id, isDisabled, kind, photo }: Props) {
  const intl = useIntl();
  const { width } = useWindowDimensions();
  // Follows the window up to the column's greatest width, then leaves an edge free on both sides.
  // The height is half of the result, so a width of 328 gives 164, the same 2 to 1 that
  // `RecordPicture` keeps.
  const styleWidth = Math.min(width, COLUMN_MAX_WIDTH) - 2 * EDGE;
  return (
    <>
      <ImageUploadContainer
        imagePickerConfig={photo.imagePickerConfig}
        isDisabled={isDisabled}
        onImageUploadTap={photo.onImageUploadTap}
        renderPhoto={() => <RecordPicture id={id} kind={kind} url={photo.url} />}
        style={styles.photo}
        styleHeight={styleWidth / 2}
        styleWidth={styleWidth}
      />
      {/* Phones offer it where the photo is taken or chosen. */}
      {Platform.OS === 'web' && photo.url && (
        <ButtonsCenterWrapper>
          <ButtonFullListItem
            isDestructive
            isDisabled={isDisabled}
            label={intl.formatMessage({ defaultMessage: 'Delete Photo' })}
            onTap={photo.remove}
            typeAndroid="text"
          />
        </ButtonsCenterWrapper>
      )}
    </>
  );
}

const styles = StyleSheet.create({ photo: { alignSelf: 'center', borderRadius: RADIUS, marginVertical: 8 } });
