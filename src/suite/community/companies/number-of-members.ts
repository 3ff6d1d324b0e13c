/*
 * Words a member count by the plural category of the reader's language: in English 1 gives "1
 * Member", while 0 and 2 reach the default and give "0 Members" and "2 Members".
 */
import type { IntlShape } from 'react-intl';

export function getNumberOfMembers(intl: IntlShape, number: number): string {
  switch (intl.formatPlural(number)) {
    case 'one':
      return intl.formatMessage({ id: 'number-of-member-one', defaultMessage: '{number} Member' }, { number });
    case 'few':
      return intl.formatMessage({ id: 'number-of-members-few', defaultMessage: '{number} Members' }, { number });
    default:
      return intl.formatMessage({ id: 'number-of-members-other', defaultMessage: '{number} Members' }, { number });
  }
}
