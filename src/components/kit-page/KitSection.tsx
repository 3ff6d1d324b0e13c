/*
 * Wraps a group of samples under a header and supplies the fixtures they share. The title is also
 * the View's id, so titles must differ within a page. In the pictures, encodeURIComponent turns
 * the # of a colour into %23; left raw, it would end the data URI there.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SectionHeader } from '../sections/SectionHeader';

/** One folder of the kit. */
export function KitSection({ children, title }: { children: ReactNode; title: string }) {
  return (
    <View id={title} style={{ width: '100%' }}>
      <SectionHeader label={title} />
      {children}
    </View>
  );
}

export const longLabel = 'Benachrichtigungseinstellungen für Mitgliedschaftsverwaltung';
/**
 * Takes no parameters, so TypeScript accepts it for handlers with any arguments.
 */
export const ignore = () => undefined;

/** Photos that need no network. */
export const [photo = '', otherPhoto = ''] = ['#4c7a8f', '#7a5a6b'].map(
  (sky) =>
    `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="800" height="400"><path d="M0 0h800v400H0z" fill="${sky}"/><circle cx="560" cy="130" r="60" fill="#ffd9a0"/><path d="M0 400l260-220 200 170 120-90 220 140z" fill="#2d4f3c"/></svg>`)}`,
);
