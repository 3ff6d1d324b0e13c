/*
 * Draws one credit option as a card to tap, with the credits above and the price below. It keeps
 * no state: where the card leads is up to the caller, whose `href` and `onTap` go to the card
 * unchanged.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { CardWrapper } from '@/components/layout/CardWrapper';
import type { RowProps } from '@/components/list-items/row-props';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme } from '@/utils/theme';

/**
 * A minimum that includes the padding: of 100, 76 are left for the texts. A price that takes two
 * lines can still make the card taller.
 */
const BUTTON_CREDIT_OPTION_HEIGHT = Platform.OS === 'android' ? 96 : 100;

/** With the cards' own margin the edges stand at 16 and the cards 8 apart. */
export const creditOptionsGrid = {
  styleMarginAndroid: '4px 12px',
  styleMarginIOS: '4px 12px',
  styleMarginWeb: '4px 12px',
};

interface Props extends Pick<RowProps, 'href' | 'onTap'> {
  /**
   * Comes already formatted, as it's also read out with the title: "✦ 50" and "€72.90" give the
   * label "✦ 50, €72.90".
   */
  price: string;
  /** The credits. */
  title: string;
}

/** A package of credits and what it costs. */
export function ButtonCreditOption({ price, title, ...card }: Props) {
  const { colors } = useTheme();
  return (
    <CardWrapper {...card} accessibilityLabel={`${title}, ${price}`} style={styles.card}>
      <View style={styles.content}>
        <StyledText material="textAppearanceTitleLarge" numberOfLines={1} style={styles.amount}>
          {title}
        </StyledText>
        <StyledText
          material="textAppearanceBodyMedium"
          numberOfLines={2}
          styleColor={colors.onSurfaceVariant}
          styleTextAlign="center"
        >
          {price}
        </StyledText>
      </View>
    </CardWrapper>
  );
}

const styles = StyleSheet.create({
  amount: { fontVariant: ['tabular-nums'] },
  card: { margin: 4 },
  content: {
    alignItems: 'center',
    gap: 4,
    justifyContent: 'center',
    minHeight: BUTTON_CREDIT_OPTION_HEIGHT,
    padding: 12,
  },
});
