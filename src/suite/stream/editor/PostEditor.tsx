/*
 * Lays out the page on which a post is written: the author's photo, the text with its link
 * preview, the picked files, the photo buttons and, at the bottom, a bar with Markdown tools. All
 * content and its changes live in the `editor` object from `usePostEditor`; typing, dismissing a
 * preview and handling files call straight into it, and the new values come back as props. While a
 * post is being sent, `isBusy` locks the text, the files and the photo buttons.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Platform, StyleSheet, View } from 'react-native';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { PageBodyKeyboardAvoidingSafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { ActionIconAndroid } from '@/components/buttons/ActionIconAndroid';
import { editedField } from '@/components/inputs/edited-field';
import { InputAccessoryViewMarkdown } from '@/components/inputs/InputAccessoryViewMarkdown';
import { TextareaWithKeyboardAccessory } from '@/components/inputs/TextareaWithKeyboardAccessory';
import { ACTION_ICON_COLORFUL_SIZE_ANDROID, BUTTON_FULL_PHOTO_BIG, EDGE } from '@/components/layout/sizes';
import { MediaList } from '@/components/media/MediaList';
import { UserPhoto } from '@/components/media/UserPhoto';
import { SectionSeparator } from '@/components/sections/SectionSeparator';
import { useAppSelector } from '@/store/store';
import { getFullName } from '@/suite/people/names';
import { getUserLoggedIn } from '@/suite/people/selectors';
import { LinkPreviewCard } from '../posts/LinkPreviewCard';
import type { Editor } from './usePostEditor';

/**
 * Ties three things together: the text field, the Markdown bar that serves it, and the check
 * whether this field is the one being edited. They must all use the same id.
 */
const TEXT_ID = 'activityTextID';

interface Props {
  autoFocus?: boolean;
  /** Sends the post, unless the bar does. */
  button?: ReactNode;
  /**
   * The caller creates it, so that its own send button can use `canSubmit` and `submit` of the
   * same object; neither is used here.
   */
  editor: Editor;
}

/** Where a post is written: of all this only the text gives way to the keyboard. */
export function PostEditor({ autoFocus, button, editor }: Props) {
  const intl = useIntl();
  const user = useAppSelector(getUserLoggedIn);
  // Another field having the focus doesn't count, since the bar belongs to this text alone.
  const isEdited = editedField.useValue()?.id === TEXT_ID;
  // In browsers a click first takes the focus away: what it is aimed at mustn't move.
  const hasBarRoom = isEdited || Platform.OS === 'web';
  // `preview` is already empty when there are files, so the link card and the row of files don't
  // show together.
  const { isBusy, media, preview, text } = editor;
  return (
    <>
      <PageBodyKeyboardAvoidingSafeAreaViewColumn style={lowWindow.column}>
        <View style={styles.head}>
          <UserPhoto aria-hidden diameter={BUTTON_FULL_PHOTO_BIG} label={getFullName(user)} url={user?.photoUrl} />
        </View>
        <PageBodySafeAreaScrollView style={lowWindow.text}>
          <TextareaWithKeyboardAccessory
            autoFocus={autoFocus}
            inputAccessoryViewID={TEXT_ID}
            isBare
            isDisabled={isBusy}
            numberOfLines={LINES}
            onChange={editor.change}
            placeholder={intl.formatMessage({
              id: 'suite-modal-organization-stream-activity-create-text-placeholder',
              defaultMessage: "What's on your mind?",
            })}
            value={text}
          />
          {preview && <LinkPreviewCard onClose={editor.dismissPreview} preview={preview} />}
        </PageBodySafeAreaScrollView>
        <SectionSeparator />
        {media.items.length > 0 && (
          <MediaList isDisabled={isBusy} items={media.items} onRemove={media.remove} onRetry={media.retry} />
        )}
        <PhotoButtons editor={editor} />
        {button}
        {hasBarRoom && <View style={styles.barRoom} />}
      </PageBodyKeyboardAvoidingSafeAreaViewColumn>
      <View style={styles.bar}>
        <InputAccessoryViewMarkdown nativeID={TEXT_ID} />
      </View>
    </>
  );
}

/**
 * Both buttons are locked during sending: `submit` waits for the uploads it knows of and then
 * collects the stored files, so one picked after that could be left out of the post. While
 * `isPicking` holds, the camera button is disabled and the library button shows the progress.
 */
function PhotoButtons({ editor: { isBusy, media } }: Pick<Props, 'editor'>) {
  const intl = useIntl();
  return (
    <View style={styles.buttons}>
      <ActionIconAndroid
        iconNameAndroid="photo-camera"
        isDisabled={isBusy || media.isPicking}
        label={intl.formatMessage({ defaultMessage: 'Take Photo' })}
        onTap={media.take}
        size={ACTION_ICON_COLORFUL_SIZE_ANDROID}
      />
      <ActionIconAndroid
        iconNameAndroid="photo-library"
        isBusy={media.isPicking}
        isDisabled={isBusy}
        label={intl.formatMessage({ defaultMessage: 'Choose Photo' })}
        onTap={media.choose}
        size={ACTION_ICON_COLORFUL_SIZE_ANDROID}
      />
    </View>
  );
}

const LINES = 6;
/**
 * The bar is positioned over the bottom of the page and takes up no room in the column. An empty
 * view of this height at the column's end keeps the buttons clear of it, so a taller bar needs a
 * larger number here.
 */
const BAR_HEIGHT = 48;

const styles = StyleSheet.create({
  bar: { bottom: 0, end: 0, position: 'absolute', start: 0 },
  barRoom: { height: BAR_HEIGHT },
  buttons: { flexDirection: 'row', paddingHorizontal: 8, paddingVertical: 4 },
  head: { paddingHorizontal: EDGE, paddingTop: 8 },
});

/** In a window that is too low for the text and what stands below it, they scroll together. */
const lowWindow: Record<'column' | 'text', object> = Platform.select({
  default: { column: {}, text: {} },
  web: { column: { overflow: 'auto' }, text: { minHeight: 96 } },
});
