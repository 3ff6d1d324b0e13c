/*
 * Shows headings, body texts, notes, markdown and placeholders with fixed content and no state.
 * One markdown string goes through two renderers, TextUniversalMarkdownMedium and TextMarkdown, so
 * their output can be compared on the same input. Tappable parts get the ignore handler, and the
 * translation comes from a local function instead of a request.
 */
import { ActionLinkBlue } from '../buttons/ActionLinkBlue';
import { ButtonTextSmall } from '../buttons/ButtonTextSmall';
import { BadgeLabel } from '../icons/BadgeLabel';
import { ListItemEmpty } from '../list-items/ListItemEmpty';
import { SectionGroup } from '../sections/SectionGroup';
import { SectionHeader } from '../sections/SectionHeader';
import { SectionHeaderLabelValue } from '../sections/SectionHeaderLabelValue';
import { SectionPlaceholderWrapper } from '../sections/SectionPlaceholderWrapper';
import { SectionSeparator } from '../sections/SectionSeparator';
import { SectionTitle } from '../sections/SectionTitle';
import { TextMarkdown, TextUniversalMarkdownMedium } from '../texts/TextMarkdown';
import { TextNoteSecondary } from '../texts/TextNoteSecondary';
import { TextRich } from '../texts/TextRich';
import { TextRichTranslation } from '../texts/TextRichTranslation';
import { TextUniversalMedium, TextUniversalMediumHelper } from '../texts/TextUniversalMedium';
import { TextUniversalRichGreyLightMediumWithIcon } from '../texts/TextUniversalRichGreyLightMediumWithIcon';
import { ignore, KitSection, longLabel } from './KitSection';

/**
 * Covers a heading, emphasis, a link, code, a nested list and a quote. The lines start at the left
 * edge because spaces inside a template literal are part of the text, and markdown reads four of
 * them as a code block. The two spaces before "1. inner" put it inside "second". The backticks are
 * escaped, as a bare one would end the literal.
 */
const markdown = `# Welcome
A *quiet* room with **one lamp** on, [a link](https://space.example) and \`code\`.
Second line.

- first
- second
  1. inner

> Quoted`;

/**
 * Being async, it returns a promise that resolves to an object with the text, without any network.
 * Defined outside the component, it stays the same function across renders.
 */
const translate = async () => ({ text: 'A quiet room with **one lamp** on.' });

/**
 * TextRich hands the hashtag it finds to renderHashtag, which draws it as a blue link. The About
 * group also shows a footer given as an array of two strings instead of one.
 */
export function KitTexts() {
  return (
    <KitSection title="Texts">
      <SectionHeaderLabelValue label="✦ 12 expire on 31 October." value="✦ 120" />
      <SectionTitle label="Linden Room" />
      <TextUniversalMediumHelper iconLeftNameAndroid="place">Old Brewery, second floor</TextUniversalMediumHelper>
      <TextUniversalMedium isPaddingLeftAndroid>Seats six, with a window to the yard.</TextUniversalMedium>
      <TextUniversalRichGreyLightMediumWithIcon iconLeftNameAndroid="notes">
        Bring the adapter
      </TextUniversalRichGreyLightMediumWithIcon>
      <TextUniversalMarkdownMedium>{markdown}</TextUniversalMarkdownMedium>
      <TextRichTranslation fetchTranslationGet={translate} />
      <TextNoteSecondary>
        By continuing, you agree to <ActionLinkBlue onTap={ignore}>Privacy Policy</ActionLinkBlue>.
      </TextNoteSecondary>
      <SectionGroup contentIsPadding footer={['Prices include tax.', 'Paid bills are not refunded.']} header="About">
        <TextMarkdown>{markdown}</TextMarkdown>
        <TextRich renderHashtag={({ value }) => <ActionLinkBlue onTap={ignore}>{value}</ActionLinkBlue>}>
          Lunch at noon #food
        </TextRich>
      </SectionGroup>
      <SectionHeader buttonRight={<ButtonTextSmall label="Show All" onTap={ignore} />} label={longLabel} />
      <SectionPlaceholderWrapper>
        <ListItemEmpty
          button={<ButtonTextSmall label="Retry" onTap={ignore} />}
          styleHeight={160}
          text="Couldn't show benefits."
        />
      </SectionPlaceholderWrapper>
      <SectionSeparator />
      <BadgeLabel label={12} style={{ alignSelf: 'center', margin: 8 }} />
    </KitSection>
  );
}
