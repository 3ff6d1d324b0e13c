/*
 * Checks which slices survive the end of a session, a sign-in, a purge and a restore, and what
 * late answers and damaged saved data do. Each test folds a list of actions through the real root
 * reducer and looks at the resulting state.
 */
import type { UnknownAction } from 'redux';
import { type RootState, rootReducer } from './index';

/**
 * One payload serves three answers, because each slice takes only the list it knows.
 */
const records = { payload: { activities: [{ id: 'a' }], desks: [{ id: 'd' }], organizations: [{ id: 'o' }] } };
const fill = [
  { type: 'FETCH_ORGANIZATION_ACTIVITIES_GET_SUCCESS', ...records },
  { type: 'FETCH_DESKS_GET_SUCCESS', ...records },
  { type: 'FETCH_ORGANIZATIONS_GET_SUCCESS', ...records },
  { type: 'FETCH_APP_CONFIG_GET_SUCCESS', payload: { id: 'network' } },
  { type: 'FETCH_SETTINGS_GET_SUCCESS', payload: { userRef: 'mara' } },
];

/**
 * Without a given state the first action meets undefined, from which the slices build their
 * initial state.
 */
const reduce = (actions: UnknownAction[], state?: RootState) =>
  actions.reduce<RootState | undefined>(rootReducer, state) ?? rootReducer(undefined, { type: '' });

/**
 * Names the parts that hold something: a length of 0 and undefined are filtered out. The order of
 * the entries is the order the expected lists must follow.
 */
const getFilled = (state: RootState) =>
  Object.entries({
    activities: state.activitiesReducers.activities.length,
    appConfig: state.appConfigReducers.appConfig,
    desks: state.desksReducers.desks.length,
    organizations: state.organizationsReducers.organizations.length,
    settings: state.settingsReducers.userRef,
  })
    .filter(([, value]) => value)
    .map(([name]) => name);

// Organizations are shared and stay after a logout. A sign-in empties the activities but not desks
// or settings, and a restore without a payload leaves every part empty.
test.each([
  ['FETCH_ACCOUNT_LOGOUT_SUCCESS', ['appConfig', 'organizations']],
  ['FETCH_FAILURE_UNAUTHORIZED', ['appConfig', 'organizations']],
  ['FETCH_USER_DELETE_SUCCESS', ['appConfig', 'organizations']],
  ['FETCH_AUTH_EMAIL_CODE_VALIDATE_AUTH_SUCCESS', ['appConfig', 'desks', 'organizations', 'settings']],
  ['STORE_PURGE', []],
  ['STORE_RESTORE', []],
])('%s leaves %j', (type, expected) => {
  expect(getFilled(reduce([...fill, { type }]))).toEqual(expected);
});

test('answers to somebody who has left reach only what everybody shares', () => {
  const state = reduce(fill.map((action) => ({ ...action, isOutdated: true })));
  expect(getFilled(state)).toEqual(['appConfig', 'organizations']);
});

// `desks` is no array and `users` contains a null, so each is refused as a whole, the good user
// included. `other` is dropped because the slice has no such field.
test('a damaged saved slice starts empty', () => {
  const payload = {
    desksReducers: { desks: { id: 'd' } },
    roomsReducers: { rooms: [{ id: 'r' }], other: [] },
    usersReducers: { users: [{ id: 'u' }, null] },
  };
  const state = reduce([{ type: 'STORE_RESTORE', payload }]);
  expect(state.desksReducers).toEqual({ desks: [] });
  expect(state.roomsReducers).toEqual({ rooms: [{ id: 'r' }] });
  expect(state.usersReducers).toEqual({ users: [] });
});

// The title is taken over while the id stays `network`. With no configuration loaded, the same
// update leaves the state empty.
test('the configuration follows the network, but is never made of a network alone', () => {
  const update = { type: 'FETCH_NETWORK_UPDATE_SUCCESS', payload: { network: { id: 'other', title: 'New' } } };
  expect(reduce([...fill, update]).appConfigReducers.appConfig).toMatchObject({ id: 'network', title: 'New' });
  expect(reduce([update]).appConfigReducers).toEqual({});
});
