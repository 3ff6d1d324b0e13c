import { useIntl } from 'react-intl';
import { choosePhotos, type PhotoAnswer, type PhotoOptions, type PickedImage, takePhoto } from '@/platform/photos';
import { EXCEPTION_CAMERA_INVALID_IMAGE, EXCEPTION_PERMISSION_CAMERA_OR_LIBRARY_DENIED } from '@/store/error-types';

export type { PickedImage };

export type PhotoResult = PickedImage | { errorType: string };

const errorTypes = {
  denied: EXCEPTION_PERMISSION_CAMERA_OR_LIBRARY_DENIED,
  invalid: EXCEPTION_CAMERA_INVALID_IMAGE,
} as const;

async function report(answer: Promise<PhotoAnswer>, onImage: (result: PhotoResult) => void) {
  const files = await answer;
  if (typeof files === 'string') onImage({ errorType: errorTypes[files] });
  else files.forEach(onImage);
}

/** The camera and the library. Each picked file is reported by itself; a person who leaves reports nothing. */
export function usePhotoPicker() {
  const intl = useIntl();
  const labels = {
    labelCancel: intl.formatMessage({ defaultMessage: 'Cancel' }),
    labelDone: intl.formatMessage({ defaultMessage: 'Done' }),
    labelTake: intl.formatMessage({ defaultMessage: 'Take Photo' }),
    titleCrop: intl.formatMessage({ defaultMessage: 'Move and Scale' }),
  };
  return {
    openCamera: (options: PhotoOptions, onImage: (result: PhotoResult) => void) =>
      report(takePhoto(options, labels), onImage),
    openLibrary: (options: PhotoOptions, onImage: (result: PhotoResult) => void) =>
      report(choosePhotos(options, labels), onImage),
  };
}
