/*
 * Draws a row of formatting and picture buttons that act on the markdown field being edited. That
 * field publishes its edit function, id and upload callback in the shared editedField value when
 * it gains focus, and the bar draws itself only when the id there is its own. A tap hands edit a
 * function, which the field runs on its latest text and selection, so the bar keeps no text of its
 * own.
 */
import { defineMessages, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { KeyboardBar } from '@/platform/keyboard';
import { useTheme } from '@/utils/theme';
import { ActionIconAndroid } from '../buttons/ActionIconAndroid';
import type { MaterialIconName } from '../icons/MaterialIcon';
import { sharedMedia, usePhotoPicker } from '../media/usePhotoPicker';
import { editedField } from './edited-field';
import { insertText, type Mark, markText } from './markdown-editing';

/**
 * The first key of each mark's button comes from here through labels[mark], so a new Mark shown in
 * the bar needs an entry with the same name.
 */
const labels = defineMessages({
  bold: { defaultMessage: 'Bold' },
  camera: { defaultMessage: 'Take Photo' },
  italic: { defaultMessage: 'Italic' },
  library: { defaultMessage: 'Choose Photo' },
  link: { defaultMessage: 'Link' },
  strikethrough: { defaultMessage: 'Strikethrough' },
});

/**
 * The order here is the order of the buttons.
 */
const marks: readonly [Mark, MaterialIconName][] = [
  ['bold', 'format-bold'],
  ['italic', 'format-italic'],
  ['strikethrough', 'format-strikethrough'],
  ['link', 'insert-link'],
];

/** The bar of the markdown field with the same id; it shows while that field is edited. */
export function InputAccessoryViewMarkdown({ nativeID }: { nativeID: string }) {
  const intl = useIntl();
  const { colors } = useTheme();
  const { isPicking, openCamera, openLibrary } = usePhotoPicker();
  const field = editedField.useValue();
  // With no field in focus the id is undefined, which also differs from nativeID. The return has
  // to stay below the hooks, since React needs them called in the same order on each render.
  if (field?.id !== nativeID) return null;
  const { edit, onMediaUpload } = field;
  // Text and selection are read when insert runs, not at the tap, so a picture lands at the cursor
  // of that moment.
  const insert = (inserted: string) => edit((text, selection) => insertText(text, selection, inserted));
  return (
    <KeyboardBar>
      <View role="toolbar" style={[styles.bar, { backgroundColor: colors.surfaceContainer }]}>
        {marks.map(([mark, icon]) => (
          <ActionIconAndroid
            iconNameAndroid={icon}
            key={mark}
            label={intl.formatMessage(labels[mark])}
            onTap={() => edit((text, selection) => markText(text, selection, mark))}
          />
        ))}
        {onMediaUpload && (
          <>
            <ActionIconAndroid
              iconNameAndroid="photo-camera"
              isDisabled={isPicking}
              label={intl.formatMessage(labels.camera)}
              onTap={() => openCamera(sharedMedia, (file) => onMediaUpload(file, insert))}
            />
            <ActionIconAndroid
              iconNameAndroid="photo-library"
              isBusy={isPicking}
              label={intl.formatMessage(labels.library)}
              onTap={() => openLibrary(sharedMedia, (file) => onMediaUpload(file, insert))}
            />
          </>
        )}
      </View>
    </KeyboardBar>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 4, minHeight: 48, paddingHorizontal: 8, paddingVertical: 2 },
});
