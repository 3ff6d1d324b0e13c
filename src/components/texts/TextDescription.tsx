import { useIntl } from 'react-intl';
import { isFilled } from '@/utils/checks';
import { getISO6391 } from '@/utils/locales';
import { TextUniversalMarkdownMedium } from './TextMarkdown';
import { TextRichTranslation } from './TextRichTranslation';

interface Props {
  children: string | null | undefined;
  fetchTranslationGet: (locale: string) => Promise<{ text: string }>;
  /** For a description that is all there is to read. */
  isLarge?: boolean;
  /** The language of the text, where it is known. */
  locale: string | null | undefined;
}

/** What people have written about something. Whoever uses the app in another language can have it translated. */
export function TextDescription({ children, fetchTranslationGet, isLarge, locale }: Props) {
  const intl = useIntl();
  if (!isFilled(children)) return null;
  return (
    <>
      <TextUniversalMarkdownMedium isLarge={isLarge}>{children}</TextUniversalMarkdownMedium>
      {locale && locale !== getISO6391(intl.locale) && (
        <TextRichTranslation fetchTranslationGet={() => fetchTranslationGet(intl.locale)} key={children} />
      )}
    </>
  );
}
