import { parseBase64String } from './data-url';

test.each([
  ['data:image/png;base64,AAAA', { data: 'AAAA', mime: 'image/png' }],
  ['data:image/svg+xml;charset=utf-8;base64,AAAA', { data: 'AAAA', mime: 'image/svg+xml;charset=utf-8' }],
  ['image/png;base64,AAAA', null],
  ['data:application/vnd.ms;base64,AAAA', null],
  ['data:image/png;base64,AA\nAA', null],
  ['', null],
  [null, null],
])('the content of %j', (text, parsed) => {
  expect(parseBase64String(text)).toEqual(parsed);
});
