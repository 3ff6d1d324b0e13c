import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { openRoute, Refusal, type Route, route } from './router';

interface StoredFile {
  /** Absent between the reservation and the upload. */
  body?: ArrayBuffer | Uint8Array<ArrayBuffer>;
  height?: number;
  type: string;
  width?: number;
}

interface Reservation {
  height: number;
  id: string;
  type: string;
  width: number;
}

// The compiled service lies elsewhere, but it is started in the project's folder too.
const picturesFolder = join(process.cwd(), 'service', 'pictures');

/** What the storage holds by key, to begin with the sample's pictures. */
export function createFiles(): Map<string, StoredFile> {
  return new Map(
    readdirSync(picturesFolder).map((name) => [
      name,
      {
        body: new Uint8Array(readFileSync(join(picturesFolder, name))),
        type: name.endsWith('.jpg') ? 'image/jpeg' : 'image/png',
      },
    ]),
  );
}

/** The paths that reserve an upload, and the name under which they take and answer it. */
const reservingPaths = {
  '/benefits/v1.0/images/upload_url': 'image',
  '/desks/v1.0/images/upload_url': 'image',
  '/events/v1.0/images/upload_url': 'image',
  '/guides/v1.0/images/upload_url': 'image',
  '/networks/v1.0/icons/upload_url': 'image',
  '/rooms/v1.0/images/upload_url': 'image',
  '/services/v1.0/images/upload_url': 'image',
  '/stream/v1.0/images/upload_url': 'image',
  '/tickets/v1.0/media/upload_url': 'media',
  '/users/v1.0/:userId/picture/upload_url': 'image',
} as const;

export const storageRoutes: Route[] = [
  ...Object.entries(reservingPaths).map(([path, field]) =>
    route('POST', path, ({ body, data, url }) => {
      const reserved = body<Record<typeof field, Reservation>>()[field];
      const { id: key, height, type, width } = reserved;
      data.files.set(key, { height, type, width });
      const uploadUrl = `${url.origin}/storage`;
      return { [field]: { id: key, key, uploadUrl, uploadUrlFields: { key } }, url: `${uploadUrl}/${key}` };
    }),
  ),
  openRoute('POST', '/storage', async ({ data, request }) => {
    const form = await request.formData();
    const [key, file] = [...form.getAll('key'), ...form.getAll('file')];
    const reserved = data.files.get(String(key));
    // What the storage says isn't the service's JSON, and the app reads nothing but the status.
    if (!reserved || reserved.body || !(file instanceof Blob)) return new Response(null, { status: 403 });
    reserved.body = await file.arrayBuffer();
    return new Response(null, { status: 204 });
  }),
  openRoute('GET', '/storage/:key', ({ data, params }) => {
    const file = data.files.get(params.key);
    if (!file?.body) throw new Refusal('EXCEPTION_FILE_NOT_FOUND', 404);
    return new Response(file.body, {
      headers: {
        'cache-control': 'max-age=3600',
        // Whoever uploads a file also says its type: a page among them mustn't run as one of the app's.
        'content-security-policy': 'sandbox allow-same-origin',
        'content-type': file.type,
        'x-content-type-options': 'nosniff',
      },
    });
  }),
];
