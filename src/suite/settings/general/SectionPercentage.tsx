import type { ComponentProps } from 'react';
import { Platform } from 'react-native';
import { ListItemInputNumber } from '../../../components/list-items/ListItemInputNumber';
import { SectionGroup } from '../../../components/sections/SectionGroup';

interface Props extends ComponentProps<typeof ListItemInputNumber> {
  footer: string;
}

export function SectionPercentage({ footer, ...field }: Props) {
  return (
    <SectionGroup footer={footer} header={Platform.OS === 'ios' ? field.label : undefined}>
      <ListItemInputNumber {...field} />
    </SectionGroup>
  );
}
