import { getSearchIndex, getSearchResults } from './search';

const companies = [
  { address: 'Łódź, Café Lane 4', title: 'Acme' },
  { title: 'Lane Lines' },
  { title: 'Örtlich' },
  { title: 'Дар’я' },
];
const index = getSearchIndex(companies, ({ address, title }) => [address, title].filter(Boolean).join(' '));

test.each([
  ['cafe', ['Acme']],
  ['LANE', ['Acme', 'Lane Lines']],
  ['lines  lan', ['Lane Lines']],
  ['ort', ['Örtlich']],
  ['harbour', []],
  ["дар'я", ['Дар’я']],
  ['даря', ['Дар’я']],
  [' ', ['Acme', 'Lane Lines', 'Örtlich', 'Дар’я']],
])('a search for "%s" finds %p', (text, titles) => {
  expect(getSearchResults(index, text).map(({ title }) => title)).toEqual(titles);
});
