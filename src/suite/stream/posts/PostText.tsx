/*
 * Renders the text of a post as Markdown in which hashtags and mentions are links, and offers a
 * translation below it. One renderText function serves the original and the translation, so tokens
 * turn into the same links in both.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { TextMarkdown } from '@/components/texts/TextMarkdown';
import { renderTokens } from '@/components/texts/TextRich';
import { TextRichTranslation } from '@/components/texts/TextRichTranslation';
import { TextWrapper } from '@/components/texts/TextWrapper';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { getISO6391 } from '@/utils/locales';
import { fetchActivityTranslation } from '../requests';
import { getAuthor } from '../selectors';
import type { Activity } from '../types';

interface LinkProps {
  hashtag: string;
  organizationId: string;
  /**
   * The words shown; hashtag is what goes into the address.
   */
  value: string;
}

/** Leads to the posts with the same hashtag. */
export function LinkHashtag({ hashtag, organizationId, value }: LinkProps) {
  const { openPage } = useScreen();
  const link = { hashtag, organizationId };
  return (
    <ActionLinkBlue
      href={getHref('PageOrganizationStreamHashtag', link)}
      onTap={() => openPage('PageOrganizationStreamHashtag', link)}
    >
      {value}
    </ActionLinkBlue>
  );
}

/** Leads to the person, if the id after "@" is somebody's. */
function LinkMention({ userId, value }: { userId: string; value: string }) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const user = useAppSelector((state) => getAuthor(state, userId));
  // Without a user in the store the value stays as plain words. With one, the name from the store
  // takes its place.
  if (!user) return value;
  return (
    <ActionLinkBlue
      href={getHref('PageProfileUserMain', { userId })}
      onTap={() => openPage('PageProfileUserMain', { userId })}
    >
      {getUserFullNameForMembershipActivated(intl, user)}
    </ActionLinkBlue>
  );
}

/** What somebody has written, and a way to read it in one's own language. */
export function PostText({ activity }: { activity: Activity }) {
  const intl = useIntl();
  // No translation is offered when the post has no locale or has the reader's own language code.
  // The request itself gets the full intl.locale. The translation is keyed by the text, so an
  // edited post starts afresh instead of keeping a translation of the old words.
  const { id: activityId, locale, organizationRef: organizationId, text } = activity;
  const renderText = (words: string) =>
    renderTokens(words, {
      // The organization comes from the post, which keeps the link within the same stream.
      renderHashtag: (token) => <LinkHashtag {...token} organizationId={organizationId} />,
      renderMention: ({ mention, value }) => <LinkMention userId={mention} value={value} />,
    });
  // Null rather than an empty view, which would take up a second gap between the head and what
  // follows.
  if (!text) return null;
  return (
    <View style={styles.texts}>
      <TextWrapper>
        <TextMarkdown isLarge renderText={renderText}>
          {text}
        </TextMarkdown>
      </TextWrapper>
      {locale && locale !== getISO6391(intl.locale) && (
        <TextRichTranslation
          fetchTranslationGet={() => fetchActivityTranslation({ activityId, locale: intl.locale })}
          key={text}
          renderText={renderText}
        />
      )}
    </View>
  );
}

// The wrappers bring a distance of their own.
const styles = StyleSheet.create({ texts: { marginVertical: -4 } });
