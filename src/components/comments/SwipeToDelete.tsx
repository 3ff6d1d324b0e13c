/*
 * Puts the content and a delete button side by side in a row that scrolls. The content gets the
 * row's measured width, which leaves the button just beyond the edge until a swipe; deleting takes
 * a tap on it.
 */
import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { Touchable } from '../base/Touchable';
import { MaterialIcon } from '../icons/MaterialIcon';
import { ScrollRow } from '../layout/ScrollRow';

/**
 * Also the step at which the row comes to rest: closed at 0, or open at 80 with the whole button
 * in view.
 */
const BUTTON_WIDTH = 80;

interface Props {
  children: ReactNode;
  onDelete: () => void;
}

/** A row that a swipe moves aside, so that the button at its end shows. */
export function SwipeToDelete({ children, onDelete }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  // Zero until the first layout, and so long the content gets no width from here.
  const [width, setWidth] = useState(0);
  return (
    <ScrollRow
      decelerationRate="fast"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      snapToInterval={BUTTON_WIDTH}
    >
      <View style={width > 0 && { width }}>{children}</View>
      <Touchable
        accessibilityLabel={intl.formatMessage({ defaultMessage: 'Delete' })}
        onTap={onDelete}
        style={[styles.button, { backgroundColor: colors.error }]}
      >
        <MaterialIcon color={colors.onError} name="delete" />
      </Touchable>
    </ScrollRow>
  );
}

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center', width: BUTTON_WIDTH } });
