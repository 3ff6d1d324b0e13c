import { StyleSheet, View } from 'react-native';
import { CardWrapper } from '@/components/layout/CardWrapper';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme } from '@/utils/theme';

const CONTENT_HEIGHT = 92;

interface Props {
  href?: string;
  onTap?: () => void;
  /** How long it lasts, or how it goes on. */
  period: string;
  price?: string;
  title?: string | null;
}

/** A plan: what it is called, what it costs and how it goes on. */
export function ButtonPlan({ href, onTap, period, price, title }: Props) {
  const { colors } = useTheme();
  return (
    <CardWrapper href={href} onTap={onTap}>
      <View style={styles.card}>
        <StyledText material="textAppearanceTitleMedium" numberOfLines={1}>
          {title}
        </StyledText>
        {price !== undefined && <StyledText material="textAppearanceBodyLarge">{price}</StyledText>}
        <StyledText material="textAppearanceBodySmall" styleColor={colors.onSurfaceVariant}>
          {period}
        </StyledText>
      </View>
    </CardWrapper>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'center', minHeight: CONTENT_HEIGHT, paddingHorizontal: 16, paddingVertical: 12 },
});
