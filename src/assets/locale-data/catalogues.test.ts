/*
 * Checks the catalogues as they are loaded: that their texts show, that English fills the gaps,
 * and that the parts are simple.
 */
import { createIntl } from 'react-intl';
import { getKeys } from '@/utils/keys';
import { languages, loadMessages } from '.';

test('a text is shown in the language of its catalogue, and in English where that lacks it', async () => {
  const intl = createIntl({ locale: 'de', messages: await loadMessages('de'), onError: () => undefined });
  expect(intl.formatMessage({ defaultMessage: 'Expire in {duration}.' }, { duration: '2 Tage' })).toBe(
    'Läuft ab in 2 Tage.',
  );
  expect(intl.formatMessage({ defaultMessage: 'Not in any catalogue' })).toBe('Not in any catalogue');
});

// The English locales have no catalogue to check.
test.each(getKeys(languages).filter((key) => !key.startsWith('en')))(
  'the catalogue of %s holds only literal and argument parts',
  async (locale) => {
    const parts = Object.values((await loadMessages(locale)) ?? {}).flat();
    expect(parts).not.toEqual([]);
    // A part's type is 0 for a literal and 1 for an argument, so a plural or select fails here.
    const malformed = parts.filter((part) => !('value' in part) || !part.value || part.type > 1);
    expect(malformed).toEqual([]);
  },
);
