import type { useForm } from '@/components/helpers/useForm';
import type { MediaUpload } from '@/components/inputs/markdown-editing';
import type { PickedImage } from '@/components/media/usePhotoPicker';
import { useUploadAlert } from '@/components/media/useUploadAlert';
import { EXCEPTION_FILE_IS_NOT_VALID } from '@/store/error-types';
import { getErrorWithType } from '@/store/errors';
import { type StoredFile, uploadFile } from '@/store/upload';
import type { GuideContent } from './GuideForm';

const getLink = ({ url }: StoredFile) => `![](${url})`;

/**
 * Stores pictures and videos while the guide is written. Each stands in the text as a link from the moment it has an
 * address. Saving waits for all of them; when one can't be stored, the person hears of it and nothing is saved.
 */
export function useGuideUploads({ change, waitFor }: ReturnType<typeof useForm<GuideContent>>): MediaUpload {
  const alertError = useUploadAlert();

  const store = (file: PickedImage, insert: (text: string) => void): Promise<boolean> => {
    let reserved: StoredFile | undefined;
    const onAddress = (address: StoredFile) => {
      reserved = address;
      insert(getLink(address));
      change(({ media }) => ({ media: [...media, address] }));
    };
    const takeBack = ({ key, url }: StoredFile) =>
      change(({ description, media }) => ({
        description: description.replace(getLink({ key, url }), ''),
        media: media.filter((item) => item.key !== key),
      }));
    return uploadFile(file, { of: 'guide' }, onAddress)
      .catch(() => undefined)
      .then((stored) => {
        if (stored) return true;
        if (reserved) takeBack(reserved);
        alertError(getErrorWithType(EXCEPTION_FILE_IS_NOT_VALID));
        return false;
      });
  };

  return (result, insert) => {
    if ('errorType' in result) return alertError(getErrorWithType(result.errorType));
    if ('customButton' in result) return;
    waitFor(store(result, insert));
  };
}
