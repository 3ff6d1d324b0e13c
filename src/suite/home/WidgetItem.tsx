/*
 * Turns a widget record into its card, choosing the component by the record's `type`. Each
 * component works out its texts from the record and the current language, and opens a page or a
 * modal on a tap. Where the time matters, one reading of `useNow` serves the whole card, so its
 * colour and its wording agree. Nothing here catches errors: a damaged record throws while
 * drawing, and the carousel's boundary around each card contains it.
 */
import { useIntl } from 'react-intl';
import { StyledText } from '@/components/texts/StyledText';
import { useScreen } from '@/navigation/useScreen';
import { displayDeskSeatsLabel } from '@/suite/desks/labels';
import { getEventShortInterval, isEventNow } from '@/suite/events/interval-labels';
import { displayPrice } from '@/suite/payments/money';
import { getRoomBookingInterval, getRoomBookingTitle, isRoomBookingNow } from '@/suite/rooms/bookings/labels';
import { capitalize, getDayLabel } from '@/utils/date-labels';
import { isDatePast, parseDateToTimestamp } from '@/utils/dates';
import { formatDateTimeRelative } from '@/utils/time-formats';
import { useNow } from '@/utils/useNow';
import { WidgetCard } from './WidgetCard';
import { WidgetProductUpdate } from './WidgetProductUpdate';
import type { Widget } from './widget-items';

/**
 * Picks the one member of the union with this `type`, so that each component sees only the fields
 * its kind has.
 */
type WidgetOf<Type extends Widget['type']> = Extract<Widget, { type: Type }>;

/** The card of whatever needs attention. A tap opens it. */
export function WidgetItem({ widget }: { widget: Widget }) {
  // Checking `type` also narrows the record, which is what lets it be spread into the component. A
  // new kind of widget needs its own case here, or its page in the carousel stays empty.
  switch (widget.type) {
    case 'WIDGET_ITEM_TYPE_BILL':
      return <WidgetBill {...widget} />;
    case 'WIDGET_ITEM_TYPE_BOOKING':
      return <WidgetRoomBooking {...widget} />;
    case 'WIDGET_ITEM_TYPE_DESK_BOOKING':
      return <WidgetDeskBooking {...widget} />;
    case 'WIDGET_ITEM_TYPE_EVENT_USER':
      return <WidgetEventUser {...widget} />;
    case 'WIDGET_ITEM_TYPE_PRODUCT_UPDATE':
      return <WidgetProductUpdate {...widget} />;
    case 'WIDGET_ITEM_TYPE_VISIT':
      return <WidgetVisit {...widget} />;
  }
}

function WidgetBill({ bill }: WidgetOf<'WIDGET_ITEM_TYPE_BILL'>) {
  const intl = useIntl();
  const { openPage } = useScreen();
  // `companyRef` decides whose bill it is: with one the company pays, without one the person does.
  const { amount, companyRef, currencyCode, id, organizationRef, title } = bill;
  return (
    <WidgetCard
      line1={
        companyRef
          ? intl.formatMessage({ defaultMessage: 'Pay Company Bill' })
          : intl.formatMessage({ defaultMessage: 'Pay Personal Bill' })
      }
      line2={title}
      line3={displayPrice(amount, currencyCode, intl.locale)}
      onTap={() => openPage('PageOrganizationMembershipBillMain', { billId: id, organizationId: organizationRef })}
    />
  );
}

function WidgetRoomBooking({ roomBooking, timezoneId }: WidgetOf<'WIDGET_ITEM_TYPE_BOOKING'>) {
  const intl = useIntl();
  const { openPage } = useScreen();
  // The same moment goes into the highlight and the interval below.
  const now = useNow();
  // The time zone comes beside the booking and not within it, and the interval needs both.
  const { id, organizationRef, roomTitle } = roomBooking;
  return (
    <WidgetCard
      isNow={isRoomBookingNow(roomBooking, now)}
      line1={getRoomBookingTitle(intl, roomBooking)}
      line2={roomTitle}
      line3={getRoomBookingInterval(intl, roomBooking, timezoneId, now)}
      onTap={() => openPage('PageOrganizationRoomBookingDetails', { bookingId: id, organizationId: organizationRef })}
    />
  );
}

function WidgetDeskBooking({ deskBooking }: WidgetOf<'WIDGET_ITEM_TYPE_DESK_BOOKING'>) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const { date, deskTitle, id, organizationRef, seats } = deskBooking;
  // No `isNow` here: the card names a day and no hours, so it is never highlighted. A desk without
  // a title gives an empty first line, as `line1` has to be a string.
  return (
    <WidgetCard
      line1={deskTitle ?? ''}
      line2={displayDeskSeatsLabel(intl, seats)}
      line3={getDayLabel(intl, date)}
      onTap={() =>
        openPage('PageOrganizationDeskBookingDetails', { deskBookingId: id, organizationId: organizationRef })
      }
    />
  );
}

function WidgetEventUser({ event, eventUser }: WidgetOf<'WIDGET_ITEM_TYPE_EVENT_USER'>) {
  const intl = useIntl();
  // The pass takes the event and the person's place in it whole, where the bill and the bookings
  // pass only ids.
  const { openModal } = useScreen();
  const now = useNow();
  return (
    <WidgetCard
      isNow={isEventNow(event, now)}
      line1={event.title}
      line2={event.location}
      line3={getEventShortInterval(intl, event, now)}
      onTap={() => openModal('ModalOrganizationEventPass', { event, eventUser })}
    />
  );
}

function WidgetVisit({ organization, userHost, visit }: WidgetOf<'WIDGET_ITEM_TYPE_VISIT'>) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const now = useNow();
  const { checkInDate, code, date } = visit;
  // Goes into a translated sentence as an element, so the message becomes a list of parts, and
  // React wants a key on it.
  const visitCode = (
    <StyledText key="code" material="textAppearanceLabelLarge">
      {code}
    </StyledText>
  );
  // Three states in order: not checked in shows the code for checking in; checked in shows it
  // again for checking out, if the location has that enabled; otherwise the code has no more use
  // and is left out.
  const getCodeHint = () => {
    if (!checkInDate) return intl.formatMessage({ defaultMessage: 'Use {visitCode} to check in' }, { visitCode });
    return organization.visitorsCheckOutEnabled
      ? intl.formatMessage({ defaultMessage: 'Use {visitCode} to check out' }, { visitCode })
      : intl.formatMessage({ defaultMessage: 'Checked in' });
  };
  // Either the planned time or the check-in starts the visit. For one at 15:00, a check-in at
  // 14:50 already turns it green, and at 15:05 it is in progress even without one, while the
  // second line still asks for the code. Before both, the third line tells the time left.
  const isNow = isDatePast(date, now) || Boolean(checkInDate);
  return (
    <WidgetCard
      isNow={isNow}
      line1={intl.formatMessage(
        { defaultMessage: 'Visit to {organizationTitle}' },
        { organizationTitle: organization.title },
      )}
      line2={getCodeHint()}
      line3={
        isNow
          ? intl.formatMessage({ defaultMessage: 'Visit in progress' })
          : capitalize(formatDateTimeRelative(parseDateToTimestamp(date), intl.formatRelativeTime, now))
      }
      onTap={() => openModal('ModalOrganizationVisit', { organization, userHost, visit })}
    />
  );
}
