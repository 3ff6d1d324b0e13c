import { useCallback, useEffect, useRef, useState } from 'react';
import { Field, type FieldProps } from '../base/Field';
import { editedField } from './edited-field';
import type { EditedText, MediaUpload, TextSelection } from './markdown-editing';

interface Props extends Omit<FieldProps, 'isMultiline' | 'onSelectionChange' | 'selection'> {
  /** The `nativeID` of its bar. */
  inputAccessoryViewID: string;
  /** Lets the bar offer pictures. */
  onMediaUpload?: MediaUpload;
}

/** A text area for markdown, with `InputAccessoryViewMarkdown` as its bar. */
export function TextareaWithKeyboardAccessory({ inputAccessoryViewID, onMediaUpload, ...field }: Props) {
  const selection = useRef<TextSelection>({ end: field.value.length, start: field.value.length });
  // Set only to place the cursor after an edit by the bar; else the person's own selection stands.
  const [placed, setPlaced] = useState<TextSelection>();
  // A picture's address may come long after the tap.
  const latest = useRef(field);
  useEffect(() => {
    latest.current = field;
  });

  const edit = (change: (text: string, selection: TextSelection) => EditedText) => {
    const { cursor, text } = change(latest.current.value, selection.current);
    selection.current = { end: cursor, start: cursor };
    latest.current.onChange(text);
    setPlaced(selection.current);
  };

  const leave = useCallback(() => {
    if (editedField.get()?.id === inputAccessoryViewID) editedField.set(undefined);
  }, [inputAccessoryViewID]);
  useEffect(() => leave, [leave]);

  return (
    <Field
      {...field}
      isMultiline
      onBlur={() => {
        leave();
        field.onBlur?.();
      }}
      onFocus={() => {
        editedField.set({ edit, id: inputAccessoryViewID, onMediaUpload });
        field.onFocus?.();
      }}
      onSelectionChange={({ nativeEvent }) => {
        selection.current = nativeEvent.selection;
        setPlaced(undefined);
      }}
      selection={placed}
    />
  );
}
