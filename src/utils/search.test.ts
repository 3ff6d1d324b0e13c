/*
 * Checks search and sorting: each row searches one shared index, built once, and expects titles in
 * the order of `companies`, not by relevance.
 */
import { compareTexts, getSearchIndex, getSearchResults } from './search';

const companies = [
  { address: 'Łódź, Café Lane 4', title: 'Acme' },
  { title: 'Lane Lines' },
  { title: 'Örtlich' },
  { title: 'Дар’я' },
  { title: 'Weiß & Søren' },
  { title: '하나 카페' },
  { title: '최원' },
];
/**
 * Address and title form one text, so a search may take its words from both.
 */
const index = getSearchIndex(companies, ({ address, title }) => [address, title].filter(Boolean).join(' '));

// Words match anywhere and in any order; a blank search finds everything.
test.each([
  ['cafe', ['Acme']],
  ['LANE', ['Acme', 'Lane Lines']],
  ['lines  lan', ['Lane Lines']],
  ['ort', ['Örtlich']],
  ['harbour', []],
  ["дар'я", ['Дар’я']],
  ['даря', ['Дар’я']],
  ['lodz', ['Acme']],
  ['weiss soren', ['Weiß & Søren']],
  // On the way to the second syllable.
  ['한', ['하나 카페']],
  ['하나 ㅋ', ['하나 카페']],
  // On the way to a compound vowel.
  ['초', ['최원']],
  ['최우', ['최원']],
  [' ', companies.map(({ title }) => title)],
])('a search for "%s" finds %p', (text, titles) => {
  expect(getSearchResults(index, text).map(({ title }) => title)).toEqual(titles);
});

test('titles are sorted as people read them, with their numbers by size', () => {
  const sorted = [null, 'Äther 3', 'Board Room 2', ' Board Room 10', 'board room 100', 'Café', 'Cafés'];
  // Reversed first, so the sort has work to do. The missing title counts as empty and leads.
  expect([...sorted].reverse().sort(compareTexts)).toEqual(sorted);
});
