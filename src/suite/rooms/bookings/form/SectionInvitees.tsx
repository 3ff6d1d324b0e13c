import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ListItemRetry } from '@/components/list-items/ListItemRetry';
import { Multiselect } from '@/components/pickers/Multiselect';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useAppSelector } from '@/store/store';
import { useRequest, useRequestLater } from '@/store/useRequest';
import { fetchCompanyGet } from '@/suite/community/companies/requests';
import { fetchOrganizationMembershipsGet } from '@/suite/community/requests';
import { getCommunityUsersByOrganizationId } from '@/suite/community/selectors';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import type { RoomBooking } from '../types';
import { getCompanyId, getInviteeCandidates } from './invitees';

type Booking = Pick<RoomBooking, 'attendees' | 'userOwner'>;

/** Whom the owner of a booking can invite, and what asks for them. */
function useCandidates(organizationId: string, { attendees, userOwner }: Booking) {
  const people = useAppSelector((state) => getCommunityUsersByOrganizationId(state, organizationId));
  const companyId = getCompanyId(people, userOwner?.id);
  const company = useRequest(fetchCompanyGet, companyId ? { companyId } : undefined);
  // Which company somebody else is in, only the long list of all members tells.
  const members = useRequestLater(fetchOrganizationMembershipsGet, { organizationId });
  const isCompanyUnknown = !companyId && Boolean(userOwner?.company);
  return {
    candidates: getInviteeCandidates(people, userOwner?.id, attendees ?? undefined),
    isCompanyUnknown,
    request: isCompanyUnknown ? members : company,
  };
}

interface Props {
  /** Whose it is, and who is invited already. */
  booking: Booking;
  /** Their ids. */
  invitees: readonly string[];
  isDisabled: boolean;
  onChange: (invitees: string[]) => void;
  organizationId: string;
}

/** Who else comes. Nothing where there is nobody to invite. */
export function SectionInvitees({ booking, invitees, isDisabled, onChange, organizationId }: Props) {
  const { candidates, isCompanyUnknown, request } = useCandidates(organizationId, booking);
  // Whoever has been offered a choice is told that there is nobody.
  const [isOffered] = useState(isCompanyUnknown);
  const intl = useIntl();
  const labelTitle = intl.formatMessage({ defaultMessage: 'Select Invitees' });
  if (candidates.length === 0 && !isOffered) {
    if (!request.error) return null;
    return (
      <SectionGroup header={labelTitle}>
        <ListItemRetry request={request} />
      </SectionGroup>
    );
  }
  return (
    <SectionGroup>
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
