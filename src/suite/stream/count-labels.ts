/*
 * Turns a number of likes or comments into a label with the number written as the locale does.
 */
import type { IntlShape } from 'react-intl';

export function displayStreamLikesLabel(intl: IntlShape, likes: number): string {
  const values = { number: intl.formatNumber(likes) };
  // The plural rule of the locale chooses, not a comparison with 1. In French 0 is "one" too, so
  // the singular message also needs `{number}`.
  return intl.formatPlural(likes) === 'one'
    ? intl.formatMessage({ id: 'utils-labels-stream-likes-single', defaultMessage: '{number} like' }, values)
    : intl.formatMessage({ id: 'utils-labels-stream-likes-plural', defaultMessage: '{number} likes' }, values);
}

export function displayStreamCommentsLabel(intl: IntlShape, comments: number): string {
  const values = { number: intl.formatNumber(comments) };
  return intl.formatPlural(comments) === 'one'
    ? intl.formatMessage({ id: 'utils-labels-stream-comments-single', defaultMessage: '{number} comment' }, values)
    : intl.formatMessage({ id: 'utils-labels-stream-comments-plural', defaultMessage: '{number} comments' }, values);
}
