import { createLiveValue } from '@/platform/live-value';
import type { EditedText, MediaUpload, TextSelection } from './markdown-editing';

/** The markdown field that has the focus, as the bar over the keyboard sees it. */
interface EditedField {
  edit: (change: (text: string, selection: TextSelection) => EditedText) => void;
  /** Told by the field and its bar alike. */
  id: string;
  onMediaUpload?: MediaUpload;
}

export const editedField = createLiveValue<EditedField | undefined>(undefined);
