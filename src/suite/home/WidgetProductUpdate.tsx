/*
 * Draws the carousel card for news about the app. It has no door and takes its own colours, so it
 * doesn't build on the common card, but it borrows that card's least height to look even beside
 * it.
 */
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { CardWrapper } from '@/components/layout/CardWrapper';
import { EDGE } from '@/components/layout/sizes';
import { StyledText } from '@/components/texts/StyledText';
import { useScreen } from '@/navigation/useScreen';
import { useTrackEvent } from '@/store/useUsageEvents';
import { useTheme } from '@/utils/theme';
import { WIDGET_HEIGHT } from './WidgetCard';

interface Props {
  /**
   * Goes only into the usage event; the page that opens gets no id.
   */
  productUpdateId: number;
  title: string;
}

/** News about the app itself, for those who run a location with it. */
export function WidgetProductUpdate({ productUpdateId, title }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const { openPage } = useScreen();
  const track = useTrackEvent();
  // The event is recorded first, then the page opens, and nothing waits for the recording.
  const open = () => {
    track('AMPLITUDE_EVENT_PRODUCT_UPDATE_OPEN', { productUpdateId });
    openPage('PageUpdatesMain');
  };
  return (
    <CardWrapper onTap={open} style={[styles.card, { backgroundColor: colors.primary }]}>
      <StyledText
        material="textAppearanceBodySmall"
        numberOfLines={1}
        style={styles.caption}
        styleColor={colors.onPrimary}
      >
        {intl.formatMessage({
          id: 'suite-page-organizations-my-main-product-update',
          defaultMessage: 'Product Update',
        })}
      </StyledText>
      <StyledText material="textAppearanceTitleMedium" numberOfLines={2} styleColor={colors.onPrimary}>
        {title}
      </StyledText>
    </CardWrapper>
  );
}

/**
 * The upper and lower padding repeat those of the common card, so the text starts level with the
 * other cards and the carousel's dots have room below. `flexGrow` lets the background fill a page
 * that a taller card has stretched.
 */
const styles = StyleSheet.create({
  caption: { textTransform: 'uppercase' },
  card: { flexGrow: 1, gap: 2, minHeight: WIDGET_HEIGHT, paddingBottom: 30, paddingHorizontal: EDGE, paddingTop: 14 },
});
