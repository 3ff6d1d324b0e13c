import { getSearchIndex, getSearchResults } from './search';

const companies = [{ address: 'Łódź, Café Lane 4', title: 'Acme' }, { title: 'Lane Lines' }, { title: 'Örtlich' }];
const index = getSearchIndex(companies, ({ address, title }) => [address, title].filter(Boolean).join(' '));

test.each([
  ['cafe', ['Acme']],
  ['LANE', ['Acme', 'Lane Lines']],
  ['lines  lan', ['Lane Lines']],
  ['ort', ['Örtlich']],
  ['harbour', []],
  [' ', ['Acme', 'Lane Lines', 'Örtlich']],
])('a search for "%s" finds %p', (text, titles) => {
  expect(getSearchResults(index, text).map(({ title }) => title)).toEqual(titles);
});
