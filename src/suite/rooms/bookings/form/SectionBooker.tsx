/*
 * Lets an administrator choose the person a booking is for, from a searchable list. The choice is
 * held by the caller: `selected` comes in and `onChange` reports a new id, so the list shows
 * another person only once the caller has taken it over. Picking the selected person again reports
 * nothing.
 */
import { useIntl } from 'react-intl';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { ItemsRequest } from '@/store/useRequest';
import type { CommunityUser } from '@/suite/community/selectors';
import { getUserFullNameForMembershipActivated, getUserFullNameWithCompanyName } from '@/suite/people/names';

interface Props {
  /**
   * Locks the choice, for instance while the booking is being sent.
   */
  isDisabled: boolean;
  onChange: (userId: string) => void;
  /**
   * Shown in the order given. Their ids serve as key and value, so nobody should appear twice.
   */
  people: readonly CommunityUser[];
  /** What loads them. */
  request: ItemsRequest;
  /**
   * The id of a user, matched against the values of the items.
   */
  selected: string;
  /** The signed-in person. */
  userRef: string;
}

/** Whom an administrator books a room or a desk for. */
export function SectionBooker({ isDisabled, onChange, people, request, selected, userRef }: Props) {
  const intl = useIntl();
  // The signed-in person is marked, as in "Ann Lee (me)", and goes without a company. Others are
  // named with their company, which helps to tell people of the same name apart.
  const getLabel = (user: CommunityUser) =>
    user.id === userRef
      ? intl.formatMessage(
          { id: 'suite-modal-organization-bookings-booking-create-book-by-me', defaultMessage: '{fullName} (me)' },
          { fullName: getUserFullNameForMembershipActivated(intl, user) },
        )
      : getUserFullNameWithCompanyName(intl, user, user.company);
  // The labels are worked out for everybody on each render, so they follow changes to the people
  // and to the language.
  return (
    <SectionGroup
      header={intl.formatMessage({
        id: 'suite-modal-organization-bookings-booking-create-section-people',
        defaultMessage: 'People',
      })}
    >
      <ListItemSelect
        iconLeftNameAndroid="people-outline"
        isDisabled={isDisabled}
        isSearchBar
        items={people.map((user) => ({ key: user.id, label: getLabel(user), value: user.id }))}
        label={intl.formatMessage({
          id: 'suite-modal-organization-bookings-booking-create-book-by',
          defaultMessage: 'Booker',
        })}
        // The same person's ways to pay aren't asked for again.
        onChange={(userId) => userId !== selected && onChange(userId)}
        request={request}
        selected={selected}
      />
    </SectionGroup>
  );
}
