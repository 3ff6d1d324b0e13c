import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ActionIconAndroid } from '@/components/buttons/ActionIconAndroid';
import { openURLInAppOrEmbedded, prependHttp } from '@/components/feedback/openURL';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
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
  const address = prependHttp(url);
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

/** Takes out what lies under it. */
export function ButtonRemove({ isDisabled, onTap }: { isDisabled?: boolean; onTap: () => void }) {
  const intl = useIntl();
  const { colors } = useTheme();
  return (
    <ActionIconAndroid
      isDisabled={isDisabled}
      label={intl.formatMessage({ defaultMessage: 'Remove' })}
      onTap={onTap}
      renderIcon={() => (
        <View style={[styles.disc, { backgroundColor: colors.inverseSurface }]}>
          <MaterialIcon color={colors.inverseOnSurface} name="close" size={16} />
        </View>
      )}
      style={styles.remove}
    />
  );
}

const styles = StyleSheet.create({
  besideClose: { paddingEnd: 48 },
  card: { borderRadius: 16 },
  frame: { marginHorizontal: EDGE },
  disc: { alignItems: 'center', borderRadius: 12, height: 24, justifyContent: 'center', width: 24 },
  // The disc is 8 from the corner, in a target of 44.
  remove: { end: -2, position: 'absolute', top: -2 },
  texts: { gap: 2, paddingHorizontal: EDGE, paddingVertical: 12 },
});
