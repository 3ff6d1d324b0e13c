/*
 * Lets a person pick another day for a desk booking and sends that change. The chosen day lives in
 * a one-field form, and each render checks it against the day rules of the organization. An error
 * from that check appears under the date picker and also switches the save button off, so a
 * refused day can't be sent from here. A successful save shows an alert and then closes the modal.
 * Booker and payment method are there to be read, not changed.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { alertSuccess } from '@/components/feedback/alerts';
import { useForm } from '@/components/helpers/useForm';
import { ListItemDatePicker } from '@/components/list-items/ListItemDatePicker';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getCreditsEmoji, getIsAdmin } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { getPaymentLabel } from '@/suite/payments/payment-label';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { getBookingDayErrorText } from '@/suite/rooms/bookings/days';
import { getDateObjectFromDate, getDateObjectFromQuerystring, getDateQuerystring } from '@/utils/dates';
import { useNow } from '@/utils/useNow';
import type { DeskBooking } from '../types';
import { DeskBookingHead } from './DeskBookingHead';
import { fetchDeskBookingUpdate } from './requests';
import { getDayErrorType } from './rules';

interface Props {
  deskBooking: DeskBooking;
  organization: Organization;
}

/** Moves a booking to another day; everything else about it stays. */
export default function ModalOrganizationDeskBookingEdit({ deskBooking, organization }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  // One moment serves the day check, its error text and the picker's first day, so the three agree
  // within a render.
  const now = useNow();
  const { close } = useScreen();
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organization.id));
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // The day is a string in the form 2025-10-13, the same as in the booking. That is why plain
  // equality can tell below whether another day was chosen; the picker itself works with date
  // objects and needs the conversions in both directions.
  const form = useForm({ initial: { date: deskBooking.date } });
  const { date } = form.values;
  // The day that it has needs no excuse: nothing changes about it.
  const errorType = date === deskBooking.date ? undefined : getDayErrorType(organization, date, { isAdmin, now });

  const save = () =>
    form.submit(async (_, edit) => {
      // Awaited before the alert: if the request is rejected, neither the alert nor the closing is
      // reached.
      await dispatch(fetchDeskBookingUpdate({ edit, deskBookingId: deskBooking.id }));
      alertSuccess({
        text: intl.formatMessage({ id: 'suite-alerts-success-booking-edit', defaultMessage: 'Booking changed.' }),
      });
      await close();
    });

  // The day at the location counts, not the one on the device. At 23:30 UTC on October 20 a
  // location in Berlin already has October 21, so that is the first day to pick there. The last
  // one is the same day and month a year later.
  const today = getDateObjectFromDate(now, organization.timezoneId);
  return (
    <>
      <NavBarForModals
        rightButtons={[saveButton('NAVBAR_BUTTON_DESK_BOOKING_EDIT_SAVE', save, form.canSubmit && !errorType)]}
      />
      <ModalBodyScrollView>
        <DeskBookingHead deskBooking={deskBooking} />
        <SectionGroup
          footerError={
            errorType && getBookingDayErrorText({ bookable: 'deskBooking', errorType, intl, now, organization })
          }
        >
          <ListItemDatePicker
            date={getDateObjectFromQuerystring(date)}
            iconLeftNameAndroid="event"
            isDisabled={form.isBusy}
            isSmallIOS
            label={intl.formatMessage({ defaultMessage: 'Date' })}
            maximumDate={{ ...today, year: today.year + 1 }}
            minimumDate={today}
            onChange={(day) => form.change({ date: getDateQuerystring(day) })}
          />
        </SectionGroup>
        <SectionGroup
          header={intl.formatMessage({
            id: 'suite-modal-organization-bookings-booking-create-section-people',
            defaultMessage: 'People',
          })}
        >
          <ListItemLabelValue
            iconLeftNameAndroid="people-outline"
            isSmallIOS
            label={intl.formatMessage({
              id: 'suite-modal-organization-bookings-booking-create-book-by',
              defaultMessage: 'Booker',
            })}
            value={getUserFullNameForMembershipActivated(intl, deskBooking.userOwner)}
          />
        </SectionGroup>
        <SectionGroup header={intl.formatMessage({ defaultMessage: 'Payment' })}>
          <ListItemLabelValue
            iconLeftNameAndroid="payment"
            isSmallIOS
            label={intl.formatMessage({ defaultMessage: 'Method' })}
            value={getPaymentLabel(intl, creditsEmoji, deskBooking)}
          />
        </SectionGroup>
      </ModalBodyScrollView>
    </>
  );
}
