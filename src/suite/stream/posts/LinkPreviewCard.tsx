/*
 * Draws a card for a linked page with its picture, domain and title, each left out or empty if the
 * page gave none. The same card serves finished posts and the editor; there `onClose` adds a
 * remove button. That button stands beside the card wrapper and not inside it, so that tapping it
 * doesn't also open the page.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonRemove } from '@/components/buttons/ButtonRemove';
import { openURLInAppOrEmbedded, prependHttp } from '@/components/feedback/openURL';
import { CardWrapper } from '@/components/layout/CardWrapper';
import { EDGE } from '@/components/layout/sizes';
import { ImageByUrl } from '@/components/media/ImageByUrl';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme } from '@/utils/theme';
import type { LinkPreview } from '../types';

interface Props {
  /** Takes the preview away, while the post is written. */
  onClose?: () => void;
  preview: LinkPreview;
}

/** `space.example` of `https://www.space.example/rooms`. */
const getDomainFromUrl = (url: string | null | undefined) =>
  url
    ?.replace(/^https?:\/\//i, '')
    .replace(/^www\./i, '')
    .split('/')[0] ?? '';

/** What a linked page says of itself; a tap opens it. */
export function LinkPreviewCard({ onClose, preview: { image, title, url } }: Props) {
  const { colors } = useTheme();
  // Without a URL this is empty and fails the test below. `link` is then `false`, and spreading
  // that adds no props, so the card is still drawn but has no tap.
  const address = url ? prependHttp(url) : '';
  // It came with somebody's post: anything but a web page stays closed.
  const link = /^https?:/i.test(address) && { href: address, onTap: () => openURLInAppOrEmbedded(address) };
  return (
    <View style={styles.frame}>
      <CardWrapper {...link} style={styles.card}>
        {image && <ImageByUrl styleAspectRatio={600 / 315} url={image} />}
        <View style={[styles.texts, !image && onClose && styles.besideClose]}>
          <StyledText material="textAppearanceBodySmall" numberOfLines={1} styleColor={colors.primary}>
            {getDomainFromUrl(url)}
          </StyledText>
          {title && (
            <StyledText material="textAppearanceTitleMedium" numberOfLines={2}>
              {title}
            </StyledText>
          )}
        </View>
      </CardWrapper>
      {onClose && <ButtonRemove onTap={onClose} />}
    </View>
  );
}

/**
 * `besideClose` is used when there is a remove button and no picture: the texts are then at the
 * top of the card and must leave the button room at their end.
 */
const styles = StyleSheet.create({
  besideClose: { paddingEnd: 48 },
  card: { borderRadius: 16 },
  frame: { marginHorizontal: EDGE },
  texts: { gap: 2, paddingHorizontal: EDGE, paddingVertical: 12 },
});
