/*
 * Checks which buttons a reader, an author and an administrator get for a post, and in what order.
 */
import { getShownButtons } from '../../test/getShownButtons';
import { getPostButtons } from './bar-buttons';

const share = 'NAVBAR_BUTTON_STREAM_ACTIVITY_SHARE';
/**
 * The parentheses mark the buttons that are made with the menu helpers of bar-buttons.ts.
 */
const remove = '(NAVBAR_BUTTON_STREAM_ACTIVITY_DELETE)';
const edit = '(NAVBAR_BUTTON_STREAM_ACTIVITY_EDIT)';

test.each([
  ['a reader', [], [share]],
  ['its author', ['isOwner'], [remove, edit, share]],
  ['an administrator', ['isAdmin'], [remove, '(NAVBAR_BUTTON_STREAM_ACTIVITY_PIN)', share]],
  ['an administrator, once pinned', ['isAdmin', 'isPinned'], [remove, '(NAVBAR_BUTTON_STREAM_ACTIVITY_UNPIN)', share]],
] as const)('%s can do with a post what is theirs to do', (_, facts, shown) => {
  expect(getShownButtons(getPostButtons, [...facts])).toEqual(shown);
});
