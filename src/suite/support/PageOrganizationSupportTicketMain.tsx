/*
 * Shows one ticket with its log and a composer for comments, once the ticket is there and the
 * person may see it. The ticket comes from the store or, failing that, from the answer of the
 * page's own request, and that same request serves the absent state and the refreshing of the log.
 * Text, files, sending and removal of comments come from one hook, and the selected comment is
 * shared between the bar and the log.
 */
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { PageBodyKeyboardAvoidingSafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { CommentComposer } from '@/components/comments/CommentComposer';
import { NavBarForComments, useCommentSelection } from '@/components/comments/useCommentSelection';
import { COLUMN } from '@/components/layout/sizes';
import { MediaList } from '@/components/media/MediaList';
import { sharedMedia } from '@/components/media/usePhotoPicker';
import { SectionTitle } from '@/components/sections/SectionTitle';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import type { RecordRequest } from '@/store/useRequest';
import { useRequest } from '@/store/useRequest';
import { NoAccess } from '@/suite/account/NoAccess';
import { RecordAbsent } from '@/suite/account/RecordAbsent';
import { fetchNotificationTicketDismiss, useDismissal } from '@/suite/notifications/dismissals';
import { getIsAdmin } from '@/suite/organizations/selectors';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { getUserLoggedIn } from '@/suite/people/selectors';
import { useUserRef } from '@/suite/people/useUserRef';
import { fetchTicketGet } from './requests';
import { getTicketById } from './selectors';
import { TicketFacts, TicketFields } from './TicketFields';
import { TicketLog } from './TicketLog';
import type { Ticket } from './types';
import { useTicketComments } from './useTicketComments';

type Props = ScreenProps<'PageOrganizationSupportTicketMain'>;

/** A reported problem, for the person who has reported it and the location's administrators. */
export default function PageOrganizationSupportTicketMain({ organizationId, ticketId }: Props) {
  const intl = useIntl();
  const { close } = useScreen();
  const userRef = useUserRef();
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const { request, ticket } = useTicket(ticketId);
  // Stands before the early returns, since hooks have to run in the same order at every render. It
  // therefore also runs for a ticket that turns out to be absent.
  useDismissal(fetchNotificationTicketDismiss({ ticketId }));

  // Has to come before the access check, which reads the requester from the ticket.
  if (!ticket) {
    return (
      <RecordAbsent
        onReturn={close}
        request={request}
        textMissing={intl.formatMessage({ defaultMessage: 'This ticket may not exist.' })}
      />
    );
  }
  // Administrators pass for any ticket, others only when they are its requester. Being the
  // assignee alone isn't enough.
  if (!isAdmin && ticket.userRefRequester !== userRef) return <NoAccess />;
  return <TicketWithLog isAdmin={isAdmin} request={request} ticket={ticket} userRef={userRef} />;
}

/** Also one that has been archived: the list may come later than the ticket, without it, and takes it out of the store. */
function useTicket(ticketId: string) {
  const held = useAppSelector((state) => getTicketById(state, ticketId));
  const request = useRequest(fetchTicketGet, { ticketId });
  // False until the request has been answered, so the first load doesn't set off a second one.
  // True means that the answer came, yet the store has no such ticket.
  const isTakenOut = !held && request.answer !== undefined;
  // Lets the effect call the current refresh without naming it as a dependency, so a new function
  // identity doesn't run the effect again.
  const bringBack = useEffectEvent(request.refresh);
  // Reacts to the flag's change: going from false to true asks once, and nothing more is asked
  // while it stays true. If the ticket returns and is taken out again, the flag changes again and
  // so does the request.
  useEffect(() => {
    if (isTakenOut) void bringBack();
  }, [isTakenOut]);
  // The store's copy goes first. The answer fills the gap until the ticket is back there, so the
  // page doesn't fall to its absent state in between.
  return { request, ticket: held ?? request.answer?.ticket };
}

interface ContentProps {
  isAdmin: boolean;
  request: RecordRequest;
  ticket: Ticket;
  userRef: string;
}

/**
 * Split from the page so that its hooks run only once there is a ticket, and can rely on its id.
 */
function TicketWithLog({ isAdmin, request, ticket, userRef }: ContentProps) {
  const intl = useIntl();
  const user = useAppSelector(getUserLoggedIn);
  const comments = useTicketComments(ticket.id);
  // The bar deletes the selected comment with the same function that the log gets as onDelete, so
  // both ways end in one place.
  const selection = useCommentSelection(comments.remove);
  // Both components take just the ticket, so they can be swapped for each other under one name.
  const Fields = isAdmin ? TicketFields : TicketFacts;
  // Whether a comment can be deleted is decided for each activity: an administrator may delete
  // any, the requester only their own. The files have a list above the composer as long as there
  // are some, where they can be removed or tried again.
  return (
    <>
      <NavBarForComments
        cancelId="NAVBAR_BUTTON_TICKET_ACTIVITY_COMMENT_CANCEL_ANDROID"
        deleteId="NAVBAR_BUTTON_TICKET_ACTIVITY_COMMENT_DELETE_ANDROID"
        selection={selection}
      />
      <PageBodyKeyboardAvoidingSafeAreaViewColumn>
        <TicketLog
          activities={ticket.activities}
          canDelete={(activity) => isAdmin || activity.userRef === userRef}
          onDelete={comments.remove}
          onRefresh={request.refresh}
          onSelect={selection.select}
          refreshing={request.isRefreshing}
          selectedId={selection.selectedId}
        >
          <SectionTitle isSmall label={`#${ticket.number}`} noMarginTop />
          <Fields ticket={ticket} />
        </TicketLog>
        <View style={styles.composer}>
          {comments.files.items.length > 0 && (
            <MediaList
              isDisabled={comments.files.isSending}
              items={comments.files.items}
              onRemove={comments.files.remove}
              onRetry={comments.files.retry}
            />
          )}
          <CommentComposer
            imagePickerConfig={sharedMedia}
            isLoading={comments.isSending}
            onChange={comments.setText}
            onMediaUpload={comments.files.send}
            onSubmit={comments.sendText}
            placeholder={intl.formatMessage({
              id: 'suite-page-organization-stream-activity-main-comment-placeholder',
              defaultMessage: 'Add a comment...',
            })}
            text={comments.text}
            userName={getUserFullNameForMembershipActivated(intl, user)}
            userPhotoUrl={user?.photoUrl}
          />
        </View>
      </PageBodyKeyboardAvoidingSafeAreaViewColumn>
    </>
  );
}

const styles = StyleSheet.create({ composer: COLUMN });
