/*
 * Makes icon components with a fixed glyph; colour and size stay with the caller and fall back to
 * the defaults of `MaterialIcon`.
 */
import { MaterialIcon, type MaterialIconName, type MaterialIconProps } from './MaterialIcon';

const glyph = (name: MaterialIconName) => (props: Omit<MaterialIconProps, 'name'>) => (
  <MaterialIcon {...props} name={name} />
);

export const IconGlobe = glyph('language');
export const IconHeartOutline = glyph('favorite-border');
export const IconPuzzle = glyph('extension');
