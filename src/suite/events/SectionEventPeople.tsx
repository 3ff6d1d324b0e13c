/*
 * Lists the people of an event as hosts and attendees, both taken from the store and told apart by
 * isHost. What appears depends on who looks: administrators get the section for hosts even when it
 * is empty, with a button to add some, while attendees are there only for viewers whose membership
 * has a role. The request isn't started here; it serves to tell an empty answer from one that
 * hasn't come yet, and to show a failure below the lists.
 */
import { useIntl } from 'react-intl';
import { ButtonFullUser } from '@/components/buttons/ButtonFull';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { ListFailure } from '@/components/lists/ListFailure';
import { SectionButton } from '@/components/sections/SectionButton';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { TextUniversalMediumHelper } from '@/components/texts/TextUniversalMedium';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import type { RecordRequest } from '@/store/useRequest';
import { getIsAdmin, getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { useTheme } from '@/utils/theme';
import { checkInTexts } from './check-in-texts';
import { isHost } from './rules';
import { getEventUsersByEventId } from './selectors';
import type { EventUser } from './types';

interface Props {
  eventId: string;
  organization: Organization;
  /** What asks who is there. */
  request: RecordRequest & { answer?: unknown };
}

/** Who invites, and who comes: the latter only for people of the network. */
export function SectionEventPeople({ eventId, organization, request }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organization.id));
  // A membership alone isn't enough: if it has no roleType, the viewer sees the hosts but neither
  // the attendees nor their number.
  const isInNetwork = useAppSelector((state) =>
    Boolean(getMembershipByOrganizationIdAndUserId(state, organization.id)?.roleType),
  );
  const people = useAppSelector((state) => getEventUsersByEventId(state, eventId));
  const hosts = people.filter(isHost);
  // The exact opposite of the filter for hosts, so nobody is in both lists or in none. With 7
  // people of whom 2 are hosts, the title counts 5 attendees.
  const attendees = people.filter((person) => !isHost(person));
  const list = { isAdmin, organizationId: organization.id };
  return (
    <>
      {(isAdmin || hosts.length > 0) && <SectionTitle label={intl.formatMessage({ defaultMessage: 'Hosts' })} />}
      {isAdmin && request.answer !== undefined && hosts.length === 0 && (
        <TextUniversalMediumHelper>
          {intl.formatMessage({ defaultMessage: "This event doesn't have hosts." })}
        </TextUniversalMediumHelper>
      )}
      <People {...list} people={hosts} />
      {isAdmin && (
        <SectionButton
          iconLeftNameAndroid="add"
          label={intl.formatMessage({ defaultMessage: 'Add Hosts' })}
          onTap={() => openModal('ModalOrganizationEventHostsAdd', { eventId, organization })}
          typeAndroid="filled-tonal"
        />
      )}
      {isInNetwork && attendees.length > 0 && (
        <>
          <SectionTitle label={`${intl.formatMessage({ defaultMessage: 'Attendees' })} (${attendees.length})`} />
          <People {...list} people={attendees} />
        </>
      )}
      <ListFailure request={request} />
    </>
  );
}

interface PeopleProps {
  isAdmin: boolean;
  organizationId: string;
  people: readonly EventUser[];
}

/**
 * Makes one row for each person, which leads to the profile of the ticket: the link carries the id
 * of the event user, not that of the user behind it. An empty list gives no rows, so the hosts can
 * be rendered without a check. The last row has no border; of 3 people, those at index 0 and 1 get
 * one.
 */
function People({ isAdmin, organizationId, people }: PeopleProps) {
  const intl = useIntl();
  const { colors } = useTheme();
  const { openPage } = useScreen();
  return people.map(({ checkInDate, id, user }, index) => {
    const link = { eventUserId: id, organizationId };
    // One flag for both the icon and the text, so that they appear together. Viewers who aren't
    // administrators get neither, even if the person has a check-in date.
    const isCheckInShown = isAdmin && Boolean(checkInDate);
    return (
      <ButtonFullUser
        href={getHref('PageOrganizationEventUserProfile', link)}
        isBorderBottom={index < people.length - 1}
        key={id}
        label={getUserFullNameForMembershipActivated(intl, user)}
        onTap={() => openPage('PageOrganizationEventUserProfile', link)}
        photoUrl={user?.photoUrl ?? null}
        renderIconCustom={isCheckInShown ? () => <MaterialIcon color={colors.green} name="check" /> : undefined}
        value={isCheckInShown ? intl.formatMessage(checkInTexts.checkedIn) : undefined}
      />
    );
  });
}
