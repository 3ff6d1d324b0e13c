import { useIntl } from 'react-intl';
import { Multiselect } from '@/components/pickers/Multiselect';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import type { User } from '@/suite/people/types';

interface Props {
  candidates: readonly User[];
  /** Their ids. */
  invitees: readonly string[];
  isDisabled: boolean;
  onChange: (invitees: string[]) => void;
}

/** Who else comes. Nothing where there is nobody to invite. */
export function SectionInvitees({ candidates, invitees, isDisabled, onChange }: Props) {
  const intl = useIntl();
  if (candidates.length === 0) return null;
  return (
    <SectionGroup>
      <Multiselect
        isDisabled={isDisabled}
        items={candidates.map((user) => ({ id: user.id, title: getUserFullNameForMembershipActivated(intl, user) }))}
        itemsIdsSelected={invitees}
        labelEmpty={intl.formatMessage({ defaultMessage: 'Invitees not selected.' })}
        labelSelectNative={intl.formatMessage({ defaultMessage: 'Select' })}
        labelTitle={intl.formatMessage({ defaultMessage: 'Select Invitees' })}
        onItemSelect={({ itemsIdsSelected }) => onChange(itemsIdsSelected)}
      />
    </SectionGroup>
  );
}
