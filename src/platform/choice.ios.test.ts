/*
 * Checks what the iOS sheet is given and what its answers become, by calling the sheet's callback
 * by hand.
 */
import { openChoice } from './choice';

const mockShow = jest.fn();
jest.mock('react-native/Libraries/ActionSheetIOS/NativeActionSheetManager', () => ({
  __esModule: true,
  default: { showActionSheetWithOptions: (...sheet: unknown[]) => mockShow(...sheet) },
}));
// Makes the import above mean the iOS variant, whichever file would be resolved otherwise.
jest.mock('./choice', () => jest.requireActual('./choice.ios'));

test("an iPhone's own sheet ends with the way out, which chooses nothing", async () => {
  const choose = (place: number) => {
    const chosen = openChoice({ destructive: [1], disabled: [0], labelCancel: 'Cancel', labels: ['Edit', 'Delete'] });
    // The sheet has been asked for already, since a promise's executor runs at once.
    mockShow.mock.lastCall?.[1](place);
    return chosen;
  };
  await expect(choose(1)).resolves.toBe(1);
  await expect(choose(2)).resolves.toBeUndefined();
  expect(mockShow.mock.lastCall?.[0]).toMatchObject({
    cancelButtonIndex: 2,
    destructiveButtonIndices: [1],
    disabledButtonIndices: [0],
    options: ['Edit', 'Delete', 'Cancel'],
  });
});
