/*
 * Lets people replace their photo by tapping it, and in the browser remove it with a button below.
 * The upload area is built once and placed either straight in the round box or, without a photo,
 * inside the coloured placeholder. The parent holds the photo and gets both actions through
 * callbacks.
 */
import { Platform } from 'react-native';
import { ButtonFullListItem } from '../buttons/ButtonFullListItem';
import { ButtonsCenterWrapper } from '../buttons/ButtonsRowColumn';
import { CenterRowWrapper } from '../layout/CenterRowWrapper';
import { ImageByUrl } from './ImageByUrl';
import { type ImagePickerConfig, ImageUploadContainer, type ImageUploadResult } from './ImageUploadContainer';
import { PhotoPlaceholder } from './PhotoPlaceholder';
import { getPhotoDiameter } from './photo-colors';
import { UserPhotoWrapperWithMarginVertical } from './UserPhotoWrapper';

interface Props {
  buttonDeleteLabel: string;
  imagePickerConfig: ImagePickerConfig;
  isDisabled: boolean;
  /**
   * Called from the browser's button alone.
   */
  onPhotoDeleteTap: () => void;
  onPhotoUploadTap: (result: ImageUploadResult) => void;
  /**
   * Just its colour shows: the upload area is passed as the placeholder's child and so takes the
   * place of the letter.
   */
  userFullName: string;
  userPhoto?: string | null;
}

/** A person's own photo, to be replaced or removed. */
export function UserPhotoUploadWithPlaceholder({
  buttonDeleteLabel,
  imagePickerConfig,
  isDisabled,
  onPhotoDeleteTap,
  onPhotoUploadTap,
  userFullName,
  userPhoto,
}: Props) {
  // Box, placeholder and upload area have to agree on it to cover each other: 120 on Android, 150
  // elsewhere.
  const diameter = getPhotoDiameter();
  // Sits under a different parent with and without a photo, so React mounts it anew when the first
  // photo arrives or the last one goes, and its inner state is lost.
  const upload = (
    <ImageUploadContainer
      imagePickerConfig={imagePickerConfig}
      isDisabled={isDisabled}
      onImageUploadTap={onPhotoUploadTap}
      renderPhoto={(styleHeight, styleWidth, style) =>
        userPhoto && <ImageByUrl style={style} styleHeight={styleHeight} styleWidth={styleWidth} url={userPhoto} />
      }
      style={{ borderRadius: diameter }}
      styleHeight={diameter}
      styleWidth={diameter}
    />
  );
  return (
    <>
      <CenterRowWrapper>
        <UserPhotoWrapperWithMarginVertical diameter={diameter}>
          {userPhoto ? (
            upload
          ) : (
            <PhotoPlaceholder diameter={diameter} label={userFullName}>
              {upload}
            </PhotoPlaceholder>
          )}
        </UserPhotoWrapperWithMarginVertical>
      </CenterRowWrapper>
      {/* Phones offer it where the photo is taken or chosen. */}
      {Platform.OS === 'web' && userPhoto && (
        <ButtonsCenterWrapper>
          <ButtonFullListItem
            isDestructive
            isDisabled={isDisabled}
            label={buttonDeleteLabel}
            onTap={onPhotoDeleteTap}
            typeAndroid="text"
          />
        </ButtonsCenterWrapper>
      )}
    </>
  );
}
