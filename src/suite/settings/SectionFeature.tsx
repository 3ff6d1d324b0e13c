import type { ComponentProps, ReactNode } from 'react';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';

interface Props extends ComponentProps<typeof SectionGroupSwitch> {
  children?: ReactNode;
}

/** A feature's main switch, and its other settings for as long as it is on. */
export function SectionFeature({ children, ...feature }: Props) {
  return (
    <>
      <SectionGroupSwitch {...feature} isModeButtonAndroid />
      {feature.isChecked && children}
    </>
  );
}
