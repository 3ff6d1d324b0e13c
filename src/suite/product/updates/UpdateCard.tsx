/*
 * Draws one product update as a card and estimates its height for the list before it is drawn. The
 * card shows the title, the relative date, an optional picture, a description that can be
 * translated on request, and a row of reactions. Tapping a reaction reports an event, notes the
 * update's id in the set that the page owns, and swaps the buttons for thanks. That set is what
 * lets a card mounted again remember that its reader has answered.
 */
import { type RefObject, useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ButtonFilledTonalAndroid } from '@/components/buttons/MaterialButtons';
import { CardFilledAndroid, CardWrapper } from '@/components/layout/CardWrapper';
import { ImageByUrl } from '@/components/media/ImageByUrl';
import { openImages } from '@/components/media/openImages';
import { StyledText } from '@/components/texts/StyledText';
import { TextDescription } from '@/components/texts/TextDescription';
import { useTrackEvent } from '@/store/useUsageEvents';
import { parseDateToTimestamp } from '@/utils/dates';
import { useTheme } from '@/utils/theme';
import { formatDateTimeRelative } from '@/utils/time-formats';
import { useNow } from '@/utils/useNow';
import { fetchProductUpdateTranslation } from '../requests';
import type { ProductUpdate } from './types';

/**
 * Width divided by height. The card draws the picture with it and getUpdateHeight divides by it,
 * so both must use the same value: a width of 576 gives a height of about 329.
 */
const PICTURE_RATIO = 1648 / 940;

/** Edges, title, date and buttons, with the room between them. */
const FRAME = 160;
const LINE = 20;
/**
 * A rough average that ignores the width of the card, good enough for an estimate only.
 */
const LETTERS_IN_LINE = 50;

/** About how high a card is at this width, until it is drawn. */
export function getUpdateHeight({ description, imageUrl }: ProductUpdate, width: number): number {
  // Each line of the source is rounded up on its own, and a blank one counts as zero. Lines of
  // 120, 0 and 30 letters give 3 + 0 + 1 = 4, so the card is taken to be 160 + 4 * 20 = 240 high
  // without a picture, and about 569 with one at a width of 576.
  const lines = description.split('\n').reduce((sum, line) => sum + Math.ceil(line.length / LETTERS_IN_LINE), 0);
  return FRAME + lines * LINE + (imageUrl ? width / PICTURE_RATIO : 0);
}

interface Props {
  /** To which news the reader has said something: a card that scrolls out of sight is drawn anew. */
  answered: RefObject<Set<number>>;
  update: ProductUpdate;
}

/** One piece of news, and what its reader thinks of it. */
export function UpdateCard({ answered, update }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const now = useNow();
  const { createDate, description, id: productUpdateId, imageUrl, locale, title } = update;
  return (
    <CardFilledAndroid style={styles.card}>
      <View style={styles.head}>
        <StyledText material="textAppearanceTitleLarge" role="heading">
          {title}
        </StyledText>
        <StyledText material="textAppearanceBodySmall" styleColor={colors.onSurfaceVariant}>
          {formatDateTimeRelative(parseDateToTimestamp(createDate), intl.formatRelativeTime, now)}
        </StyledText>
      </View>
      {imageUrl && (
        <CardWrapper
          accessibilityLabel={title}
          onTap={() => openImages({ media: [{ url: imageUrl }] })}
          style={styles.picture}
        >
          <ImageByUrl alt="" styleAspectRatio={PICTURE_RATIO} styleWidth="100%" url={imageUrl} />
        </CardWrapper>
      )}
      <TextDescription
        fetchTranslationGet={(to) => fetchProductUpdateTranslation({ locale: to, productUpdateId })}
        locale={locale}
      >
        {description}
      </TextDescription>
      <Reactions answered={answered} productUpdateId={productUpdateId} />
    </CardFilledAndroid>
  );
}

const reactions = ['👍', '❤️', '🔥'];

function Reactions({ answered, productUpdateId }: Pick<Props, 'answered'> & { productUpdateId: number }) {
  const intl = useIntl();
  const track = useTrackEvent();
  // The set is read once, when the row mounts. Later changes to it don't draw the row again, which
  // is why react also sets the state.
  const [hasReacted, setHasReacted] = useState(() => answered.current.has(productUpdateId));
  const react = (reaction: string) => {
    track('AMPLITUDE_EVENT_PRODUCT_UPDATE_REACTION_TAP', { productUpdateId, reaction });
    // Kept in the page's set as well as in the state, since the state is lost when the card
    // unmounts.
    answered.current.add(productUpdateId);
    setHasReacted(true);
  };
  // Once thanks are shown the buttons are gone, so a reader can't tap a second reaction.
  if (hasReacted) {
    const thanks = intl.formatMessage({
      id: 'suite-page-product-updates-reaction-thank-you',
      defaultMessage: 'Thank you!',
    });
    return (
      <View style={styles.reactions}>
        <StyledText aria-live="polite" material="textAppearanceLabelLarge" style={styles.thanks}>
          {`${thanks} 😊`}
        </StyledText>
      </View>
    );
  }
  return (
    <View style={styles.reactions}>
      {reactions.map((reaction) => (
        <ButtonFilledTonalAndroid
          key={reaction}
          label={reaction}
          onTap={() => react(reaction)}
          style={styles.reaction}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 8, marginVertical: 4 },
  head: { gap: 4, paddingBottom: 12, paddingHorizontal: 16, paddingTop: 12 },
  picture: { borderRadius: 0, marginBottom: 8 },
  reaction: { flex: 1 },
  reactions: { flexDirection: 'row', gap: 8, minHeight: 40, paddingBottom: 16, paddingHorizontal: 16, paddingTop: 8 },
  thanks: { alignSelf: 'center', flex: 1, lineHeight: 40, textAlign: 'center' },
});
