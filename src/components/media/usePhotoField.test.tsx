/*
 * Checks how the photo field behaves when uploads end late, out of order or without success. The
 * upload is mocked and stays pending until a test ends it, while the hook and its alerts are real
 * up to `Alert.alert`. `renderField` gives each test its own hook and list of uploads; the alert
 * spy and `mode` are shared.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Activity, type ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { Alert } from 'react-native';
import { uploadFile } from '@/store/upload';
import { usePhotoField } from './usePhotoField';

jest.mock('@/store/upload', () => ({ uploadFile: jest.fn() }));

/**
 * The wrapper reads it on each render, so a change takes effect with the next rerender. A test
 * that hides the field has to end visible, or the next one starts hidden.
 */
let mode: 'hidden' | 'visible' = 'visible';
const wrapper = ({ children }: { children: ReactNode }) => (
  <IntlProvider locale="en">
    <Activity mode={mode}>{children}</Activity>
  </IntlProvider>
);
const alert = jest.spyOn(Alert, 'alert').mockImplementation();
// Forgets the calls but keeps the empty implementation.
beforeEach(() => alert.mockClear());
const notUploaded = ['Error', 'The file was not uploaded.', undefined, expect.anything()];

/**
 * The hook shows `base64` before the path, so the name itself turns up as `url`.
 */
const photo = (name: string) => ({ base64: name, height: 8, mime: 'image/png', pathNative: name, width: 16 });

/** Each upload ends when the test says so. */
function renderField() {
  // One resolver for each upload, in the order of picking.
  const ends: ((stored: { key: string; url: string } | undefined) => void)[] = [];
  jest.mocked(uploadFile).mockImplementation(() => new Promise((resolve) => ends.push(resolve)));
  const onChange = jest.fn();
  const uploads: Promise<boolean>[] = [];
  const { rerender, result } = renderHook(
    () =>
      usePhotoField({
        config: {},
        initialUrl: 'stored',
        onChange,
        owner: { of: 'room' },
        waitFor: (upload) => uploads.push(upload),
      }),
    { wrapper },
  );
  const pick = (name: string) => act(() => result.current.onImageUploadTap(photo(name)));
  // Without a key the upload resolves to undefined, which the hook treats as refused.
  const end = (index: number, key?: string) => act(async () => ends[index]?.(key ? { key, url: '' } : undefined));
  const cover = async (isCovered: boolean) => {
    mode = isCovered ? 'hidden' : 'visible';
    await act(async () => rerender(undefined));
  };
  return { cover, end, onChange, pick, result, uploads };
}

test('of two photos picked one after the other, the last one stays, whichever arrives last', async () => {
  const { end, onChange, pick, result } = renderField();
  pick('first');
  pick('second');
  // The later photo arrives first and is kept. When the first one follows, it is no longer the one
  // shown, so its key is dropped.
  await end(1, 'key-2');
  await end(0, 'key-1');
  expect(result.current.url).toBe('second');
  expect(onChange.mock.calls).toEqual([['key-2']]);
});

test('a photo that the storage refuses gives way to the one before', async () => {
  const { end, onChange, pick, result, uploads } = renderField();
  pick('new');
  expect(result.current.url).toBe('new');
  await end(0);
  expect(result.current.url).toBe('stored');
  expect(await uploads[0]).toBe(false);
  await waitFor(() => expect(alert).toHaveBeenCalledWith(...notUploaded));
  expect(onChange).not.toHaveBeenCalled();
});

test('whoever is back from a sign-in that covered the form hears once that their photo got lost', async () => {
  const { cover, end, pick, result, uploads } = renderField();
  pick('new');
  await cover(true);
  await end(0);
  // While the form is covered the alert has to wait.
  expect(alert).not.toHaveBeenCalled();
  // Uncovers the form twice, so that an alert repeated on each return would be noticed.
  for (const isCovered of [false, true, false]) await cover(isCovered);
  expect(alert.mock.calls).toEqual([notUploaded]);
  expect(result.current.url).toBe('stored');
  expect(await uploads[0]).toBe(false);
});

test('a photo can be removed', () => {
  const { onChange, result } = renderField();
  // The stored photo is what makes the button for deleting exist.
  const [remove] = result.current.imagePickerConfig.customButtons;
  act(() => result.current.onImageUploadTap({ customButton: remove?.name ?? '' }));
  expect(result.current.url).toBeUndefined();
  expect(result.current.imagePickerConfig.customButtons).toEqual([]);
  expect(onChange).toHaveBeenCalledWith(null);
});
