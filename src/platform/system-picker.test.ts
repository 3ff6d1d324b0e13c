/*
 * Puts made-up picks through `choosePhotos` and checks what comes out: size, kind, the name of a
 * photo that failed, or the reason why nothing came. The mocked manipulator decodes nothing and
 * only reports the width it was asked for, at half that height.
 */
import { launchImageLibraryAsync } from 'expo-image-picker';
import { choosePhotos } from './system-picker';

jest.mock('expo-image-manipulator', () => {
  const release = () => undefined;
  const manipulate = (uri: string) => ({
    resize: ({ width }: { width: number }) => {
      const saveAsync = async ({ format }: { format: string }) => ({ height: width / 2, uri: format, width });
      const renderAsync = async () => {
        // Fails only on rendering, so a file that is passed on untouched never gets here.
        if (uri === 'damaged') throw new Error('It can’t be decoded.');
        return { release, saveAsync };
      };
      return { release, renderAsync };
    },
  });
  return { ImageManipulator: { manipulate }, SaveFormat: { JPEG: 'jpeg', PNG: 'png' } };
});

/**
 * When cropping, these limits replace the 1800 that the test passes for both sides.
 */
const icon = { cropperPhotoHeight: 256, cropperPhotoWidth: 512, cropping: true };

// A picture 4000 wide is 2000 high, so the scale is the smaller of 1800 / 2000 and 1800 / 4000,
// 0.45, which gives 1800. For the icon, 512 / 1000 and 256 / 500 are both 0.512.
test.each([
  ['image/jpeg', 1000, {}, 'image/jpeg', 1000],
  ['image/jpeg', 4000, {}, 'image/jpeg', 1800],
  ['image/heic', 4000, {}, 'image/jpeg', 1800],
  ['image/png', 1000, {}, 'image/png', 1000],
  ['image/png', 4000, {}, 'image/png', 1800],
  ['image/png', 1000, icon, 'image/png', 512],
  ['image/gif', 4000, {}, 'image/gif', 4000],
  ['video/mp4', 4000, {}, 'video/mp4', 4000],
])('of a picked %s, %i wide, with %j comes a %s, %i wide', async (mimeType, width, options, mime, shownWidth) => {
  const asset = { height: width / 2, mimeType, uri: 'picked', width };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets: [asset], canceled: false });
  const [image] = await choosePhotos({ imageMaxHeight: 1800, imageMaxWidth: 1800, ...options });
  expect(image).toMatchObject({ height: shownWidth / 2, mime, width: shownWidth });
});

test('a photo that can’t be read leaves the others, and is named', async () => {
  // No limits are given, so the scale is 1, but a JPEG is rendered all the same and the damaged
  // one fails.
  const toAsset = (uri: string) => ({ fileName: `${uri}.jpg`, height: 500, mimeType: 'image/jpeg', uri, width: 1000 });
  const assets = ['first', 'damaged', 'last'].map(toAsset);
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets, canceled: false });
  const photo = expect.objectContaining({ mime: 'image/jpeg' });
  expect(await choosePhotos({ multiple: true })).toEqual([photo, 'damaged.jpg', photo]);
});

test.each([
  ['is refused the library', 'denied', () => Promise.reject({ code: 'ERR_USER_REJECTED_PERMISSIONS' })],
  ['chooses a damaged video', 'invalid', () => Promise.reject({ code: 'ERR_UNEXPECTED' })],
  ['can’t reach a picture in the cloud', 'invalid', () => Promise.reject({ code: 'ERR_FAILED_TO_READ_IMAGE' })],
  ['leaves it', [], async () => ({ assets: null, canceled: true as const })],
])('whoever %s gets %j', async (_, expected, pick) => {
  // Called only when the picker opens, so no rejected promise lies around unhandled before that.
  jest.mocked(launchImageLibraryAsync).mockImplementation(pick);
  expect(await choosePhotos({})).toEqual(expected);
});
