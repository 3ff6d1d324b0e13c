/*
 * Checks how typed mentions become user ids before a comment is sent, and that slugs made from
 * names are recognised again in the text.
 */
import { getMentionSlug, getTextWithMentionsByUserId } from './mentions';

const mentions = [
  { id: 'u1', slug: 'Ann' },
  { id: 'u2', slug: 'Ann-Lee' },
  { id: 'u3', slug: '' },
];

test.each([
  ['@Ann, meet @Ann-Lee!', '@u1, meet @u2!'],
  ['@Ann and @Ann’s dog', '@u1 and @u1’s dog'],
  ['@Annabel @ noon, ann@Ann.example', '@Annabel @ noon, ann@Ann.example'],
])('"%s" is sent as "%s"', (text, expected) => {
  expect(getTextWithMentionsByUserId(mentions, text)).toBe(expected);
});

// Here the slug goes there and back: the second name becomes "O-Neill-Zoë-Marie", which must be
// read as one mention.
test.each(['Ann Lee', '  O’Neill  Zoë-Marie ', 'नीता शर्मा', '田中 めい'])('%s can be mentioned', (name) => {
  const text = `@${getMentionSlug(name)} hello`;
  expect(getTextWithMentionsByUserId([{ id: 'u1', slug: getMentionSlug(name) }], text)).toBe('@u1 hello');
});
