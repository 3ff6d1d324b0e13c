/*
 * Draws a box with an icon, two lines of text and a button, and leaves the action to its parent.
 * It checks neither the person's role nor whether a manager exists, so whoever renders it has to
 * decide that first.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ButtonTextSmall } from '@/components/buttons/ButtonTextSmall';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme } from '@/utils/theme';

/** Asks an administrator to say who hears of new tickets. */
export function SupportManagersNotice({ onTap }: { onTap: () => void }) {
  const intl = useIntl();
  const { colors } = useTheme();
  // Serves as the headline and as the button's label.
  const title = intl.formatMessage({ defaultMessage: 'Select Support Managers' });
  return (
    <SectionGroup contentIsPadding>
      <View style={styles.row}>
        <MaterialIcon color={colors.primary} name="person-add" size={40} />
        <View style={styles.texts}>
          <StyledText material="textAppearanceBodyLarge">{title}</StyledText>
          <StyledText material="textAppearanceBodySmall" styleColor={colors.onSurfaceVariant}>
            {intl.formatMessage({ defaultMessage: 'Support managers are notified about new tickets.' })}
          </StyledText>
        </View>
      </View>
      <View style={styles.button}>
        <ButtonTextSmall label={title} onTap={onTap} />
      </View>
    </SectionGroup>
  );
}

/**
 * The negative margins pull the button 8 down and 12 towards the end edge, into the section's
 * padding. The texts take the rest of the row, so long lines wrap beside the icon.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'flex-end', marginBottom: -8, marginEnd: -12, marginTop: 4 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  texts: { flex: 1 },
});
