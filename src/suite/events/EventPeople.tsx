/*
 * Draws an event's people as one paged list. The caller's children, the hosts and an
 * administrator's button sit in the list header, the attendees are the rows, and the footer holds
 * the failure of the request. Hosts and attendees come from the same store selection, which isHost
 * splits in two, so a person whose host status changes moves from one group to the other on the
 * next render. Both groups are drawn by Person, which leads to that person's profile page.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ButtonFullUser } from '@/components/buttons/ButtonFull';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { BUTTON_FULL_WITH_PHOTO_HEIGHT, EDGE } from '@/components/layout/sizes';
import { ListFailure } from '@/components/lists/ListFailure';
import { ListPaged } from '@/components/lists/ListPaged';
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
  /** Stands above the people and scrolls with them. */
  children: ReactNode;
  eventId: string;
  organization: Organization;
  /** What asks who is there. */
  request: RecordRequest & { answer?: unknown };
}

/** Who invites, and who comes: the latter only for people of the network. */
export function EventPeople({ children, eventId, organization, request }: Props) {
  // The hooks run before anything is filtered; the request is not started here but handed in, and
  // serves to tell "no hosts" from "not answered yet" and to fill the footer.
  const intl = useIntl();
  const { openModal } = useScreen();
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organization.id));
  // A missing membership and one without a role both come out as false, and such a viewer sees the
  // hosts but no attendees.
  const isInNetwork = useAppSelector((state) =>
    Boolean(getMembershipByOrganizationIdAndUserId(state, organization.id)?.roleType),
  );
  const people = useAppSelector((state) => getEventUsersByEventId(state, eventId));
  const hosts = people.filter(isHost);
  // Emptying the array hides the rows and their title together, since both depend on it. With five
  // people of whom two are hosts, a member gets the title "Attendees (3)", and someone outside the
  // network gets neither title nor rows.
  const attendees = isInNetwork ? people.filter((person) => !isHost(person)) : [];
  const row = { isAdmin, organizationId: organization.id };
  // An administrator sees the "Hosts" title even without hosts, as the button for adding them
  // stands below it. The sentence about missing hosts waits for an answer, or it would show while
  // the hosts are still on their way. Among hosts the last one has no border: with three, indexes
  // 0 and 1 are below 2 and get one. The list is told one fixed height for its rows, so a change
  // to the height of Person has to be made in that constant too.
  return (
    <ListPaged
      getRowHeight={() => BUTTON_FULL_WITH_PHOTO_HEIGHT}
      items={attendees}
      ListFooterComponent={
        <View style={styles.end}>
          <ListFailure request={request} />
        </View>
      }
      ListHeaderComponent={
        <>
          {children}
          {(isAdmin || hosts.length > 0) && <SectionTitle label={intl.formatMessage({ defaultMessage: 'Hosts' })} />}
          {isAdmin && request.answer !== undefined && hosts.length === 0 && (
            <TextUniversalMediumHelper>
              {intl.formatMessage({ defaultMessage: "This event doesn't have hosts." })}
            </TextUniversalMediumHelper>
          )}
          {hosts.map((host, index) => (
            <Person {...row} isBorderBottom={index < hosts.length - 1} key={host.id} person={host} />
          ))}
          {isAdmin && (
            <SectionButton
              iconLeftNameAndroid="add"
              label={intl.formatMessage({ defaultMessage: 'Add Hosts' })}
              onTap={() => openModal('ModalOrganizationEventHostsAdd', { eventId, organization })}
              typeAndroid="filled-tonal"
            />
          )}
          {attendees.length > 0 && (
            <SectionTitle label={`${intl.formatMessage({ defaultMessage: 'Attendees' })} (${attendees.length})`} />
          )}
        </>
      }
      renderRow={({ isBorderBottom, item }) => <Person {...row} isBorderBottom={isBorderBottom} person={item} />}
    />
  );
}

interface PersonProps {
  isAdmin: boolean;
  isBorderBottom: boolean;
  organizationId: string;
  person: EventUser;
}

function Person({ isAdmin, isBorderBottom, organizationId, person: { checkInDate, id, user } }: PersonProps) {
  const intl = useIntl();
  const { colors } = useTheme();
  const { openPage } = useScreen();
  // The same parameters serve the href and the tap, so both lead to one profile.
  const link = { eventUserId: id, organizationId };
  // Being checked in is shown to administrators alone. For others the icon and the value are both
  // false, even when the ticket has a check-in date.
  const isCheckedIn = isAdmin && Boolean(checkInDate);
  return (
    <ButtonFullUser
      href={getHref('PageOrganizationEventUserProfile', link)}
      isBorderBottom={isBorderBottom}
      label={getUserFullNameForMembershipActivated(intl, user)}
      onTap={() => openPage('PageOrganizationEventUserProfile', link)}
      photoUrl={user?.photoUrl ?? null}
      renderIconCustom={({ size }) => isCheckedIn && <MaterialIcon color={colors.green} name="check" size={size} />}
      // The mark says it to whoever sees it.
      renderValue={() => false}
      value={isCheckedIn && intl.formatMessage(checkInTexts.checkedIn)}
    />
  );
}

const styles = StyleSheet.create({ end: { minHeight: EDGE } });
