/*
 * Draws one number field in a group of its own, with the footer going to the group and all other
 * props to the field.
 */
import type { ComponentProps } from 'react';
import { ListItemInputNumber } from '@/components/list-items/ListItemInputNumber';
import { SectionGroup } from '@/components/sections/SectionGroup';

interface Props extends ComponentProps<typeof ListItemInputNumber> {
  footer: string;
}

export function SectionPercentage({ footer, ...field }: Props) {
  return (
    <SectionGroup footer={footer}>
      <ListItemInputNumber {...field} />
    </SectionGroup>
  );
}
