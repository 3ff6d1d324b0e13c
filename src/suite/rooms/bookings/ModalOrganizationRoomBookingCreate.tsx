import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '../../../components/bodies/ModalBodyScrollView';
import { PageBodyError } from '../../../components/bodies/PageBodyError';
import { PageBodyLoader } from '../../../components/bodies/PageBodyLoader';
import { ButtonBigPrimary } from '../../../components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '../../../components/buttons/ButtonsFooterWrapper';
import { ListItemSelect } from '../../../components/list-items/ListItemSelect';
import { SectionGroup } from '../../../components/sections/SectionGroup';
import { useAppSelector } from '../../../store/store';
import { useRequest } from '../../../store/useRequest';
import { fetchOrganizationMembershipsGet } from '../../community/requests';
import type { CommunityUser } from '../../community/selectors';
import { getIsAdmin, getOrganizationById } from '../../organizations/selectors';
import type { Organization } from '../../organizations/types';
import { getUserFullNameForMembershipActivated, getUserFullNameWithCompanyName } from '../../people/names';
import { isFullDayInMinutes } from '../booking-times';
import { getRoomById } from '../selectors';
import type { Room } from '../types';
import { CreationFailure, CreationSuccess } from './form/CreationOutcome';
import { getInviteeCandidates } from './form/invitees';
import { SectionInvitees } from './form/SectionInvitees';
import { SectionPayment } from './form/SectionPayment';
import { SectionTime } from './form/SectionTime';
import { MemoField, TitleField } from './form/TextFields';
import { type BookingTimes, getInitRoomBookingTimeValues, getTimeBounds } from './form/times';
import { type BookingCreation, useBookingCreation } from './form/useBookingCreation';
import { getRoomBookingCreateButtonLabel, isBalanceCreditsValid, isCreditsQuoteValid } from './prices';

interface Props {
  bookingInitialDurationMsec: number;
  /** The start that was tapped. */
  date: number;
  organizationId: string;
  roomId: string;
}

export default function ModalOrganizationRoomBookingCreate(props: Props) {
  const { bookingInitialDurationMsec, date, organizationId, roomId } = props;
  const organization = useAppSelector((state) => getOrganizationById(state, organizationId));
  const room = useAppSelector((state) => getRoomById(state, roomId));
  if (!organization || !room) return <PageBodyError />;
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
  useRequest(fetchOrganizationMembershipsGet, { includeCompanies: true, organizationId: organization.id });
  const creation = useBookingCreation({ organization, room, times });
  const { book, change, form, isBusy, isCheckInDue, payment, people } = creation;
  const { paymentMethod, priceCredits, priceMoney, userRefOwner } = form.values;

  if (payment.state === 'paying') {
    return <PageBodyLoader description={intl.formatMessage({ defaultMessage: 'Payment is processing...' })} />;
  }
  if (payment.state === 'failed') return <CreationFailure {...creation} />;
  if (payment.state === 'paid' || isCheckInDue) return <CreationSuccess {...creation} />;

  const areTimesFixed = isBusy || (!isAdmin && isFullDayInMinutes(room.minimumTime));
  const canPay =
    paymentMethod !== undefined &&
    isBalanceCreditsValid(priceCredits, paymentMethod) &&
    (room.priceCredits === 0 || isCreditsQuoteValid(paymentMethod, organization.id));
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
        {isAdmin && <SectionBooker {...creation} />}
        <SectionInvitees
          candidates={getInviteeCandidates(people, userRefOwner)}
          invitees={form.values.attendees}
          isDisabled={isBusy}
          onChange={(attendees) => form.change({ attendees })}
        />
        <MemoField {...form.input('memo')} isDisabled={isBusy} />
        <SectionPayment creation={creation} isAdmin={isAdmin} organization={organization} room={room} />
      </ModalBodyKeyboardAwareScrollView>
      <ButtonsFooterWrapper>
        <ButtonBigPrimary
          isDisabled={!canPay || !form.canSubmit || isBusy}
          isLoading={form.isBusy}
          label={getRoomBookingCreateButtonLabel({
            bookingPriceCredits: priceCredits,
            bookingPriceMoney: priceMoney,
            intl,
            organization,
            paymentMethod,
          })}
          onTap={book}
        />
      </ButtonsFooterWrapper>
    </ModalBodyColumn>
  );
}

/** Whom an administrator books for. */
function SectionBooker({ change, form, isBusy, people, userRef }: BookingCreation) {
  const intl = useIntl();
  const { userRefOwner } = form.values;
  const choose = (userId: string) => {
    // The same person's ways to pay aren't asked for again.
    if (userId !== userRefOwner) change({ attendees: [], paymentMethod: undefined, userRefOwner: userId });
  };
  const getLabel = (user: CommunityUser) =>
    user.id === userRef
      ? intl.formatMessage(
          { id: 'suite-modal-organization-bookings-booking-create-book-by-me', defaultMessage: '{fullName} (me)' },
          { fullName: getUserFullNameForMembershipActivated(intl, user) },
        )
      : getUserFullNameWithCompanyName(intl, user, user.company);
  return (
    <SectionGroup
      header={intl.formatMessage({
        id: 'suite-modal-organization-bookings-booking-create-section-people',
        defaultMessage: 'People',
      })}
    >
      <ListItemSelect
        iconLeftNameAndroid="people-outline"
        isDisabled={isBusy}
        isSearchBar
        items={people.map((user) => ({ key: user.id, label: getLabel(user), value: user.id }))}
        label={intl.formatMessage({
          id: 'suite-modal-organization-bookings-booking-create-book-by',
          defaultMessage: 'Booker',
        })}
        onChange={choose}
        selected={userRefOwner}
      />
    </SectionGroup>
  );
}
