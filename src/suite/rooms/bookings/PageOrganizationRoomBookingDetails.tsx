/*
 * Shows a booking with its people, memo and payment, and lets those with permission edit or delete
 * it. The outer component asks for the booking and its room, follows a pending payment and runs
 * the deletion; what it renders depends on whether the store has the booking and whether a
 * deletion is running. `Details` gets the booking from it and works out from the viewer's
 * membership and user what to show. The parts share the booking in the store, so an answer that
 * updates it there also updates the page.
 */
import { useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { deleteOnAndroid, editButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionDelete } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionRecord } from '@/components/sections/SectionRecord';
import { TextUniversalRichGreyLightMediumWithIcon } from '@/components/texts/TextUniversalRichGreyLightMediumWithIcon';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { isMembershipAdmin } from '@/suite/organizations/rules';
import { getCreditsEmoji, getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { getUserRef } from '@/suite/people/selectors';
import { isFilled } from '@/utils/checks';
import { formatInterval, getDateTimeConfig, getTimeConfig } from '@/utils/time-formats';
import { isRefundThresholdPassed } from '../refunds';
import { fetchRoomGet } from '../requests';
import { Attendees } from './details/Attendees';
import { BookingAbsent } from './details/BookingAbsent';
import { SectionPayment } from './details/SectionPayment';
import { SectionPeople } from './details/SectionPeople';
import { useBookingDeletion } from './details/useBookingDeletion';
import { type PendingPayment, usePendingPayment } from './details/usePendingPayment';
import { getRoomBookingTitle } from './labels';
import { isBookingPaid } from './payment-status';
import { fetchBookingDelete, fetchBookingGet } from './requests';
import { getUserHasRoomBookingDeletePermission, getUserHasRoomBookingEditPermission } from './rules';
import { getRoomBookingById, getRoomByBookingId } from './selectors';
import type { RoomBooking } from './types';

interface Props extends ScreenProps<'PageOrganizationRoomBookingDetails'> {
  /** For a list that would go on showing the booking as it was. */
  onChanged?: () => void;
}

/**
 * A booking that the store already has is shown at once, whatever becomes of the request for it.
 * `onChanged` serves both ways of changing it: the edit modal gets it as `onSaved` and the
 * deletion as `onDeleted`.
 */
export default function PageOrganizationRoomBookingDetails({ bookingId, onChanged, organizationId }: Props) {
  const dispatch = useAppDispatch();
  const organization = useOrganization(organizationId);
  // Undefined until the booking has arrived, and again once it is removed from the store.
  const booking = useAppSelector((state) => getRoomBookingById(state, bookingId));
  const request = useRequest(fetchBookingGet, { bookingId });
  // The room's id is known only from the booking, so the hook gets undefined until there is one.
  useRequest(fetchRoomGet, booking && { roomId: booking.roomRef });

  // Asks the service anew and judges by that answer. The `booking` of this render would still be
  // the one from before the payment.
  const payment = usePendingPayment(booking, async () =>
    isBookingPaid((await dispatch(fetchBookingGet({ bookingId }))).roomBooking),
  );
  // The threshold is checked against the clock when the function is called, not when the page
  // renders. A user may leave the question open until the refund is lost, and the deletion can
  // then notice and ask again. Without a booking the answer is false.
  const deletion = useBookingDeletion(booking, {
    fetchDelete: () => dispatch(fetchBookingDelete({ bookingId })),
    getIsTooLateForRefund: () =>
      booking !== undefined && isRefundThresholdPassed(booking.dateStart, booking.refundThreshold, Date.now()),
    onDeleted: onChanged,
  });

  // A running deletion hides the booking even while the store still has it, so nobody can edit it
  // or delete it twice.
  if (booking && !deletion.isRunning) {
    return (
      <Details
        booking={booking}
        onChanged={onChanged}
        onDelete={deletion.ask}
        organization={organization}
        payment={payment}
      />
    );
  }
  // Has to come before the last return: the booking may leave the store while the deletion is
  // still running, and the page would then report it as absent too early.
  if (deletion.isRunning) return <PageBodyLoader />;
  return <BookingAbsent failure={payment.failure} request={request} />;
}

interface DetailsProps {
  booking: RoomBooking;
  onChanged?: () => void;
  /**
   * Asks the user first; the deletion follows from the answer.
   */
  onDelete: () => void;
  organization: Organization;
  payment: PendingPayment;
}

function Details({ booking, onChanged, onDelete, organization, payment }: DetailsProps) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const userRef = useAppSelector(getUserRef);
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organization.id));
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // May be undefined when the room couldn't be loaded. The page then goes without the picture and
  // the edit button, but the booking can still be deleted.
  const room = useAppSelector((state) => getRoomByBookingId(state, booking.id));
  // Both permission rules judge the same three facts: the booking, the viewer's membership and the
  // viewer's id.
  const viewer = { booking, membership, userRef };
  const { dateEnd, dateStart, roomRef, roomTitle } = booking;
  const { timezoneId } = organization;
  const mayDelete = getUserHasRoomBookingDeletePermission(viewer);
  // Decides about more than the edit button: the memo, the payment and the check-in note are also
  // shown only to those who may edit. Someone who was merely invited sees none of them.
  const mayEdit = getUserHasRoomBookingEditPermission(viewer);

  // The edit button needs the room because the modal takes it as a prop. Attendees can be removed
  // by whoever may edit, and any viewer can remove themselves. `Boolean` turns a count of 0 into
  // false, as React would otherwise render the 0 itself. The check-in note disappears once
  // somebody has checked in. Deleting is offered in the bar on Android and as a section elsewhere,
  // and both call the same `onDelete`.
  return (
    <>
      <NavBarForPages
        rightButtons={[
          room &&
            mayEdit &&
            editButton('NAVBAR_BUTTON_ROOM_BOOKING_EDIT_OPEN', () =>
              openModal('ModalOrganizationRoomBookingEdit', { booking, onSaved: onChanged, organization, room }),
            ),
          mayDelete && deleteOnAndroid('NAVBAR_BUTTON_ROOM_BOOKING_DELETE', onDelete),
        ]}
      />
      <PageBodySafeAreaScrollView>
        <SectionRecord
          id={roomRef}
          kind="room"
          place={roomTitle}
          time={formatInterval(
            intl.formatDate(dateStart, getDateTimeConfig(timezoneId)),
            intl.formatTime(dateEnd, getTimeConfig(timezoneId)),
          )}
          title={getRoomBookingTitle(intl, booking)}
          url={room?.imageUrl}
        />
        {mayEdit && isFilled(booking.memo) && (
          <TextUniversalRichGreyLightMediumWithIcon iconLeftNameAndroid="notes">
            {booking.memo}
          </TextUniversalRichGreyLightMediumWithIcon>
        )}
        <SectionPeople booking={booking} isAdmin={isMembershipAdmin(membership)}>
          {Boolean(booking.attendees?.length) && (
            <Attendees booking={booking} getMayRemove={(userId) => mayEdit || userId === userRef} />
          )}
        </SectionPeople>
        {mayEdit && <SectionPayment booking={booking} creditsEmoji={creditsEmoji} payment={payment} />}
        {mayEdit && booking.isCheckInRequired && !booking.isCheckedIn && (
          <SectionGroup
            footer={intl.formatMessage({
              defaultMessage:
                'This booking requires a check in via the room display at the door. If nobody checks in, the booking will auto-cancel after a few minutes to free up space.',
            })}
          />
        )}
        {mayDelete && <SectionDelete isInMenuAndroid onTap={onDelete} />}
      </PageBodySafeAreaScrollView>
    </>
  );
}
