/*
 * Offers a link that fetches a translation and is replaced by it. The component goes from link to
 * disabled link to translated text, and has no way back. The translation lives in its state, so
 * without a new key a changed source text would still show the old translation.
 */
import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { ActionLinkBlue } from '../buttons/ActionLinkBlue';
import { TextMarkdown } from './TextMarkdown';
import { TextTranslatedWrapper } from './TextTranslatedWrapper';
import { TextUniversalFootnote } from './TextUniversalFootnote';
import { TextWrapper } from './TextWrapper';

interface Props {
  fetchTranslationGet: () => Promise<{ text: string }>;
  isPaddingLeftAndroid?: boolean;
  /** As of `TextMarkdown`. */
  renderText?: (text: string) => ReactNode;
}

/** A link that gives way to the translation. Callers key it by the text that it translates. */
export function TextRichTranslation({ fetchTranslationGet, isPaddingLeftAndroid, renderText }: Props) {
  const intl = useIntl();
  const [isDisabled, setIsDisabled] = useState(false);
  const [text, setText] = useState('');
  // The `catch` stands before the last step, so the link is enabled again after a failure too. No
  // error is shown; the link returns and can be tapped once more.
  const translate = () => {
    setIsDisabled(true);
    return fetchTranslationGet()
      .then((translation) => setText(translation.text))
      .catch(() => undefined)
      .then(() => setIsDisabled(false));
  };
  // An empty translation counts as none and leaves the link in place.
  if (text) {
    return (
      <TextTranslatedWrapper isPaddingLeftAndroid={isPaddingLeftAndroid}>
        <TextMarkdown renderText={renderText} selectable>
          {text}
        </TextMarkdown>
      </TextTranslatedWrapper>
    );
  }
  return (
    <TextWrapper isPaddingLeftAndroid={isPaddingLeftAndroid}>
      <TextUniversalFootnote>
        <ActionLinkBlue isDisabled={isDisabled} onTap={translate}>
          {intl.formatMessage({ defaultMessage: 'See Translation' })}
        </ActionLinkBlue>
      </TextUniversalFootnote>
    </TextWrapper>
  );
}
