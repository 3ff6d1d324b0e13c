/*
 * Checks which buttons the visitors bar and the visit bar show for given facts about the user and
 * a given platform. In the expected lists, names in brackets belong to buttons made with
 * `menuButton` or with `showInContextMenu` set.
 */
import { getShownButtons } from '../../test/getShownButtons';
import { getVisitButtons, getVisitorsButtons } from './bar-buttons';

// The tests' screen is as large as a tablet's.
const display = '(NAVBAR_BUTTON_VISITORS_MAIN_VISITOR_DISPLAY_OPEN)';
const all = '(NAVBAR_BUTTON_VISITORS_MAIN_VISITORS_ALL)';
const invite = 'NAVBAR_BUTTON_VISITORS_MAIN_VISITOR_INVITE';
const edit = 'NAVBAR_BUTTON_VISIT_MAIN_VISIT_EDIT';

// The first row has `isAdmin` without `hasAccess`: access is asked first, so nothing shows.
test.each([
  ['a stranger', 'ios', ['isAdmin'], []],
  ['a member', 'ios', ['hasAccess'], [invite]],
  ['a member', 'android', ['hasAccess'], []],
  ['an administrator', 'web', ['hasAccess', 'isAdmin'], [display, all, `(${invite})`]],
] as const)('%s on %s finds in the visitors bar what they may do', (_, platform, facts, shown) => {
  expect(getShownButtons(getVisitorsButtons, [...facts], platform)).toEqual(shown);
});

test('only its host, and only before it begins, can cancel a visit from the bar', () => {
  expect(getShownButtons(getVisitButtons, ['isAdmin', 'isHost'], 'android')).toEqual([
    edit,
    '(NAVBAR_BUTTON_VISIT_MAIN_VISIT_CANCEL)',
  ]);
  expect(getShownButtons(getVisitButtons, ['isAdmin', 'isCheckedIn', 'isHost'], 'android')).toEqual([edit]);
  // A host who is no administrator gets `false` instead of a list, which counts as no buttons.
  expect(getShownButtons(getVisitButtons, ['isHost'], 'android')).toEqual([]);
});
