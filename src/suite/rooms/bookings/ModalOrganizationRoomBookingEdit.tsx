/*
 * Lets the owner or an administrator change a booking that exists. `getEditLimits` works out from
 * the booking, the room, the viewer and the clock what may still be changed, and the sections are
 * opened or locked accordingly. The form starts with the booking's stored values, and the times in
 * it are compared with those to find out whether the booking changes its day. Saving sends the
 * edit, reports the outcome, tells the opener and closes the modal, in that order.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { alertSuccess } from '@/components/feedback/alerts';
import { useForm } from '@/components/helpers/useForm';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { isMembershipAdmin } from '@/suite/organizations/rules';
import { getCreditsEmoji, getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { getUserFullNameWithCompanyName } from '@/suite/people/names';
import { getUserRef } from '@/suite/people/selectors';
import { type DateObject, getDateQuerystringFromDate } from '@/utils/dates';
import { useNow } from '@/utils/useNow';
import type { Room } from '../types';
import { getBookingDayErrorText } from './days';
import { type ChangeValues, getBookingTimes, getChangeValues, priceRules } from './form/changes';
import { getBookingEditSuccessText } from './form/edit-result';
import { getEditLimits } from './form/rules';
import { SectionInvitees } from './form/SectionInvitees';
import { SectionPriceChange } from './form/SectionPriceChange';
import { SectionTime } from './form/SectionTime';
import { MemoField, TitleField } from './form/TextFields';
import { getDayErrorType, getTimeBounds, moveToDay } from './form/times';
import { fetchBookingUpdate } from './requests';
import type { RoomBooking } from './types';

interface Props {
  booking: RoomBooking;
  /**
   * Called after the service has accepted the change and before the modal closes.
   */
  onSaved?: () => void;
  organization: Organization;
  room: Room;
}

export default function ModalOrganizationRoomBookingEdit({ booking, onSaved, organization, room }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const now = useNow();
  const { close } = useScreen();
  const { id: organizationId, timezoneId } = organization;
  const userRef = useAppSelector(getUserRef);
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationId));

  // The times as they were when the form opened. They serve as the reference for the length, the
  // day and the earliest end, while `form.values` holds what the user has chosen since.
  const stored = getBookingTimes(booking);
  const durationMsec = stored.dateEnd - stored.dateStart;
  const isAdmin = isMembershipAdmin(membership);
  const limits = getEditLimits(booking, room, { membership, now, userRef });
  const { canChangeDuration, isOver, isStartLocked, priceKind } = limits;

  // Price rules apply only where a price can be typed; without a `priceKind` the form gets no
  // rules.
  const form = useForm<ChangeValues>({
    initial: getChangeValues(booking),
    rules: priceKind && priceRules[priceKind],
  });
  const { dateStart } = form.values;
  const areTimesFixed = form.isBusy || limits.areTimesFixed;
  // Days are compared in the organization's timezone, not in that of the device. In Berlin, 22:30
  // UTC on 20 October is already 00:30 on the 21st.
  const getDay = (timestamp: number) => getDateQuerystringFromDate(timestamp, timezoneId);
  // The day is checked only when it differs from the stored one. Otherwise a booking that stays
  // where it is could be held back because its day has been closed since, and not even its title
  // could be saved.
  const isOnNewDay = getDay(dateStart) !== getDay(stored.dateStart);
  const dayErrorType = isOnNewDay ? getDayErrorType(dateStart, { isAdmin, now, organization }) : undefined;
  // Elsewhere the service has the last word.
  const isHeldBack = dayErrorType !== undefined && Platform.OS === 'android';
  const bounds = getTimeBounds(dateStart, { isAdmin, organization, room });

  // Takes the current values through a function, so that the move starts from the latest times in
  // the form.
  const changeDay = (day: DateObject) => form.change((values) => moveToDay(values, day, timezoneId));
  const save = () =>
    form.submit(async (_, edit) => {
      // If this request fails, the lines after it don't run: no success is reported and the modal
      // stays open with what was entered.
      const { former, saved } = await dispatch(fetchBookingUpdate({ bookingId: booking.id, edit, isAdmin }));
      // The text compares the two bookings that the update returned, not the `booking` prop, which
      // may be outdated if somebody else has changed it meanwhile.
      alertSuccess({
        text: getBookingEditSuccessText({ bookingOld: former, bookingUpdated: saved, creditsEmoji, intl }),
      });
      onSaved?.();
      await close();
    });

  // If the length can't be changed, minimum and maximum are both set to the stored length, so a
  // booking of one hour gets 3,600,000 for each and can only move as a whole. Once the start is
  // locked, the stored end becomes the earliest one, so the booking can grow but not shrink. A
  // locked start also takes away the day change. Over and above that, the end is closed for a
  // booking that is over. Title and memo get their state from the form alone.
  return (
    <>
      <NavBarForModals
        rightButtons={[saveButton('NAVBAR_BUTTON_ROOM_BOOKING_EDIT_SAVE', save, form.canSubmit && !isHeldBack)]}
      />
      <ModalBodyKeyboardAwareScrollView>
        <TitleField {...form.input('title')} />
        <SectionTime
          bounds={canChangeDuration ? bounds : { ...bounds, maximumMsec: durationMsec, minimumMsec: durationMsec }}
          earliestEnd={isStartLocked ? stored.dateEnd : undefined}
          footerError={dayErrorType && getBookingDayErrorText({ errorType: dayErrorType, intl, now, organization })}
          isEndDisabled={!canChangeDuration || isOver || areTimesFixed}
          isStartDisabled={isStartLocked || areTimesFixed}
          onChange={form.change}
          onDayChange={isStartLocked || form.isBusy ? undefined : changeDay}
          room={room}
          times={form.values}
          timezoneId={timezoneId}
        />
        <SectionGroup
          header={intl.formatMessage({
            id: 'suite-modal-organization-bookings-booking-create-section-people',
            defaultMessage: 'People',
          })}
        >
          <ListItemLabelValue
            iconLeftNameAndroid="people-outline"
            label={intl.formatMessage({
              id: 'suite-modal-organization-bookings-booking-create-book-by',
              defaultMessage: 'Booker',
            })}
            value={getUserFullNameWithCompanyName(intl, booking.userOwner, booking.userOwner?.company)}
          />
        </SectionGroup>
        <SectionInvitees
          booking={booking}
          invitees={form.values.attendees}
          isDisabled={form.isBusy}
          onChange={(attendees) => form.change({ attendees })}
          organizationId={organizationId}
        />
        <MemoField {...form.input('memo')} />
        <SectionPriceChange
          booking={booking}
          canChangeDuration={canChangeDuration && !isOver}
          form={form}
          isPriceTyped={priceKind !== undefined}
        />
      </ModalBodyKeyboardAwareScrollView>
    </>
  );
}
