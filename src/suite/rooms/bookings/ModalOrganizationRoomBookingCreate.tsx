/*
 * Lets a member book a room: it shows a form and, once that is submitted, the progress and outcome
 * of the payment in its place. The outer component finds the organization and the room in the
 * store and works out the first times; the inner one holds the form. Values, busy state and
 * payment state all come from `useBookingCreation`, and the sections write their changes back
 * through it. Its `payment.state` and `isCheckInDue` decide which of the views is rendered.
 */
import { defineMessage, useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { useAppSelector } from '@/store/store';
import { useRequestLater } from '@/store/useRequest';
import { fetchOrganizationMembershipsGet } from '@/suite/community/requests';
import { getIsAdmin, getOrganizationById } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { isFullDayInMinutes } from '../booking-times';
import { getRoomById } from '../selectors';
import type { Room } from '../types';
import { BookingFooter } from './form/BookingFooter';
import { CreationFailure, CreationSuccess } from './form/CreationOutcome';
import { SectionBooker } from './form/SectionBooker';
import { SectionInvitees } from './form/SectionInvitees';
import { SectionPayment } from './form/SectionPayment';
import { SectionTime } from './form/SectionTime';
import { MemoField, TitleField } from './form/TextFields';
import { type BookingTimes, getInitRoomBookingTimeValues, getTimeBounds } from './form/times';
import { useBookingCreation } from './form/useBookingCreation';

/**
 * Takes the place of the reminder below when a check-in is due, also if the booking has just been
 * paid.
 */
const checkInText = defineMessage({
  defaultMessage:
    "Before entering the room, don't forget to check in via the room display at the door. If nobody checks in, the booking will auto-cancel after a few minutes to free up space.",
});
const reminderText = defineMessage({
  id: 'suite-modal-organization-bookings-booking-create-payment-success-text',
  defaultMessage: "We'll notify you 5 minutes before it starts.",
});

interface Props {
  /**
   * In milliseconds, so an hour is 3,600,000.
   */
  bookingInitialDurationMsec: number;
  /** The start that was tapped. */
  date: number;
  organizationId: string;
  roomId: string;
}

/**
 * Split from `NewBooking` because hooks can't follow an early return: the form's hooks need an
 * organization and a room, which are certain only after the check below.
 */
export default function ModalOrganizationRoomBookingCreate(props: Props) {
  const { bookingInitialDurationMsec, date, organizationId, roomId } = props;
  const organization = useAppSelector((state) => getOrganizationById(state, organizationId));
  const room = useAppSelector((state) => getRoomById(state, roomId));
  if (!organization || !room) return <PageBodyError />;
  // Worked out at each render, but meant as the starting values; what the user changes lives in
  // the form.
  const times = getInitRoomBookingTimeValues(organization, date, bookingInitialDurationMsec);
  return <NewBooking organization={organization} room={room} times={times} />;
}

interface NewBookingProps {
  organization: Organization;
  room: Room;
  /** At first. */
  times: BookingTimes;
}

function NewBooking({ organization, room, times }: NewBookingProps) {
  const intl = useIntl();
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organization.id));
  // Asked for later, when the booker is to be chosen, so opening the form doesn't load the whole
  // membership list. The request is handed to `SectionBooker`, which is rendered for
  // administrators only.
  const members = useRequestLater(fetchOrganizationMembershipsGet, {
    includeCompanies: true,
    organizationId: organization.id,
  });
  const creation = useBookingCreation({ organization, room, times });
  const { change, form, isBusy, isCheckInDue, payment, people, userRef } = creation;
  const { userRefOwner } = form.values;

  // The order of these checks counts: a payment that is running or has failed is shown even if a
  // check-in is due.
  if (payment.state === 'paying') {
    return <PageBodyLoader description={intl.formatMessage({ defaultMessage: 'Payment is processing...' })} />;
  }
  if (payment.state === 'failed') return <CreationFailure {...creation} />;
  // A due check-in leads to the success view by itself, without the state having to be 'paid'.
  if (payment.state === 'paid' || isCheckInDue) {
    return (
      <CreationSuccess
        closeWithSurvey={creation.closeWithSurvey}
        text={intl.formatMessage(isCheckInDue ? checkInText : reminderText)}
      />
    );
  }

  // Where the room's minimum time is a full day, there is no time of day for a member to choose.
  // Administrators keep the choice, until the form is busy.
  const areTimesFixed = isBusy || (!isAdmin && isFullDayInMinutes(room.minimumTime));
  // Another booker clears the invitees and the payment method in the same change, since both were
  // chosen for the former one. Times and booker go through the `change` of the creation hook,
  // while invitees go straight to the form. The time bounds follow the start that is currently in
  // the form, not the one that was tapped.
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        <TitleField {...form.input('title')} isDisabled={isBusy} />
        <SectionTime
          bounds={getTimeBounds(form.values.dateStart, { isAdmin, organization, room })}
          isEndDisabled={areTimesFixed}
          isStartDisabled={areTimesFixed}
          onChange={change}
          room={room}
          times={form.values}
          timezoneId={organization.timezoneId}
        />
        {isAdmin && (
          <SectionBooker
            isDisabled={isBusy}
            onChange={(userId) => change({ attendees: [], paymentMethod: undefined, userRefOwner: userId })}
            people={people}
            request={members}
            selected={userRefOwner}
            userRef={userRef}
          />
        )}
        <SectionInvitees
          booking={{ userOwner: { id: userRefOwner } }}
          invitees={form.values.attendees}
          isDisabled={isBusy}
          onChange={(attendees) => form.change({ attendees })}
          organizationId={organization.id}
        />
        <MemoField {...form.input('memo')} isDisabled={isBusy} />
        <SectionPayment creation={creation} isAdmin={isAdmin} organization={organization} room={room} />
      </ModalBodyKeyboardAwareScrollView>
      <BookingFooter checkout={creation} organization={organization} priceCredits={room.priceCredits} />
    </ModalBodyColumn>
  );
}
