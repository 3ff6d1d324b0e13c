import { encodeForUrl } from './encode';

test.each([
  ['Main St 5 & ½ 🏠', 'Main%20St%205%20%26%20%C2%BD%20%F0%9F%8F%A0'],
  ['Home \ud83c', 'Home%20%EF%BF%BD'],
])('%j goes into an address', (text, encoded) => {
  expect(encodeForUrl(text)).toBe(encoded);
});
