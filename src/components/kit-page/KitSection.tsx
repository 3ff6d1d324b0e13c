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
export const ignore = () => undefined;
