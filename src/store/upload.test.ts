/*
 * Checks `uploadFile` against a service from `createService`, which `globalThis.fetch` reaches in
 * place of the network. The native upload is a mock that each test gives its own behaviour: one
 * sends the file on as a form and reads it back, the others answer with another status or fail.
 */
import type { UploadOptions } from 'expo-file-system';
import { createService } from '../../service';
import { createFetch } from '../../service/fetch';
import { uploadFile } from './upload';

const content = 'the bytes of the picture';
/**
 * Jest moves the mock factory above the imports and lets it use outer variables only if their
 * names begin with `mock`.
 */
const mockUpload = jest.fn<Promise<{ status: number }>, [uri: string, url: string, options: UploadOptions]>();

jest.unmock('@/platform/post-file');
jest.mock('expo-file-system', () => ({
  File: class {
    uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
    /**
     * The path goes along as first argument, so that a test can check which file was opened.
     */
    upload = (url: string, options: UploadOptions) => mockUpload(this.uri, url, options);
  },
  UploadType: { MULTIPART: 1 },
}));

const image = { height: 8, mime: 'image/png', pathNative: '/photos/today/door.png', width: 16 };

test('a picked picture reaches the storage with the fields that the service asks for', async () => {
  const send = createFetch(createService(), { userRef: 'nora' });
  globalThis.fetch = send as typeof fetch;
  // As phones do it: the fields first, then the file from the disk.
  mockUpload.mockImplementation(
    async (uri, url, { fieldName = '', httpMethod = 'POST', mimeType, parameters = {} }) => {
      const parts = Object.entries(parameters).map(([name, value]) => `name="${name}"\r\n\r\n${value}`);
      const file = `name="${fieldName}"; filename="${uri}"\r\ncontent-type: ${mimeType}\r\n\r\n${content}`;
      // Each part opens with `--end`, after the boundary in the header, and `--end--` closes the
      // body.
      const body = [...parts, file].map((part) => `--end\r\ncontent-disposition: form-data; ${part}\r\n`).join('');
      const headers = { 'content-type': 'multipart/form-data; boundary=end' };
      return send(url, { body: `${body}--end--`, headers, method: httpMethod });
    },
  );
  const stored = await uploadFile(image, { of: 'room' });
  const answer = await send(stored?.url ?? '');
  expect(answer.headers.get('content-type')).toBe('image/png');
  expect(await answer.text()).toBe(content);
  expect(mockUpload.mock.lastCall?.[0]).toBe('file:///photos/today/door.png');
});

// Only a 204 counts as stored, so a 200 is a refusal. A rejected upload ends the same way:
// `uploadFile` answers `undefined` and doesn't throw.
test.each([
  ['refuses', async () => ({ status: 200 })],
  ['never hears of', () => Promise.reject(new Error('offline'))],
])('a picture that the storage %s is not stored', async (_, upload) => {
  globalThis.fetch = createFetch(createService(), { userRef: 'nora' }) as typeof fetch;
  mockUpload.mockImplementation(upload);
  expect(await uploadFile(image, { of: 'ticket' })).toBeUndefined();
});
