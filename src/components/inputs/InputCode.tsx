import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { isDisabledYet } from '@/platform/focus';
import { useTheme } from '@/utils/theme';
import type { FieldHandle } from '../base/Field';
import { COLUMN, EDGE } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';

/** The service's one-time codes have as many digits. */
export const CODE_MAX_LENGTH = 6;

const wholeCode = new RegExp(`\\b\\d{${CODE_MAX_LENGTH}}\\b`, 'g');

/**
 * A pasted message holds other numbers too. Else only digits count, and a whole code replaces what was typed before, as
 * the first digit after a refused one does.
 */
function readCode(text: string, before: string, isRefused: boolean): string {
  const found = text.match(wholeCode)?.at(-1);
  if (found) return found;
  const digits = text.replace(/\D/g, '');
  const added = digits.startsWith(before) ? digits.slice(before.length) : digits;
  const isAnew = added.length >= CODE_MAX_LENGTH || (isRefused && digits.length > CODE_MAX_LENGTH);
  return (isAnew ? added : digits).slice(0, CODE_MAX_LENGTH);
}

interface Props {
  autoFocus?: boolean;
  /** For a tablet that people stand at: the code is all there is to do. */
  isBig?: boolean;
  isDisabled?: boolean;
  isValid?: boolean;
  label: string;
  onBlur?: () => void;
  onChange: (code: string) => void;
  ref?: Ref<FieldHandle>;
  /** Stands under the code while it isn't valid. */
  textError?: string;
  textHelper?: ReactNode;
  value: string;
}

/** A one-time code, a cell for each digit. */
export function InputCode({
  autoFocus,
  isBig = false,
  isDisabled = false,
  isValid = true,
  label,
  onBlur,
  onChange,
  ref,
  textError,
  textHelper,
  value,
}: Props) {
  const { colors } = useTheme();
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }), []);

  const change = (text: string) => {
    const code = readCode(text, value, !isValid);
    // After a lost connection the right code is pasted again.
    const isPastedAgain = !isValid && (text === value || /\d/.test(text.slice(value.length)));
    if (code !== value || isPastedAgain) onChange(code);
  };
  const sendAgain = () => {
    if (!isValid && value.length === CODE_MAX_LENGTH) onChange(value);
  };
  const activeCell = isFocused ? Math.min(value.length, CODE_MAX_LENGTH - 1) : undefined;
  const getRingColor = (cell: number) => {
    if (!isValid) return colors.error;
    return cell === activeCell ? colors.primary : 'transparent';
  };
  return (
    <View style={[styles.box, isBig && styles.boxBig]}>
      {!isBig && (
        <StyledText
          aria-hidden
          material="textAppearanceBodySmall"
          styleColor={isValid ? colors.onSurfaceVariant : colors.error}
        >
          {label}
        </StyledText>
      )}
      <View style={[styles.cells, isBig && styles.cellsBig, isDisabled && styles.disabled]}>
        {Array.from({ length: CODE_MAX_LENGTH }, (_, cell) => (
          <View
            aria-hidden
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place.
            key={cell}
            style={[
              styles.cell,
              { backgroundColor: colors.surfaceContainer, borderColor: getRingColor(cell) },
              isBig && [styles.cellBig, { backgroundColor: colors.surfaceVariant }],
            ]}
          >
            <StyledText material={isBig ? 'textAppearanceDisplayMedium' : 'textAppearanceHeadlineSmall'}>
              {value[cell]}
            </StyledText>
            {cell === activeCell && cell === value.length && (
              <View style={[styles.caret, isBig && styles.caretBig, { backgroundColor: colors.primary }]} />
            )}
          </View>
        ))}
        <TextInput
          aria-disabled={isDisabledYet(isDisabled, isFocused)}
          aria-label={label}
          autoComplete="one-time-code"
          autoFocus={autoFocus}
          blurOnSubmit={false}
          editable={!isDisabled}
          inputMode="numeric"
          onBlur={() => {
            setIsFocused(false);
            onBlur?.();
          }}
          onChangeText={change}
          onFocus={() => setIsFocused(true)}
          onSubmitEditing={sendAgain}
          ref={input}
          style={styles.input}
          value={value}
        />
      </View>
      {!isValid && textError && (
        <StyledText aria-live="polite" material="textAppearanceBodyMedium" styleColor={colors.error}>
          {textError}
        </StyledText>
      )}
      {textHelper && (
        <StyledText material="textAppearanceBodyMedium" styleColor={colors.onSurfaceVariant}>
          {textHelper}
        </StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...COLUMN, gap: 8, marginVertical: 16, paddingHorizontal: EDGE },
  boxBig: { alignItems: 'center', maxWidth: undefined },
  caret: { height: 24, position: 'absolute', width: 2 },
  caretBig: { height: 44 },
  cell: {
    alignItems: 'center',
    borderRadius: 16,
    borderWidth: 2,
    flex: 1,
    justifyContent: 'center',
    minHeight: 64,
  },
  cellBig: { maxWidth: 84, minHeight: 112 },
  cells: { flexDirection: 'row', gap: 8, marginBottom: 4, maxWidth: 440 },
  cellsBig: { gap: 12, maxWidth: 564, width: '100%' },
  disabled: { opacity: 0.38 },
  // Unseen, yet it takes taps, pastes and what the keyboard offers: iOS passes over views that are fully transparent.
  input: {
    ...StyleSheet.absoluteFill,
    borderWidth: 0,
    color: 'transparent',
    fontSize: 16,
    opacity: 0.02,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
