import { v1 as createId } from 'uuid';
import { appendFile } from '../platform/file-part';
import type { PickedImage } from '../platform/photos';
import { plain } from './request';

const paths = {
  benefit: '/benefits/v1.0/images',
  desk: '/desks/v1.0/images',
  event: '/events/v1.0/images',
  guide: '/guides/v1.0/images',
  network: '/networks/v1.0/icons',
  room: '/rooms/v1.0/images',
  service: '/services/v1.0/images',
  stream: '/stream/v1.0/images',
  ticket: '/tickets/v1.0/media',
};

/** What the file belongs to: a person's photo says whose it is. */
type Owner = { of: keyof typeof paths } | { userId: string };

/** Where the storage takes one file, and what it wants to be told with it. */
interface UploadAddress {
  key: string;
  uploadUrl: string;
  uploadUrlFields: Record<string, string>;
}

const isTicket = (owner: Owner) => 'of' in owner && owner.of === 'ticket';

const fetchUploadAddress = plain({
  method: 'POST',
  path: ({ owner }: { image: PickedImage; owner: Owner }) =>
    `${'userId' in owner ? `/users/v1.0/${owner.userId}/picture` : paths[owner.of]}/upload_url`,
  body: ({ image: { height, mime, width }, owner }) => ({
    [isTicket(owner) ? 'media' : 'image']: { height, id: createId(), type: mime, width },
  }),
  answer: ({ image, media, url }: { image?: UploadAddress; media?: UploadAddress; url?: string }) => ({
    ...((image ?? media) as UploadAddress),
    url,
  }),
});

async function sendToStorage({ key, uploadUrl, uploadUrlFields }: UploadAddress, image: PickedImage): Promise<boolean> {
  try {
    const form = new FormData();
    for (const [name, value] of Object.entries(uploadUrlFields)) form.append(name, value);
    // The storage ignores whatever comes after the file.
    appendFile(form, image, key);
    const { status } = await fetch(uploadUrl, { body: form, credentials: 'omit', method: 'POST' });
    return status === 204;
  } catch {
    return false;
  }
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
  const address = await fetchUploadAddress({ image, owner });
  const { key, uploadUrl, url = `${uploadUrl}/${key}` } = address;
  onAddress?.({ key, url });
  return (await sendToStorage(address, image)) ? { key, url } : undefined;
}
