import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { AccessibilityInfo, Platform, StyleSheet, Text } from 'react-native';

/** Says "Done" after each save, for those who don't see the tick. */
export function SavedNotice({ saved }: { saved: object | undefined }) {
  const intl = useIntl();
  const text = intl.formatMessage({ defaultMessage: 'Done' });
  const announce = useEffectEvent(() => AccessibilityInfo.announceForAccessibility(text));
  useEffect(() => {
    if (saved) announce();
  }, [saved]);
  // Browsers have no such call: they say what comes into a text like this one.
  return (
    Platform.OS === 'web' && (
      <Text role="status" style={styles.unseen}>
        {saved && text}
      </Text>
    )
  );
}

const styles = StyleSheet.create({ unseen: { height: 1, overflow: 'hidden', position: 'absolute', width: 1 } });
