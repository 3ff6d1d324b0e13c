/*
 * Lets someone book seats at a desk for one day and pay for them. The outer component finds the
 * organization and the desk in the store, and the inner one takes its form, payment and actions
 * from useDeskBookingCreation. The state of the payment decides what is rendered: a loader, a
 * failure, a success or the form. The payment section and the footer get the same creation object,
 * so they act on one shared state.
 */
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { SectionRecord } from '@/components/sections/SectionRecord';
import { TextDescription } from '@/components/texts/TextDescription';
import { useAppSelector } from '@/store/store';
import { useRequestLater } from '@/store/useRequest';
import { fetchOrganizationMembershipsGet } from '@/suite/community/requests';
import { getCommunityUsersByOrganizationId } from '@/suite/community/selectors';
import { getCreditsEmoji, getIsAdmin, getOrganizationById } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { BookingFooter } from '@/suite/rooms/bookings/form/BookingFooter';
import { CreationFailure, CreationSuccess } from '@/suite/rooms/bookings/form/CreationOutcome';
import { SectionBooker } from '@/suite/rooms/bookings/form/SectionBooker';
import { SectionBookingPayment } from '@/suite/rooms/bookings/form/SectionBookingPayment';
import { getDayLabel } from '@/utils/date-labels';
import { useNow } from '@/utils/useNow';
import { getDeskSeatPriceSentence, getSortedDeskSeats } from '../labels';
import { fetchDeskTranslation } from '../requests';
import { getDeskById, getSeatsInUse } from '../selectors';
import type { Desk } from '../types';
import { SectionSeats } from './form/SectionSeats';
import { useDeskBookingCreation } from './form/useDeskBookingCreation';
import { isDeskRefundPassed } from './rules';

interface Props {
  /** Such as 2025-10-13. Its bookings have to be in the store. */
  date: string;
  deskId: string;
  organizationId: string;
}

/**
 * Relies on the store for the organization and the desk and requests neither, so whoever opens
 * this modal has to have loaded them. If one is missing, an error page appears.
 */
export default function ModalOrganizationDeskBookingCreate({ date, deskId, organizationId }: Props) {
  const organization = useAppSelector((state) => getOrganizationById(state, organizationId));
  const desk = useAppSelector((state) => getDeskById(state, deskId));
  if (!organization || !desk) return <PageBodyError />;
  return <NewBooking date={date} desk={desk} organization={organization} />;
}

interface NewBookingProps {
  date: string;
  desk: Desk;
  organization: Organization;
}

/**
 * Separate from the modal so that its hooks always get an existing desk and organization; hooks
 * couldn't follow the early return above.
 */
function NewBooking({ date, desk, organization }: NewBookingProps) {
  const intl = useIntl();
  const now = useNow();
  const organizationId = organization.id;
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const people = useAppSelector((state) => getCommunityUsersByOrganizationId(state, organizationId));
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationId));
  // Used by the booker section alone, which is rendered for administrators; other members book
  // without the list of people.
  const members = useRequestLater(fetchOrganizationMembershipsGet, { includeCompanies: true, organizationId });
  // Leaves out seats that aren't in use. The same sorted list goes to the creation hook and to the
  // seat section, so both agree on which seats there are and in what order.
  const seats = getSortedDeskSeats(getSeatsInUse(desk));
  const creation = useDeskBookingCreation({ date, desk, organization, seats });
  const { form, isBusy, payment, paymentOptions, userRef, values } = creation;

  // These returns have to stay below all the hooks, which React needs to run in the same order on
  // each render. As this component stays mounted meanwhile, the form's values outlive the loader
  // and are still there if the form comes back.
  if (payment.state === 'paying') {
    return <PageBodyLoader description={intl.formatMessage({ defaultMessage: 'Payment is processing...' })} />;
  }
  // A failure gets the whole creation object, whereas success needs no more than the way to close.
  if (payment.state === 'failed') return <CreationFailure {...creation} />;
  if (payment.state === 'paid') return <CreationSuccess closeWithSurvey={creation.closeWithSurvey} />;

  const { description, id: deskId, imageUrl, locale, title } = desk;
  // Changing the booker clears the payment method in the same step, so a method picked for one
  // person isn't kept for the next. Until the payment options are answered, the price sentence is
  // built from an empty price. The footer is told that the booking is incomplete while no seat is
  // chosen, and gets the desk's own creditsPrice, not multiplied here by the number of seats.
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        <SectionRecord id={deskId} kind="desk" time={getDayLabel(intl, date)} title={title} url={imageUrl}>
          <TextDescription fetchTranslationGet={(to) => fetchDeskTranslation({ deskId, locale: to })} locale={locale}>
            {description}
          </TextDescription>
        </SectionRecord>
        <SectionSeats
          chosen={values.seats}
          date={date}
          isDisabled={isBusy}
          onSeatTap={creation.toggleSeat}
          organizationId={organizationId}
          seats={seats}
        />
        {isAdmin && (
          <SectionBooker
            isDisabled={isBusy}
            onChange={(userId) => form.change({ paymentMethod: undefined, userRefOwner: userId })}
            people={people}
            request={members}
            selected={values.userRefOwner}
            userRef={userRef}
          />
        )}
        <SectionBookingPayment
          checkout={creation}
          isAdmin={isAdmin}
          organizationId={organizationId}
          priceText={getDeskSeatPriceSentence({ creditsEmoji, intl, organization }, paymentOptions.answer?.price ?? {})}
          refundRule={{
            isPassed: isDeskRefundPassed(date, organization, now),
            threshold: 'REFUND_THRESHOLD_ZERO_MINUTES',
          }}
        />
      </ModalBodyKeyboardAwareScrollView>
      <BookingFooter
        checkout={creation}
        isIncomplete={values.seats.length === 0}
        organization={organization}
        priceCredits={desk.creditsPrice}
      />
    </ModalBodyColumn>
  );
}
