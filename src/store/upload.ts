import { v1 as createId } from 'uuid';
import type { PickedImage } from '@/platform/photos';
import { postFile } from '@/platform/post-file';
import { plain } from './request';
import { longestMsec, withinLimit } from './time-limit';

/** Where the storage takes one file, and what it wants to be told with it. */
interface UploadAddress {
  key: string;
  uploadUrl: string;
  uploadUrlFields: Record<string, string>;
}

const createAddressRequest = <const Path extends string>(path: Path, field: 'image' | 'media' = 'image') =>
  plain({
    method: 'POST',
    path,
    isIncidental: true,
    body: ({ image: { height, mime, width } }: { image: PickedImage }) => ({
      [field]: { height, id: createId(), type: mime, width },
    }),
    answer: ({ image, media, url }: { image?: UploadAddress; media?: UploadAddress; url?: string }) => ({
      ...((image ?? media) as UploadAddress),
      url,
    }),
  });

const addressRequests = {
  benefit: createAddressRequest('/benefits/v1.0/images/upload_url'),
  desk: createAddressRequest('/desks/v1.0/images/upload_url'),
  event: createAddressRequest('/events/v1.0/images/upload_url'),
  guide: createAddressRequest('/guides/v1.0/images/upload_url'),
  network: createAddressRequest('/networks/v1.0/icons/upload_url'),
  room: createAddressRequest('/rooms/v1.0/images/upload_url'),
  service: createAddressRequest('/services/v1.0/images/upload_url'),
  stream: createAddressRequest('/stream/v1.0/images/upload_url'),
  ticket: createAddressRequest('/tickets/v1.0/media/upload_url', 'media'),
};
const fetchPictureAddress = createAddressRequest('/users/v1.0/:userId/picture/upload_url');

/** What the file belongs to: a person's photo says whose it is. */
type Owner = { of: keyof typeof addressRequests } | { userId: string };

async function sendToStorage({ key, uploadUrl, uploadUrlFields }: UploadAddress, image: PickedImage): Promise<boolean> {
  const post = { fields: uploadUrlFields, key, url: uploadUrl };
  const status = withinLimit((signal) => postFile(image, { ...post, signal }), longestMsec.file);
  return status.then(
    (status) => status === 204,
    () => false,
  );
}

/** Records refer to a file by its `key`, texts by its `url`. */
export interface StoredFile {
  key: string;
  url: string;
}

/**
 * Stores a picked file; `onAddress` hears where it will be before it is sent. Throws when the service gives no address
 * for it, and answers nothing when the storage refuses it.
 */
export async function uploadFile(
  image: PickedImage,
  owner: Owner,
  onAddress?: (file: StoredFile) => void,
): Promise<StoredFile | undefined> {
  const address = await ('of' in owner
    ? addressRequests[owner.of]({ image })
    : fetchPictureAddress({ image, userId: owner.userId }));
  const { key, uploadUrl, url = `${uploadUrl}/${key}` } = address;
  onAddress?.({ key, url });
  return (await sendToStorage(address, image)) ? { key, url } : undefined;
}
