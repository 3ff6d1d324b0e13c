import { useIntl } from 'react-intl';
import { ListItemRetry } from '@/components/list-items/ListItemRetry';
import { Multiselect } from '@/components/pickers/Multiselect';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { RecordRequest } from '@/store/useRequest';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import type { User } from '@/suite/people/types';

interface Props {
  candidates: readonly User[];
  /** Their ids. */
  invitees: readonly string[];
  isDisabled: boolean;
  onChange: (invitees: string[]) => void;
  /** What loads the candidates. */
  request: RecordRequest;
}

/** Who else comes. Nothing where there is nobody to invite. */
export function SectionInvitees({ candidates, invitees, isDisabled, onChange, request }: Props) {
  const intl = useIntl();
  const labelTitle = intl.formatMessage({ defaultMessage: 'Select Invitees' });
  if (candidates.length === 0) {
    if (!request.error) return null;
    return (
      <SectionGroup header={labelTitle}>
        <ListItemRetry request={request} />
      </SectionGroup>
    );
  }
  return (
    <SectionGroup header={intl.formatMessage({ defaultMessage: 'Invitees' })}>
      <Multiselect
        isDisabled={isDisabled}
        items={candidates.map((user) => ({ id: user.id, title: getUserFullNameForMembershipActivated(intl, user) }))}
        itemsIdsSelected={invitees}
        labelEmpty={intl.formatMessage({ defaultMessage: 'Invitees not selected.' })}
        labelSelectNative={intl.formatMessage({ defaultMessage: 'Select' })}
        labelTitle={labelTitle}
        onItemSelect={({ itemsIdsSelected }) => onChange(itemsIdsSelected)}
        request={request}
      />
    </SectionGroup>
  );
}
