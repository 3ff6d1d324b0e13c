/*
 * Shows a ticket's type, text, status and assignee in two forms: plain values for reading, and
 * selects that send a request for each change. Neither form keeps a choice of its own, since what
 * is shown comes from the ticket that is passed in. The text is drawn by the same component in
 * both. The assignee is a section with a link to the profile in the first form, and one more
 * select in the second, where the location's administrators are offered.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ButtonFullUser } from '@/components/buttons/ButtonFull';
import { useErrorAlert } from '@/components/helpers/useErrorAlert';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { TextMarkdown } from '@/components/texts/TextMarkdown';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { type Thunk, useAppDispatch, useAppSelector } from '@/store/store';
import { useRequestLater } from '@/store/useRequest';
import { fetchOrganizationMembershipsGet } from '@/suite/community/requests';
import { getCommunityUsersByOrganizationId } from '@/suite/community/selectors';
import { isMembershipAdmin } from '@/suite/organizations/rules';
import { getSortedUsers, getUserFullNameForMembershipActivated } from '@/suite/people/names';
import type { User } from '@/suite/people/types';
import { fetchTicketUpdateAssignee, fetchTicketUpdateStatus, fetchTicketUpdateType } from './requests';
import { TicketStatusBadge } from './TicketStatusBadge';
import { getTicketStatusTranslated, getTicketTypeTranslated, ticketStatuses, ticketTypes } from './texts';
import type { Ticket } from './types';

interface Props {
  ticket: Ticket;
}

/** What a ticket is about and how far it is, for whoever has reported it. */
export function TicketFacts({ ticket: { description, status, type, userAssignee } }: Props) {
  const intl = useIntl();
  // Without an assignee the whole section is left out, title included, whereas the form for
  // administrators keeps its row and shows "Not Selected".
  return (
    <>
      <SectionGroup hideMarginTop>
        <ListItemLabelValue
          isBorderBottom
          label={intl.formatMessage({ defaultMessage: 'Type' })}
          value={getTicketTypeTranslated(intl, type)}
        />
        <Description>{description}</Description>
        <ListItemLabelValue
          label={intl.formatMessage({ defaultMessage: 'Status' })}
          renderValue={() => <TicketStatusBadge status={status} />}
          value={getTicketStatusTranslated(intl, status)}
        />
      </SectionGroup>
      {userAssignee && <SectionAssignee user={userAssignee} />}
    </>
  );
}

/** The same for administrators, who can change all but the text. */
export function TicketFields({ ticket }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const alertError = useErrorAlert();
  const { description, id: ticketId, status, type } = ticket;
  // Each choice is sent, also while another is on its way: the last one counts.
  const change = (request: Thunk<Promise<unknown>>) => void dispatch(request).catch(alertError);
  // What is selected is read straight from the ticket and not from local state, so a failed
  // request leaves nothing to roll back here: the error is alerted and that is all.
  return (
    <SectionGroup hideMarginTop>
      <ListItemSelect
        isBorderBottom
        isPaddingLeftAndroid
        items={getSelectItems(ticketTypes, (value) => getTicketTypeTranslated(intl, value))}
        label={intl.formatMessage({ defaultMessage: 'Type' })}
        modeAndroid="dialog"
        onChange={(value) => change(fetchTicketUpdateType({ ticketId, type: value }))}
        selected={type}
      />
      <Description>{description}</Description>
      <ListItemSelect
        iconLeftNameAndroid="label-outline"
        isBorderBottom
        items={getSelectItems(ticketStatuses, (value) => getTicketStatusTranslated(intl, value))}
        label={intl.formatMessage({ defaultMessage: 'Status' })}
        modeAndroid="dialog"
        onChange={(value) => change(fetchTicketUpdateStatus({ status: value, ticketId }))}
        renderItem={({ value }) => <TicketStatusBadge status={value} />}
        renderValue={() => <TicketStatusBadge status={status} />}
        selected={status}
      />
      <SelectAssignee
        onChange={(userRefAssignee) => change(fetchTicketUpdateAssignee({ ticketId, userRefAssignee }))}
        ticket={ticket}
      />
    </SectionGroup>
  );
}

/**
 * The text is Markdown, which needs a component of its own, so it is rendered in the label's place
 * at full width instead of being passed as a plain label or value.
 */
function Description({ children }: { children: string }) {
  return (
    <ListItemLabelValue
      isBorderBottom
      isPaddingLeftAndroid
      renderLabel={() => (
        <View style={styles.description}>
          <TextMarkdown isLarge selectable>
            {children}
          </TextMarkdown>
        </View>
      )}
    />
  );
}

/** Whoever runs the location can take a ticket on, and whoever has it now is offered too. */
function SelectAssignee({ onChange, ticket }: Props & { onChange: (userRef: string | null) => void }) {
  const intl = useIntl();
  const { organizationRef: organizationId, userAssignee, userRefAssignee } = ticket;
  // As long as the store has no members of this location, the select offers just "Not Selected"
  // and the present assignee, if there is one.
  const request = useRequestLater(fetchOrganizationMembershipsGet, { organizationId });
  // The filter stands outside the selector because it makes a new array each time: returned from
  // the selector, that would look like a change at every store update and render this again for
  // nothing. The present assignee is left out here, since the next step adds them.
  const administrators = useAppSelector((state) => getCommunityUsersByOrganizationId(state, organizationId)).filter(
    ({ id, membership }) => isMembershipAdmin(membership) && id !== userAssignee?.id,
  );
  // With administrators 3 and 7 and the ticket held by 7, the filter leaves 3 and this adds 7
  // once; otherwise two items would share the key 7. An assignee who is no administrator any
  // longer is added as well, so the selected value stays among the items. Sorting comes last, so
  // the assignee takes their place in the order instead of the end.
  const users: User[] = getSortedUsers([...administrators, ...(userAssignee ? [userAssignee] : [])]);
  // Nobody is null throughout: as the value of the first entry, as what a missing reference
  // becomes for selected, and as what onChange sends when the assignee is taken away.
  return (
    <ListItemSelect
      isPaddingLeftAndroid
      items={[
        { key: 'none', label: intl.formatMessage({ defaultMessage: 'Not Selected' }), value: null },
        ...users.map((user) => ({
          key: user.id,
          label: getUserFullNameForMembershipActivated(intl, user),
          value: user.id,
        })),
      ]}
      label={intl.formatMessage({ defaultMessage: 'Assignee' })}
      modeAndroid="dialog"
      onChange={onChange}
      request={request}
      selected={userRefAssignee ?? null}
    />
  );
}

/**
 * Takes a user and not a ticket, so the caller has to make sure that there is one. The link and
 * the tap both lead to that person's profile.
 */
function SectionAssignee({ user }: { user: User }) {
  const intl = useIntl();
  const { openPage } = useScreen();
  return (
    <>
      <SectionTitle isSmall label={intl.formatMessage({ defaultMessage: 'Assignee' })} />
      <SectionGroup hideMarginTop>
        <ButtonFullUser
          href={getHref('PageProfileUserMain', { userId: user.id })}
          label={getUserFullNameForMembershipActivated(intl, user)}
          onTap={() => openPage('PageProfileUserMain', { userId: user.id })}
          photoUrl={user.photoUrl}
        />
      </SectionGroup>
    </>
  );
}

/**
 * The full width lets long Markdown use the whole row before it wraps.
 */
const styles = StyleSheet.create({ description: { paddingVertical: 8, width: '100%' } });
