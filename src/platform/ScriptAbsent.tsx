import { useIntl } from 'react-intl';
import { StyleSheet, Text, View } from 'react-native';
import { getFontStyle } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { DialogButtons } from './DialogButtons';
import { displayMode } from './display-mode';
import type { Missing } from './later';
import { startUpdate } from './update';

/** What to say where a script is missing, and what can be done about it. */
export function useWayOut({ isOutdated, retry }: Missing) {
  const intl = useIntl();
  const isOnDisplay = displayMode.useValue();
  if (isOutdated && !isOnDisplay) {
    return {
      label: intl.formatMessage({ defaultMessage: 'Update' }),
      onTap: () => void startUpdate(),
      text: intl.formatMessage({
        defaultMessage: "There is a new version of the app. Save what you've typed before you update.",
      }),
    };
  }
  return {
    label: intl.formatMessage({ defaultMessage: 'Retry' }),
    onTap: retry,
    text: intl.formatMessage({ defaultMessage: 'Something went wrong. Check internet connection.' }),
  };
}

interface Props {
  missing: Missing;
  /** For a dialog, which needs another way out. */
  onCancel?: () => void;
}

/** Stands in place of a part of a screen, or in a dialog, whose script is missing. */
export function ScriptAbsent({ missing, onCancel }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const { label, onTap, text } = useWayOut(missing);
  const cancel = onCancel && { label: intl.formatMessage({ defaultMessage: 'Cancel' }), onTap: onCancel };
  return (
    <View>
      <Text style={[styles.text, { color: colors.onSurfaceVariant }]}>{text}</Text>
      <DialogButtons buttons={[...(cancel ? [cancel] : []), { label, onTap }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...getFontStyle('textAppearanceBodyMedium'), padding: 24, paddingBottom: 16 },
});
