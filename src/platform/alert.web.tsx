/*
 * Shows an alert in the page itself, with the same options as on phones. `showAlert` opens an
 * `AlertCard` as a dialog, and the card turns the given buttons into ones that also close it.
 */
import { useId } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { getFontStyle } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import type { AlertButton, AlertOptions } from './alert';
import { DialogButtons } from './DialogButtons';
import { openDialog } from './dialog';

export function showAlert({ buttons, isCancelable = true, text, title }: AlertOptions) {
  // An empty `onDismiss` is enough to let the person leave, because `openDialog` wraps it in a
  // function that closes the dialog first. With undefined, only a button ends the alert.
  openDialog((close) => <AlertCard buttons={buttons} close={close} text={text} title={title} />, {
    onDismiss: isCancelable ? () => undefined : undefined,
  });
}

interface AlertCardProps {
  buttons?: readonly AlertButton[];
  close: () => void;
  text: string;
  title: string;
}

function AlertCard({ buttons, close, text, title }: AlertCardProps) {
  const intl = useIntl();
  const { colors } = useTheme();
  const textId = useId();
  // Stands in for the platform's own button. It has no `onTap`, so it just closes the card. The
  // fallback is for missing buttons only: an empty list stays empty.
  const answers: readonly AlertButton[] = buttons ?? [{ label: intl.formatMessage({ defaultMessage: 'OK' }) }];
  return (
    <View aria-label={title} role="alertdialog" style={styles.card} {...{ 'aria-describedby': textId }}>
      <ScrollView contentContainerStyle={styles.texts} style={{ flexGrow: 0 }}>
        <Text role="heading" style={[styles.title, { color: colors.onSurface }]}>
          {title}
        </Text>
        <Text id={textId} style={[styles.text, { color: colors.onSurfaceVariant }]}>
          {text}
        </Text>
      </ScrollView>
      <DialogButtons
        buttons={answers.map(({ label, onTap }) => ({
          label,
          onTap: () => {
            // Closes first, so that a dialog opened by `onTap` comes after this one has gone.
            close();
            onTap?.();
          },
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexShrink: 1 },
  text: { ...getFontStyle('textAppearanceBodyMedium'), marginTop: 16 },
  texts: { padding: 24, paddingBottom: 16 },
  title: getFontStyle('textAppearanceTitleLarge'),
});
