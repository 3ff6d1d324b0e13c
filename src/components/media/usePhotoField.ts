import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { EXCEPTION_FILE_NOT_FOUND } from '@/store/error-types';
import { getErrorWithType } from '@/store/errors';
import { uploadFile } from '@/store/upload';
import type { ImagePickerConfig, ImageUploadResult } from './ImageUploadContainer';
import type { PickedImage } from './usePhotoPicker';
import { useUploadAlert } from './useUploadAlert';

type Owner = Parameters<typeof uploadFile>[1];

interface Options {
  config?: ImagePickerConfig;
  initialUrl?: string | null;
  /** Gets the stored photo's key, or null when the photo was removed. */
  onChange: (key: string | null) => void;
  owner: Owner;
  /** A form's `waitFor`: sending it waits for the upload. */
  waitFor: (upload: Promise<boolean>) => void;
}

/** Twice as wide as high, as records show their photos. */
const recordPhoto: ImagePickerConfig = {
  cropperPhotoHeight: 800,
  cropperPhotoWidth: 1600,
  cropping: true,
  imageMaxHeight: 1600,
  imageMaxWidth: 3200,
};

const DELETE = 'picture-delete';

async function store(image: PickedImage, owner: Owner): Promise<string> {
  const stored = await uploadFile(image, owner);
  if (!stored) throw getErrorWithType(EXCEPTION_FILE_NOT_FOUND);
  return stored.key;
}

/** The photo of a form's record: shown as soon as it is picked, and stored meanwhile. */
export function usePhotoField({ config = recordPhoto, initialUrl, onChange, owner, waitFor }: Options) {
  const intl = useIntl();
  const alertError = useUploadAlert();
  const [url, setUrl] = useState(initialUrl || undefined);
  // Another photo may be picked while one is on its way.
  const shown = useRef(url);
  const stored = useRef(url);
  const show = (next: string | undefined) => {
    shown.current = next;
    setUrl(next);
  };

  const keep = (picture: string | undefined, key: string | null) => {
    stored.current = picture;
    onChange(key);
  };

  /** Answers whether the form can be sent: what happens to a photo that is no longer wanted doesn't matter. */
  const upload = (image: PickedImage): Promise<boolean> => {
    const picture = image.base64 ?? image.pathNative;
    show(picture);
    return store(image, owner).then(
      (key) => {
        if (shown.current === picture) keep(picture, key);
        return true;
      },
      (error) => {
        if (shown.current !== picture) return true;
        show(stored.current);
        alertError(error);
        return false;
      },
    );
  };

  const remove = () => {
    show(undefined);
    keep(undefined, null);
  };

  const onImageUploadTap = (result: ImageUploadResult) => {
    if ('errorType' in result) alertError(getErrorWithType(result.errorType));
    else if (!('customButton' in result)) waitFor(upload(result));
    else if (result.customButton === DELETE) remove();
  };

  const deleteButton = { name: DELETE, title: intl.formatMessage({ defaultMessage: 'Delete Photo' }) };
  return {
    imagePickerConfig: { ...config, customButtons: url ? [deleteButton] : [] },
    onImageUploadTap,
    remove,
    url,
  };
}
