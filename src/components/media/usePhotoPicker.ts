import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { choosePhotos, type PhotoAnswer, type PhotoOptions, type PickedImage, takePhoto } from '@/platform/photos';
import { EXCEPTION_CAMERA_INVALID_IMAGE, EXCEPTION_PERMISSION_CAMERA_OR_LIBRARY_DENIED } from '@/store/error-types';
import { alertError } from '../feedback/alerts';

export type { PickedImage };

/** For what people show each other: photos go up no larger than screens can show them. */
export const sharedMedia = { imageMaxHeight: 1800, imageMaxWidth: 1800, mediaType: 'any' } as const;

export type PhotoResult = PickedImage | { errorType: string };

const errorTypes = {
  denied: EXCEPTION_PERMISSION_CAMERA_OR_LIBRARY_DENIED,
  invalid: EXCEPTION_CAMERA_INVALID_IMAGE,
} as const;

/** The camera and the library. Each picked file is reported by itself; a person who leaves reports nothing. */
export function usePhotoPicker() {
  const intl = useIntl();
  const labels = {
    labelCancel: intl.formatMessage({ defaultMessage: 'Cancel' }),
    labelDone: intl.formatMessage({ defaultMessage: 'Done' }),
    labelTake: intl.formatMessage({ defaultMessage: 'Take Photo' }),
    titleCrop: intl.formatMessage({ defaultMessage: 'Move and Scale' }),
  };
  const report = async (answer: Promise<PhotoAnswer>, onImage: (result: PhotoResult) => void) => {
    const files = await answer;
    if (typeof files === 'string') return onImage({ errorType: errorTypes[files] });
    const unreadable: string[] = [];
    for (const file of files) {
      if (typeof file === 'string') unreadable.push(file);
      else onImage(file);
    }
    if (unreadable.length === 0) return;
    alertError({
      text: intl.formatMessage(
        { defaultMessage: "Couldn't read {files}." },
        { files: intl.formatList(unreadable, { type: 'conjunction' }) },
      ),
      title: intl.formatMessage({ id: 'alert-error-title', defaultMessage: 'Error' }),
    });
  };
  const [isPicking, setIsPicking] = useState(false);
  const follow = (picked: Promise<PhotoAnswer>, onImage: (result: PhotoResult) => void) => {
    // Not every browser tells when nothing was chosen.
    setIsPicking(Platform.OS !== 'web');
    return report(picked, onImage).finally(() => setIsPicking(false));
  };
  return {
    /** Also while what was picked is made ready, which takes its time with a video or a picture in the cloud. */
    isPicking,
    openCamera: (options: PhotoOptions, onImage: (result: PhotoResult) => void) =>
      follow(takePhoto(options, labels), onImage),
    openLibrary: (options: PhotoOptions, onImage: (result: PhotoResult) => void) =>
      follow(choosePhotos(options, labels), onImage),
  };
}
