import type { ImageUploadResult } from '../media/ImageUploadContainer';

export interface TextSelection {
  end: number;
  start: number;
}

export interface EditedText {
  /** Where the cursor goes. */
  cursor: number;
  text: string;
}

/** Gets the picked file, and what puts a text in the place of the cursor once the file has an address. */
export type MediaUpload = (file: ImageUploadResult, insert: (text: string) => void) => void;

const marks = {
  bold: ['**', '**'],
  italic: ['_', '_'],
  strikethrough: ['~~', '~~'],
  // The cursor stays before the last bracket, ready for the address.
  link: ['[', '](', ')'],
} as const;

export type Mark = keyof typeof marks;

/** Puts `inserted` in the place of the selected text. */
export function insertText(text: string, { end, start }: TextSelection, inserted: string): EditedText {
  return { cursor: start + inserted.length, text: text.slice(0, start) + inserted + text.slice(end) };
}

export function markText(text: string, selection: TextSelection, mark: Mark): EditedText {
  const [before, after, last = ''] = marks[mark];
  const marked = insertText(text, selection, before + text.slice(selection.start, selection.end) + after + last);
  return { ...marked, cursor: marked.cursor - last.length };
}
