import { type ReactNode, type Ref, useId, useImperativeHandle, useRef, useState } from 'react';
import { Platform, Pressable, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { isDisabledYet, isFocusLent } from '@/platform/focus';
import { focusNextField } from '@/platform/keyboard';
import { getFontStyle } from '@/utils/fonts';
import { useTheme, withOpacity } from '@/utils/theme';
import { MaterialIcon } from '../icons/MaterialIcon';
import { ACTION_ICON_SIZE_ANDROID, COLUMN, EDGE, INDENT } from '../layout/sizes';
import type { RowProps } from '../list-items/row-props';
import { StyledText } from '../texts/StyledText';
import { useIndent } from './group-icons';
import { Divider, RowNote } from './RowFoot';
import { useNumberText } from './useNumberText';

export interface FieldHandle {
  focus: () => void;
}

type SharedRowProps =
  'iconLeftNameAndroid' | 'isBorderBottom' | 'isPaddingLeftAndroid' | 'isSmallIOS' | 'renderIconLeft';
type PlatformProps =
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'autoFocus'
  | 'inputMode'
  | 'onSelectionChange'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'returnKeyType'
  | 'selection'
  | 'textContentType';

export interface FieldProps extends Pick<RowProps, SharedRowProps>, Pick<TextInputProps, PlatformProps> {
  /** For `type` "number": it may have three decimals. In others "2,500" and "2.500" are thousands in every language. */
  hasThousandths?: boolean;
  /** Without the ring of the focus, on a screen that is about this text. */
  isBare?: boolean;
  isDisabled?: boolean;
  /** As high as its text. */
  isMultiline?: boolean;
  isRequired?: boolean;
  isValid?: boolean;
  label?: string;
  /** How many lines show at least. */
  numberOfLines?: number;
  onBlur?: () => void;
  onChange: (text: string) => void;
  onFocus?: () => void;
  ref?: Ref<FieldHandle>;
  textErrorAndroid?: string;
  textHelperAndroid?: ReactNode;
  type?: keyof typeof typeProps;
  /** For `type` "number" in plain form, with a point; the person reads it as their language writes it. */
  value: string;
}

const typeProps = {
  email: { autoCapitalize: 'none', autoComplete: 'email', autoCorrect: false, inputMode: 'email' },
  number: { inputMode: 'decimal' },
  password: { autoCapitalize: 'none', autoCorrect: false, secureTextEntry: true },
  text: {},
} as const satisfies Record<string, TextInputProps>;

const leadingOn = { onSubmitEditing: focusNextField, returnKeyType: 'next', submitBehavior: 'submit' } as const;

/** A browser's text area doesn't grow with its text by itself. */
const growing: object = Platform.select({ default: {}, web: { fieldSizing: 'content' } });
/** For inputs whose surroundings draw the ring of the focus. */
export const ringless: object = Platform.select({ default: {}, web: { outlineStyle: 'none' } });

/** One text input, drawn as a row. */
export function Field(props: FieldProps) {
  return props.type === 'number' ? <NumberField {...props} /> : <TextField {...props} />;
}

function NumberField({ hasThousandths, onBlur, onChange, value, ...rest }: FieldProps) {
  const { forget, ...text } = useNumberText({ hasThousandths, onChange, value });
  const leave = () => {
    forget();
    onBlur?.();
  };
  return <TextField {...rest} {...text} onBlur={leave} />;
}

function TextField({
  iconLeftNameAndroid,
  isBare = false,
  isBorderBottom,
  isDisabled = false,
  isMultiline = false,
  isPaddingLeftAndroid = false,
  isRequired = false,
  isSmallIOS = false,
  isValid = true,
  label,
  numberOfLines = 1,
  onBlur,
  onChange,
  onFocus,
  placeholder,
  ref,
  renderIconLeft,
  textErrorAndroid,
  textHelperAndroid,
  type = 'text',
  value,
  ...rest
}: FieldProps) {
  const { colors } = useTheme();
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }), []);
  const isIOS = Platform.OS === 'ios';
  const icon =
    renderIconLeft?.({ size: ACTION_ICON_SIZE_ANDROID }) ??
    (!isIOS && iconLeftNameAndroid && (
      <MaterialIcon color={colors.onSurfaceVariant} name={iconLeftNameAndroid} size={ACTION_ICON_SIZE_ANDROID} />
    ));
  const indent = useIndent({ hasIcon: Boolean(icon), isPaddingLeftAndroid });
  const textStart = icon ? INDENT : indent;
  const name = label && isRequired ? `${label} *` : label;
  // A placeholder that says no more than the label gives way to it, and the label stands in its place until it's needed.
  const hint = placeholder === label ? undefined : placeholder;
  const isNameInside = Boolean(name) && !hint && !value && !isFocused;
  const labelColor = isFocused ? colors.primary : colors.onSurfaceVariant;
  const hintColor = isNameInside || !label ? colors.onSurfaceVariant : withOpacity(colors.onSurfaceVariant, 0.7);
  const ringColor = isFocused && !isBare ? colors.primary : 'transparent';
  const font = getFontStyle('textAppearanceBodyLarge');
  // Takes the room that the label leaves, so that the row keeps its height.
  const nameInset = isNameInside ? (getFontStyle('textAppearanceBodySmall').lineHeight ?? 0) / 2 : 0;
  // Whoever says what the return key is for, or what it does, keeps it.
  const leadsOn = !isMultiline && !rest.returnKeyType && !rest.onSubmitEditing;
  const noteId = useId();
  const note = !isValid && textErrorAndroid && !isIOS ? textErrorAndroid : textHelperAndroid;
  return (
    <View style={styles.row}>
      <Pressable
        accessible={false}
        disabled={isDisabled}
        onPress={() => input.current?.focus()}
        style={[
          styles.ring,
          Boolean(note) && styles.aboveNote,
          { borderColor: isValid ? ringColor : colors.error },
          isDisabled && styles.disabled,
          { minHeight: (isIOS && isSmallIOS ? 52 : 64) - 2 * RING_INSET, paddingStart: textStart - RING_EDGE },
        ]}
        tabIndex={-1}
      >
        {icon && <View style={[styles.icon, isMultiline && styles.iconTop]}>{icon}</View>}
        <View style={styles.texts}>
          {name && !isNameInside && (
            <StyledText aria-hidden material="textAppearanceBodySmall" styleColor={isValid ? labelColor : colors.error}>
              {name}
            </StyledText>
          )}
          <TextInput
            {...typeProps[type]}
            {...(leadsOn ? leadingOn : undefined)}
            {...rest}
            // In browsers the focus would go, also when what was typed is refused.
            {...(rest.onSubmitEditing ? { blurOnSubmit: false } : undefined)}
            {...(isValid ? undefined : { accessibilityHint: textErrorAndroid, 'aria-invalid': true })}
            {...{ 'aria-describedby': note ? noteId : undefined, 'aria-required': isRequired }}
            aria-disabled={isDisabledYet(isDisabled, isFocused)}
            aria-label={label ?? placeholder}
            cursorColor={colors.primary}
            editable={!isDisabled}
            multiline={isMultiline}
            onBlur={() => {
              if (isFocusLent(input.current)) return;
              setIsFocused(false);
              onBlur?.();
            }}
            // Keyboards add a blank to an address that they offer.
            onChangeText={(text) => onChange(type === 'email' ? text.trim() : text)}
            onFocus={() => {
              setIsFocused(true);
              onFocus?.();
            }}
            placeholder={isNameInside ? name : hint}
            placeholderTextColor={isNameInside && !isValid ? colors.error : hintColor}
            ref={input}
            selectionColor={colors.primary}
            style={[
              font,
              styles.input,
              { color: colors.onSurface, minHeight: (font.lineHeight ?? 0) * numberOfLines + 2 * nameInset },
              { paddingVertical: nameInset },
              ringless,
              isMultiline && growing,
            ]}
            value={value}
          />
        </View>
        {!isValid && <MaterialIcon color={colors.error} name="error" />}
      </Pressable>
      {note && (
        <RowNote id={noteId} isError={!isValid} start={textStart}>
          {note}
        </RowNote>
      )}
      {isBorderBottom && <Divider start={textStart} />}
    </View>
  );
}

const RING_INSET = 4;
const RING_WIDTH = 2;
const RING_EDGE = RING_INSET + RING_WIDTH;

const styles = StyleSheet.create({
  aboveNote: { marginBottom: RING_INSET + 4 },
  disabled: { opacity: 0.38 },
  icon: { position: 'absolute', start: EDGE - RING_EDGE },
  iconTop: { top: 14 },
  input: { borderWidth: 0, padding: 0, textAlignVertical: 'top', width: '100%' },
  ring: {
    alignItems: 'center',
    borderRadius: 16,
    borderWidth: RING_WIDTH,
    flexDirection: 'row',
    gap: 8,
    margin: RING_INSET,
    paddingEnd: EDGE - RING_EDGE,
    paddingVertical: 4,
  },
  row: COLUMN,
  texts: { flex: 1 },
});
