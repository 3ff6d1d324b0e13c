import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';
import { createService } from '../../service';
import { createFetch } from '../../service/fetch';
import { uploadFile } from './upload';

const content = 'the bytes of the picture';

jest.mock('expo-file-system', () => ({
  File: class {
    bytes = async () => new TextEncoder().encode(content);
  },
}));

// Phones have a form of their own, which takes files that a browser's wouldn't.
const { default: PhoneFormData } = jest.requireActual('react-native/Libraries/Network/FormData');
jest.requireActual('expo/src/winter/FormData').installFormDataPatch(PhoneFormData);
globalThis.FormData = PhoneFormData;

const image = { height: 8, mime: 'image/png', pathNative: '/photos/today/door.png', width: 16 };

/** Talks to the service, and sends forms as a phone does. */
function useService({ storageStatus }: { storageStatus?: number } = {}) {
  const forms: string[] = [];
  const send = createFetch(createService(), { userRef: 'nora' });
  globalThis.fetch = (async (url: string, init: RequestInit = {}) => {
    if (!(init.body instanceof FormData)) return send(url, init);
    const { body, boundary } = await convertFormDataAsync(init.body);
    forms.push(new TextDecoder().decode(body));
    if (storageStatus) return new Response(null, { status: storageStatus });
    const headers = { 'content-type': `multipart/form-data; boundary=${boundary}` };
    return send(url, { ...init, body: body.slice(), headers });
  }) as typeof fetch;
  return { forms, send };
}

test('a picked picture reaches the storage after the fields that the service asks for', async () => {
  const { forms, send } = useService();
  const stored = await uploadFile(image, { of: 'room' });
  expect(await (await send(stored?.url ?? '')).text()).toBe(content);
  expect(forms[0]).toMatch(/name="key".*name="file"; filename="door.png"\r\ncontent-type: image\/png/s);
});

test('a picture that the storage refuses is not stored', async () => {
  useService({ storageStatus: 200 });
  expect(await uploadFile(image, { of: 'ticket' })).toBeUndefined();
});
