import 'react-native-get-random-values';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@intercom/intercom-react-native', () => ({}));
jest.mock('crisp-sdk-react-native', () => ({}));
// Icons would come in the middle of a test.
jest.mock('expo-font', () => ({ loadAsync: () => new Promise(() => undefined) }));
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerControllerQualityType: {},
  VideoExportPreset: {},
}));
jest.mock('expo-in-app-updates', () => ({ startUpdate: async () => false }));
jest.mock('expo-video', () => ({}));
jest.mock('react-native-image-crop-picker', () => ({}));
jest.mock('react-native-keyboard-controller', () => ({
  ...jest.requireActual('react-native-keyboard-controller/jest'),
  FocusedInputEvents: { addListener: () => ({ remove: () => undefined }) },
  KeyboardContext: jest.requireActual('react').createContext({}),
}));
// Phones send a file from their disk, past the `fetch` that tests give them.
jest.mock('@/platform/post-file', () => ({
  postFile: async (_image: object, { signal, url }: { signal: AbortSignal; url: string }) =>
    (await fetch(url, { method: 'POST', signal })).status,
}));
// In a system's own sheet tests find nothing to tap.
jest.mock('@/platform/choice', () => jest.requireActual('@/platform/choice.tsx'));
jest.mock('@/platform/push', () => ({
  ignoreTaps: () => () => undefined,
  setBadge: jest.fn(),
  startPush: jest.fn(() => () => undefined),
}));

type NativeMethods = { default: { measureInWindow: jest.Mock } };

// A menu asks where the icon stands under which it opens.
jest
  .requireActual<NativeMethods>('@react-native/jest-preset/jest/MockNativeMethods')
  .default.measureInWindow.mockImplementation((answer: (...frame: number[]) => void) => answer(0, 0, 0, 0));
