/*
 * Shows the owner of a booking in a section, followed by whatever rows the caller passes as
 * children. The person row is exported too, so that attendees look and behave like the owner: each
 * links to a profile. Names go through one helper, for the rows as well as for the note on who
 * made the booking.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { ButtonFullUser } from '@/components/buttons/ButtonFull';
import type { RowProps } from '@/components/list-items/row-props';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import type { RoomBooking } from '../types';

/**
 * Takes the common row props besides the user, such as the border or an icon with its tap.
 */
interface PersonProps extends RowProps {
  user: NonNullable<RoomBooking['userOwner']>;
}

/** Somebody who comes; a tap opens their profile. */
export function ListItemPerson({ user, ...rest }: PersonProps) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const { company, id: userId, photoUrl } = user;
  // `rest` is spread first, so the link, label, tap and photo set here win over props of the same
  // name. `href` and `onTap` must lead to the same page with the same `userId`.
  return (
    <ButtonFullUser
      {...rest}
      href={getHref('PageProfileUserMain', { userId })}
      label={getUserFullNameForMembershipActivated(intl, user)}
      onTap={() => openPage('PageProfileUserMain', { userId })}
      photoUrl={photoUrl ?? null}
      value={company?.title}
      valueIsDescription
    />
  );
}

interface Props {
  /**
   * Just these two fields are read, so a desk's booking can be passed as well.
   */
  booking: Pick<RoomBooking, 'userCreator' | 'userOwner'>;
  /** The rows of whoever comes along. */
  children?: ReactNode;
  /** Administrators read who made the booking for somebody else. */
  isAdmin: boolean;
}

/** Whom a room or a desk is booked for. */
export function SectionPeople({ booking: { userCreator, userOwner }, children, isAdmin }: Props) {
  const intl = useIntl();
  // Without an owner the whole section is left out, and the children with it.
  if (!userOwner) return null;
  // The footer needs an administrator as reader, a known creator, and a creator who isn't the
  // owner. Somebody who booked for themselves therefore has no such note. The owner's row draws a
  // border below it only when children follow.
  return (
    <SectionGroup
      footer={
        isAdmin &&
        userCreator &&
        userCreator.id !== userOwner.id &&
        intl.formatMessage(
          { defaultMessage: 'Created by {userCreator}.' },
          { userCreator: getUserFullNameForMembershipActivated(intl, userCreator) },
        )
      }
      header={intl.formatMessage({
        id: 'suite-page-organization-bookings-booking-details-section-people',
        defaultMessage: 'People',
      })}
    >
      <ListItemPerson isBorderBottom={Boolean(children)} user={userOwner} />
      {children}
    </SectionGroup>
  );
}
