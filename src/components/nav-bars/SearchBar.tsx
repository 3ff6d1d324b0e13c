/*
 * Shows a search field in one of two forms: a real text input, or, when an opener is given, a
 * button drawn to look like it. The input keeps no text of its own: typing and clearing both go
 * out through `onChange`, and what it shows is the `value` that comes back. Both forms share
 * height, colours and text scaling, so they have to be changed together.
 */
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { Platform, StyleSheet, TextInput, View } from 'react-native';
import { getFontStyle } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { ringless } from '../base/Field';
import { Touchable } from '../base/Touchable';
import { ActionIconAndroid } from '../buttons/ActionIconAndroid';
import { MaterialIcon } from '../icons/MaterialIcon';
import { EDGE } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';
import type { SearchBarProps } from './ScreenFrame';

const HEIGHT = 48;
/**
 * The field's height is fixed, so its text may grow only to 1.3 times the normal size.
 */
const scale = { maxFontSizeMultiplier: 1.3 };

/**
 * With an opener, the text, its handler and `autoFocus` go unused. Switching between the forms
 * mounts a new component, so a focused field would lose its focus.
 */
export function SearchBar({ opener, ...field }: SearchBarProps) {
  return opener ? <SearchButton {...opener} /> : <SearchField {...field} />;
}

/**
 * Controlled: an owner that doesn't pass the new text back as `value` undoes what was typed.
 */
function SearchField({ autoFocus, onChange, value }: SearchBarProps) {
  const intl = useIntl();
  const { colors } = useTheme();
  const input = useRef<TextInput>(null);
  const label = intl.formatMessage({ defaultMessage: 'Search' });
  return (
    <View style={[styles.field, { backgroundColor: colors.surfaceContainerHigh }]}>
      <MaterialIcon color={colors.onSurfaceVariant} name="search" />
      <TextInput
        aria-label={label}
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus={autoFocus}
        // The return key puts a phone's keyboard away; in browsers whoever types on would type into nothing.
        blurOnSubmit={Platform.OS !== 'web'}
        cursorColor={colors.primary}
        inputMode="search"
        {...scale}
        onChangeText={onChange}
        placeholder={label}
        placeholderTextColor={colors.onSurfaceVariant}
        ref={input}
        role="searchbox"
        style={[getFontStyle('textAppearanceBodyLarge', scale), styles.input, ringless, { color: colors.onSurface }]}
        value={value}
      />
      {value !== '' && (
        <ActionIconAndroid
          iconNameAndroid="close"
          label={intl.formatMessage({ defaultMessage: 'Clear' })}
          onTap={() => {
            onChange('');
            // The tap can take the focus from the input, and this button goes once `value` is
            // empty; focusing again lets the person type on.
            input.current?.focus();
          }}
        />
      )}
    </View>
  );
}

/** Looks like the field, and opens the screen that holds it. */
function SearchButton({ id, onTap }: { id: string; onTap: () => void }) {
  // The opener's own icon and text aren't shown here.
  const intl = useIntl();
  const { colors } = useTheme();
  const label = intl.formatMessage({ defaultMessage: 'Search' });
  return (
    <Touchable
      accessibilityLabel={label}
      id={id}
      onTap={() => onTap()}
      style={[styles.field, { backgroundColor: colors.surfaceContainerHigh }]}
    >
      <MaterialIcon color={colors.onSurfaceVariant} name="search" />
      <StyledText {...scale} material="textAppearanceBodyLarge" styleColor={colors.onSurfaceVariant}>
        {label}
      </StyledText>
    </Touchable>
  );
}

/**
 * `minWidth: 0` lets the input shrink in browsers, where it has a width of its own, so the clear
 * button keeps its place.
 */
const styles = StyleSheet.create({
  field: {
    alignItems: 'center',
    borderRadius: HEIGHT / 2,
    flexDirection: 'row',
    gap: 8,
    height: HEIGHT,
    maxWidth: 640,
    paddingEnd: 4,
    paddingStart: EDGE,
    width: '100%',
  },
  input: { flex: 1, height: '100%', minWidth: 0, outlineWidth: 0, padding: 0 },
});
