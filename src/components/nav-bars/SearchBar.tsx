import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { Platform, StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';
import { useTheme } from '../../utils/theme';
import { ActionIconAndroid } from '../buttons/ActionIconAndroid';
import { MaterialIcon } from '../icons/MaterialIcon';
import { getFontStyle } from '../layout/fonts';
import { COLUMN_MAX_WIDTH, EDGE } from '../layout/sizes';
import { useScreenFrame } from './ScreenFrame';

interface Props {
  autoFocus?: boolean;
  /** Gets every new text, also the empty one when the field is cleared. */
  onChange: (text: string) => void;
  placeholder?: string;
}

const HEIGHT = 48;
/** The way back stands beside the field. */
const BACK_WIDTH = 72;

function SearchField({ autoFocus, onChange, placeholder }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const [text, setText] = useState('');
  const change = (next: string) => {
    setText(next);
    onChange(next);
  };
  const label = placeholder ?? intl.formatMessage({ defaultMessage: 'Search' });
  return (
    <View style={[styles.field, { backgroundColor: colors.surfaceContainerHigh }]}>
      <MaterialIcon color={colors.onSurfaceVariant} name="search" />
      <TextInput
        aria-label={label}
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus={autoFocus}
        cursorColor={colors.primary}
        inputMode="search"
        maxFontSizeMultiplier={1.3}
        onChangeText={change}
        placeholder={label}
        placeholderTextColor={colors.onSurfaceVariant}
        role="searchbox"
        style={[getFontStyle('textAppearanceBodyLarge'), styles.input, { color: colors.onSurface }]}
        value={text}
      />
      {text !== '' && (
        <ActionIconAndroid
          iconNameAndroid="close"
          label={intl.formatMessage({ defaultMessage: 'Clear' })}
          onTap={() => change('')}
        />
      )}
    </View>
  );
}

function SearchTitle(props: Props) {
  const { width } = useWindowDimensions();
  return (
    <View style={{ width: Math.min(width - BACK_WIDTH - EDGE, COLUMN_MAX_WIDTH) }}>
      <SearchField {...props} />
    </View>
  );
}

/** The search field of a modal: in its top bar, on iOS under it. */
export function SearchBar({ autoFocus, onChange, placeholder }: Props) {
  const { setBar } = useScreenFrame();
  const latest = useRef(onChange);
  useEffect(() => {
    latest.current = onChange;
  });
  useLayoutEffect(() => {
    if (Platform.OS === 'ios') return;
    const renderTitle = () => (
      <SearchTitle autoFocus={autoFocus} onChange={(text) => latest.current(text)} placeholder={placeholder} />
    );
    setBar({ renderTitle });
  }, [autoFocus, placeholder, setBar]);
  if (Platform.OS !== 'ios') return null;
  return (
    <View style={styles.underBar}>
      <SearchField autoFocus={autoFocus} onChange={onChange} placeholder={placeholder} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    alignItems: 'center',
    borderRadius: HEIGHT / 2,
    flexDirection: 'row',
    gap: 8,
    height: HEIGHT,
    paddingEnd: 4,
    paddingStart: EDGE,
  },
  input: { flex: 1, height: '100%', minWidth: 0, outlineWidth: 0, padding: 0 },
  underBar: { paddingBottom: 8, paddingHorizontal: EDGE, width: '100%' },
});

export default SearchBar;
