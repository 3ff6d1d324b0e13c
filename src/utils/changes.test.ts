/*
 * Tests in tables how an edit made in a form meets a record that may have changed meanwhile. An
 * edit holds the form's values before and after; `latest` is the record as it is by now.
 * layChanges merges the two, fillChoices adds what the form showed but the record lacked, and
 * isMovedElsewhere tells whether somebody else has changed the given fields.
 */
import { type Edit, fillChoices, isMovedElsewhere, layChanges, type Related } from './changes';

/**
 * The fields cover the shapes that merge differently: single values, lists with ids, lists of
 * plain names, lists of objects without ids, and nested objects.
 */
interface Item {
  end?: number;
  look?: { image?: string; url: string };
  options?: { id: string; price: number; title?: string }[];
  people?: string[];
  rules?: { desks?: string; rooms?: string };
  start?: number;
  times?: { from: number }[];
  title?: string;
}

/**
 * A change to either time takes the other along. Without this, the row that moves an end from 2 to
 * 3 would keep the latest start of 8, and the event would end before it starts.
 */
const related: Related<Item> = { end: ['start'], start: ['end'] };

// Each row gives its name, the latest record, the edit and the expected result. In the row of
// prices, a goes from 5 to 6 and keeps the title that only the latest record has, b stays at 20
// because the edit left it at 2, d stays, and e is added at the end.
test.each<[string, Item, Edit<Item>, Item]>([
  [
    'what wasn’t touched stays as it is by now',
    { start: 5, title: 'New' },
    { after: { start: 1, title: 'Old' }, before: { start: 1, title: 'Old' } },
    { start: 5, title: 'New' },
  ],
  [
    'an end that was moved brings its start along',
    { end: 9, start: 8, title: 'New' },
    { after: { end: 3, start: 1, title: 'Old' }, before: { end: 2, start: 1, title: 'Old' } },
    { end: 3, start: 1, title: 'New' },
  ],
  [
    'one price of a list is changed, another one stays as somebody else has set it, and so does what they added',
    {
      options: [
        { id: 'a', price: 5, title: 'Half a day' },
        { id: 'b', price: 20 },
        { id: 'd', price: 7 },
      ],
    },
    {
      after: {
        options: [
          { id: 'a', price: 6 },
          { id: 'b', price: 2 },
          { id: 'e', price: 8 },
        ],
      },
      before: {
        options: [
          { id: 'a', price: 5 },
          { id: 'b', price: 2 },
          { id: 'c', price: 3 },
        ],
      },
    },
    {
      options: [
        { id: 'a', price: 6, title: 'Half a day' },
        { id: 'b', price: 20 },
        { id: 'd', price: 7 },
        { id: 'e', price: 8 },
      ],
    },
  ],
  [
    'names are added and removed one by one',
    { people: ['ada', 'bo', 'cy'] },
    { after: { people: ['bo', 'di'] }, before: { people: ['ada', 'bo'] } },
    { people: ['bo', 'cy', 'di'] },
  ],
  [
    'a list that nobody else has changed takes the new order',
    { people: ['ada', 'bo'] },
    { after: { people: ['bo', 'ada'] }, before: { people: ['ada', 'bo'] } },
    { people: ['bo', 'ada'] },
  ],
  [
    'a list without names is taken whole',
    { times: [{ from: 1 }, { from: 2 }] },
    { after: { times: [{ from: 3 }] }, before: { times: [{ from: 1 }] } },
    { times: [{ from: 3 }] },
  ],
  [
    'one rule of several is changed',
    { rules: { desks: 'everyone', rooms: 'none' } },
    { after: { rules: { desks: 'none', rooms: 'managers' } }, before: { rules: { desks: 'none', rooms: 'none' } } },
    { rules: { desks: 'everyone', rooms: 'managers' } },
  ],
  [
    'another page’s look keeps nothing of the former one',
    { look: { image: 'a.png', url: 'a' } },
    { after: { look: { url: 'b' } }, before: { look: { image: 'a.png', url: 'a' } } },
    { look: { url: 'b' } },
  ],
  [
    'what was taken away is gone',
    { look: { url: 'a' }, title: 'New' },
    { after: { look: undefined }, before: { look: { url: 'a' } } },
    { title: 'New' },
  ],
])('%s', (_, latest, edit, expected) => {
  // toEqual ignores keys that are undefined, so a field taken away may be missing from the result
  // or be there as undefined.
  expect(layChanges(latest, edit, related)).toEqual(expected);
});

// The columns after the name are the latest record, the record that the form was opened with, and
// the result.
test.each<[string, Item, Item, Item]>([
  ['is a choice', {}, {}, { rules: { desks: 'none' } }],
  ['is there by now, and stays', { rules: { desks: 'everyone' } }, {}, { rules: { desks: 'everyone' } }],
  ['was there, and has been taken away', {}, { rules: { desks: 'none' } }, {}],
])('what a form shows and the record doesn’t hold %s', (_, latest, record, expected) => {
  // Before and after are the same, so nothing was edited. The empty values 0, [] and '' are not
  // expected in any result; only the choice in `rules` can be filled in.
  const after = { end: 0, people: [], rules: { desks: 'none' }, title: '' };
  expect(fillChoices(latest, { after, before: after, record })).toEqual(expected);
});

// `start` is where the event lies by now, and `after` is what the form wants. Only the second row
// is a conflict: 8 is neither the former start of 1 nor the wanted one. In the third the edit
// leaves the time alone, and in the fourth the latest 5 to 6 is already what was wanted.
test.each([
  ['that stands where it did', 1, { end: 3, start: 1 }, false],
  ['that somebody else has moved', 8, { end: 3, start: 1 }, true],
  ['that somebody else has moved, while its time stays as it was here', 8, { end: 2, start: 1 }, false],
  ['that an earlier try has moved already', 5, { end: 6, start: 5 }, false],
])('whether an event was moved elsewhere %s', (_, start, after, expected) => {
  const edit: Edit<Item> = { after, before: { end: 2, start: 1 } };
  // The latest event is one unit long, like the one before the edit, so with a start of 1 it
  // equals `before` exactly.
  expect(isMovedElsewhere<Item>({ end: start + 1, start }, edit, ['start', 'end'])).toBe(expected);
});
