import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { Keyboard, Platform, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import type { PhotoOptions } from '@/platform/photos';
import { isFilled } from '@/utils/checks';
import { getFontStyle, useFontScale } from '@/utils/fonts';
import { parseText, type TextToken } from '@/utils/text-tokens';
import { useTheme } from '@/utils/theme';
import { ringless } from '../base/Field';
import { ActionIconAndroid } from '../buttons/ActionIconAndroid';
import { openMenuAnchored } from '../feedback/openMenuAnchored';
import { takeTyped } from '../inputs/short-codes';
import { ACTION_ICON_COLORFUL_SIZE_ANDROID, EDGE } from '../layout/sizes';
import { UserPhoto } from '../media/UserPhoto';
import { type PhotoResult, usePhotoPicker } from '../media/usePhotoPicker';
import { useUnsavedWork } from '../nav-bars/ScreenFrame';
import { COMMENT_PHOTO_DIAMETER } from './CommentRow';

interface Props {
  /** For `onMediaUpload`. */
  imagePickerConfig?: PhotoOptions;
  /** Nothing can be sent meanwhile, but written. */
  isLoading: boolean;
  /** Which hashtags and mentions are more than words, by their token. */
  isTokenValid?: (token: TextToken) => boolean;
  onChange: (text: string) => void;
  onFocus?: () => void;
  /** With it there is a button for photos and videos; it gets each one that was picked. */
  onMediaUpload?: (result: PhotoResult) => void;
  onSubmit: () => void;
  placeholder: string;
  ref?: Ref<{ focus: () => void }>;
  text: string;
  userName?: string;
  userPhotoUrl?: string | null;
}

/** Where a comment is written: stands under what scrolls, above the keyboard. */
export function CommentComposer(props: Props) {
  const { isLoading, onMediaUpload, onSubmit, text, userName, userPhotoUrl } = props;
  const intl = useIntl();
  const { colors } = useTheme();
  useUnsavedWork(isFilled(text));
  const canSubmit = !isLoading && isFilled(text);
  const submit = () => {
    Keyboard.dismiss();
    onSubmit();
  };
  return (
    <View style={styles.bar}>
      <UserPhoto aria-hidden diameter={COMMENT_PHOTO_DIAMETER} label={userName} url={userPhotoUrl} />
      <CommentInput {...props} />
      {onMediaUpload && <ButtonAttach {...props} onMediaUpload={onMediaUpload} />}
      <ActionIconAndroid
        color={canSubmit ? colors.primary : undefined}
        iconNameAndroid="send"
        isDisabled={!canSubmit}
        label={intl.formatMessage({ defaultMessage: 'Send' })}
        onTap={submit}
        size={ACTION_ICON_COLORFUL_SIZE_ANDROID}
        style={styles.icon}
      />
    </View>
  );
}

function CommentInput({ isTokenValid = () => false, onChange, onFocus, placeholder, ref, text }: Props) {
  const { colors } = useTheme();
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }), []);
  const lineHeight = LINE_HEIGHT * Math.max(1, useFontScale());
  // Of a draft the first line shows, but all of the words that ask for it.
  const isHintWhole = !isFocused && text === '' && Platform.OS !== 'web';
  const isColored = (token: TextToken) => token.type !== 'text' && (!('name' in token) || isTokenValid(token));
  // Browsers have no fields with colours in their text.
  const content =
    Platform.OS === 'web'
      ? { value: text }
      : {
          children: parseText(text).map((token, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have no other identity
            <Text key={index} style={isColored(token) && { color: colors.primary }}>
              {token.value}
            </Text>
          )),
        };
  return (
    <Pressable
      accessible={false}
      onPress={() => input.current?.focus()}
      style={[
        styles.frame,
        { borderColor: isFocused ? colors.primary : colors.outline },
        !isHintWhole && { height: Math.max(COMMENT_PHOTO_DIAMETER, (isFocused ? 3 : 1) * lineHeight + 2 * FRAME) },
        !isFocused && shrinking,
      ]}
      tabIndex={-1}
    >
      <TextInput
        {...content}
        aria-label={placeholder}
        cursorColor={colors.primary}
        disableFullscreenUI
        multiline
        onBlur={() => setIsFocused(false)}
        onChangeText={(typed) => onChange(takeTyped(typed))}
        onFocus={() => {
          setIsFocused(true);
          onFocus?.();
        }}
        placeholder={placeholder}
        placeholderTextColor={colors.onSurfaceVariant}
        ref={input}
        selectionColor={colors.primary}
        style={[
          getFontStyle('textAppearanceBodyMedium'),
          styles.input,
          { color: colors.onSurface },
          isFocused ? styles.inputFocused : [!isHintWhole && { height: lineHeight }, singleLine],
          ringless,
        ]}
      />
    </Pressable>
  );
}

function ButtonAttach({
  imagePickerConfig = {},
  isLoading,
  onMediaUpload,
}: Pick<Props, 'imagePickerConfig' | 'isLoading'> & Required<Pick<Props, 'onMediaUpload'>>) {
  const intl = useIntl();
  const anchor = useRef<View>(null);
  const { isPicking, openCamera, openLibrary } = usePhotoPicker();
  const open = async () => {
    const labels = [
      intl.formatMessage({ defaultMessage: 'Gallery' }),
      intl.formatMessage({ defaultMessage: 'Take Photo' }),
    ];
    const index = await openMenuAnchored({ anchor, intl, labels });
    if (index === 0) await openLibrary(imagePickerConfig, onMediaUpload);
    if (index === 1) await openCamera(imagePickerConfig, onMediaUpload);
  };
  return (
    <View collapsable={false} ref={anchor}>
      <ActionIconAndroid
        iconNameAndroid="attach-file"
        isBusy={isPicking}
        isDisabled={isLoading}
        label={intl.formatMessage({ defaultMessage: 'Attach' })}
        onTap={open}
        style={styles.icon}
      />
    </View>
  );
}

/** In browsers a click first takes the focus away: what it is aimed at mustn't move until it has landed. */
const shrinking: object = Platform.select({
  default: {},
  web: { transitionDelay: '200ms', transitionDuration: '100ms', transitionProperty: 'height' },
});

/** Of a hint that breaks, only the first word would show. */
const singleLine: object = Platform.select({ default: {}, web: { whiteSpace: 'pre' } });

const LINE_HEIGHT = 20;
/** The frame's line, and its distance to the text. */
const FRAME = 9;

const styles = StyleSheet.create({
  bar: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    paddingEnd: 8,
    paddingStart: EDGE,
    paddingVertical: 8,
    width: '100%',
  },
  frame: {
    borderRadius: COMMENT_PHOTO_DIAMETER / 2,
    borderWidth: 1,
    flex: 1,
    justifyContent: 'center',
    marginStart: 12,
    minHeight: COMMENT_PHOTO_DIAMETER,
    paddingHorizontal: 16,
    paddingVertical: FRAME - 1,
  },
  // Larger to the touch than the field beside it is high.
  icon: { marginVertical: (COMMENT_PHOTO_DIAMETER - 44) / 2 },
  input: { borderWidth: 0, padding: 0 },
  inputFocused: { flex: 1, textAlignVertical: 'top' },
});
