/*
 * Shows the ticket of one person at an event, in one form for administrators and another for
 * everybody else. The ticket is read from the store while a request fetches it, and a page without
 * a ticket shows the state of that request or that the member is missing. Administrators also keep
 * seeing the last known ticket after it has left the store.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyErrorNotFound } from '@/components/bodies/PageBodyError';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { RecordAbsent } from '@/suite/account/RecordAbsent';
import { getIsAdmin } from '@/suite/organizations/selectors';
import { Attendee } from './Attendee';
import { AttendeeForAdmin } from './AttendeeForAdmin';
import { fetchEventUserGet } from './requests';
import { getEventUserById } from './selectors';

type Props = ScreenProps<'PageOrganizationEventUserProfile'>;

export default function PageOrganizationEventUserProfile({ eventUserId, organizationId }: Props) {
  const intl = useIntl();
  const ticket = useAppSelector((state) => getEventUserById(state, eventUserId));
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const request = useRequest(fetchEventUserGet, { eventUserId });
  // A ticket that is cancelled here stays until the page has gone.
  const [known, setKnown] = useState(ticket);
  // Sets state during rendering, which React allows for a component's own state and answers by
  // rendering again at once. The comparison ends this after one round, and an undefined ticket
  // doesn't overwrite the known one.
  if (ticket && ticket !== known) setKnown(ticket);

  // Uses the remembered ticket, with isGone telling that the store has dropped it. Others get the
  // live ticket below, so for them a removed one disappears.
  if (known && isAdmin) {
    return (
      <AttendeeForAdmin
        fallback={<AttendeeMissing />}
        isGone={!ticket}
        organizationId={organizationId}
        ticket={known}
      />
    );
  }
  if (ticket) return <Attendee ticket={ticket} />;
  return (
    <RecordAbsent
      request={request}
      textFailed={intl.formatMessage({ defaultMessage: "Couldn't show member. Check the internet and try again." })}
    >
      <AttendeeMissing />
    </RecordAbsent>
  );
}

function AttendeeMissing() {
  const intl = useIntl();
  const { close } = useScreen();
  return (
    <PageBodyErrorNotFound
      onReturnToHomeTap={close}
      text={intl.formatMessage({ defaultMessage: 'The member is missing.' })}
    />
  );
}
