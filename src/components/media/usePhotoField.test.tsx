import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { Alert } from 'react-native';
import { uploadFile } from '../../store/upload';
import { usePhotoField } from './usePhotoField';

jest.mock('../../store/upload');

/** Each upload ends when the test says so: with the stored photo's key, or without one. */
function renderPhoto() {
  const ends: Record<string, (key?: string) => void> = {};
  jest.mocked(uploadFile).mockImplementation(
    ({ pathNative }) =>
      new Promise((resolve) => {
        ends[pathNative] = (key) => resolve(key ? { key, url: '' } : undefined);
      }),
  );
  const saved: { key?: string | null } = {};
  const uploads: Promise<boolean>[] = [];
  const { result } = renderHook(
    () =>
      usePhotoField({
        config: {},
        initialUrl: 'old',
        onChange: (key) => Object.assign(saved, { key }),
        owner: { userId: 'ada' },
        waitFor: (upload) => uploads.push(upload),
      }),
    { wrapper: ({ children }: { children: ReactNode }) => <IntlProvider locale="en">{children}</IntlProvider> },
  );
  return {
    end: (picture: string, key?: string) => act(async () => ends[picture]?.(key)),
    pick: (picture: string) =>
      act(() => result.current.onImageUploadTap({ height: 1, mime: 'image/png', pathNative: picture, width: 1 })),
    remove: () => act(() => result.current.remove()),
    result,
    saved,
    uploads,
  };
}

const alert = jest.spyOn(Alert, 'alert').mockImplementation();
beforeEach(() => alert.mockClear());

test('of two photos picked in a row the second is kept, whichever arrives first', async () => {
  const { end, pick, result, saved } = renderPhoto();
  pick('first');
  pick('second');
  await end('second', 'key-2');
  await end('first', 'key-1');
  expect(result.current.url).toBe('second');
  expect(saved.key).toBe('key-2');
});

test('a failed upload brings back the stored photo, not one that was never stored, and says so', async () => {
  const { end, pick, result, saved, uploads } = renderPhoto();
  pick('first');
  pick('second');
  await end('first', 'key-1');
  await end('second');
  expect(result.current.url).toBe('old');
  expect(saved).toEqual({});
  expect(alert).toHaveBeenCalledTimes(1);
  await expect(uploads[1]).resolves.toBe(false);
});

test('a removed photo stays removed, however its upload ends', async () => {
  const { end, pick, remove, result, saved, uploads } = renderPhoto();
  pick('first');
  remove();
  await end('first');
  expect(result.current.url).toBeUndefined();
  expect(saved.key).toBeNull();
  expect(alert).not.toHaveBeenCalled();
  await expect(uploads[0]).resolves.toBe(true);
});
