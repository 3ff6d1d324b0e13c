/*
 * Shows one desk booking together with the actions that the viewer may take. The outer component
 * loads the booking into the store, watches a payment that is still pending and runs the deletion.
 * It hands over to the inner component only once there is a booking, and that one works out the
 * permissions and draws the sections. During a deletion a loader stands in for the details, and
 * without a booking the absent view gets the request and the payment's failure to tell why.
 */
import { useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { deleteOnAndroid, editButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionDelete } from '@/components/sections/SectionButton';
import { SectionRecord } from '@/components/sections/SectionRecord';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { isMembershipAdmin } from '@/suite/organizations/rules';
import { getCreditsEmoji, getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { getUserRef } from '@/suite/people/selectors';
import { BookingAbsent } from '@/suite/rooms/bookings/details/BookingAbsent';
import { SectionPayment } from '@/suite/rooms/bookings/details/SectionPayment';
import { SectionPeople } from '@/suite/rooms/bookings/details/SectionPeople';
import { useBookingDeletion } from '@/suite/rooms/bookings/details/useBookingDeletion';
import { type PendingPayment, usePendingPayment } from '@/suite/rooms/bookings/details/usePendingPayment';
import { isBookingPaid } from '@/suite/rooms/bookings/payment-status';
import { getDayLabel } from '@/utils/date-labels';
import { useNow } from '@/utils/useNow';
import { displayDeskSeatsLabel } from '../labels';
import { fetchDeskGet } from '../requests';
import { getDeskById } from '../selectors';
import type { DeskBooking } from '../types';
import { fetchDeskBookingDelete, fetchDeskBookingGet } from './requests';
import { getDeskBookingPermissions, isDeskRefundPassed } from './rules';
import { getDeskBookingById } from './selectors';

type Props = ScreenProps<'PageOrganizationDeskBookingDetails'>;

export default function PageOrganizationDeskBookingDetails({ deskBookingId, organizationId }: Props) {
  const dispatch = useAppDispatch();
  const organization = useOrganization(organizationId);
  // Undefined as long as the store has no such booking. The request below brings it there, and its
  // own state is needed only by the absent view.
  const deskBooking = useAppSelector((state) => getDeskBookingById(state, deskBookingId));
  const request = useRequest(fetchDeskBookingGet, { deskBookingId });
  // The check asks the service anew and judges the booking in that answer, not the copy that this
  // render holds.
  const payment = usePendingPayment(deskBooking, async () =>
    isBookingPaid((await dispatch(fetchDeskBookingGet({ deskBookingId }))).deskBooking),
  );
  const deletion = useBookingDeletion(deskBooking, {
    fetchDelete: () => dispatch(fetchDeskBookingDelete({ deskBookingId })),
    // Reads the clock when it is called instead of taking a time from the render, so a page that
    // was left open past the refund limit gets the answer of that moment. Without a booking
    // nothing counts as too late.
    getIsTooLateForRefund: () =>
      deskBooking !== undefined && isDeskRefundPassed(deskBooking.date, organization, Date.now()),
  });

  // A running deletion wins over a booking that is still in the store. It is also asked about
  // before the absent view, so that the booking's disappearance halfway through a deletion shows
  // the loader and not a missing booking.
  if (deskBooking && !deletion.isRunning) {
    return <Details deskBooking={deskBooking} onDelete={deletion.ask} organization={organization} payment={payment} />;
  }
  if (deletion.isRunning) return <PageBodyLoader />;
  return <BookingAbsent failure={payment.failure} request={request} />;
}

interface DetailsProps {
  deskBooking: DeskBooking;
  onDelete: () => void;
  organization: Organization;
  payment: PendingPayment;
}

/**
 * A component of its own because its hooks need a booking: the desk's id comes out of it, and
 * hooks may not stand behind the early returns above.
 */
function Details({ deskBooking, onDelete, organization, payment }: DetailsProps) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const now = useNow();
  const userRef = useAppSelector(getUserRef);
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organization.id));
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const { date, deskRef, deskTitle, seats } = deskBooking;
  // May be undefined until the desk has been loaded. Title, seats and day come from the booking
  // itself, so the page doesn't wait for it.
  const desk = useAppSelector((state) => getDeskById(state, deskRef));
  // For its photo alone.
  useRequest(fetchDeskGet, { deskId: deskRef });
  // Decides which buttons and sections appear. Moving and deleting are separate rights, and the
  // delete right governs both the entry in the bar and the section at the end.
  const permissions = getDeskBookingPermissions(deskBooking, organization, { membership, now, userRef });
  // The modal gets the booking as it is at the tap and compares the chosen day with that one.
  const edit = () => openModal('ModalOrganizationDeskBookingEdit', { deskBooking, organization });
  return (
    <>
      <NavBarForPages
        rightButtons={[
          permissions.mayMove && editButton('NAVBAR_BUTTON_DESK_BOOKING_DETAILS_EDIT', edit),
          permissions.mayDelete && deleteOnAndroid('NAVBAR_BUTTON_DESK_BOOKING_DETAILS_DELETE', onDelete),
        ]}
      />
      <PageBodySafeAreaScrollView>
        <SectionRecord
          id={deskRef}
          kind="desk"
          place={displayDeskSeatsLabel(intl, seats)}
          time={getDayLabel(intl, date)}
          title={deskTitle ?? ''}
          url={desk?.imageUrl}
        />
        <SectionPeople booking={deskBooking} isAdmin={isMembershipAdmin(membership)} />
        {permissions.maySeePayment && (
          <SectionPayment booking={deskBooking} creditsEmoji={creditsEmoji} payment={payment} />
        )}
        {permissions.mayDelete && <SectionDelete isInMenuAndroid onTap={onDelete} />}
      </PageBodySafeAreaScrollView>
    </>
  );
}
