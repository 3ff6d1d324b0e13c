/*
 * Shows one event with its bar, its people and a footer, and lets it be deleted. The event is
 * requested on opening and again when the page reappears, but what is drawn comes from the store
 * first, so changes made elsewhere in the app show at once. The request is passed on to the people
 * and the footer, which need to know whether an answer has come. A running deletion, an absent
 * event and a lack of access each replace the content, checked in that order.
 */
import { useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { SectionRecord } from '@/components/sections/SectionRecord';
import { TextDescription } from '@/components/texts/TextDescription';
import type { ScreenProps } from '@/navigation/table';
import { useReappeared } from '@/navigation/useScreen';
import { isRecordMissing } from '@/store/errors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { NoAccess } from '@/suite/account/NoAccess';
import { fetchNotificationEventDismiss, useDismissal } from '@/suite/notifications/dismissals';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { useRecordDeletion } from '@/suite/organizations/useRecordDeletion';
import { useNow } from '@/utils/useNow';
import { EventAbsent } from './EventAbsent';
import { EventBar } from './EventBar';
import { EventFooter } from './EventFooter';
import { EventPeople } from './EventPeople';
import { getEventInterval } from './interval-labels';
import { fetchEventDelete, fetchEventGet, fetchEventTranslation } from './requests';
import { getEventById, getHasEventAccess } from './selectors';
import type { Event } from './types';

export default function PageOrganizationEventDetails(props: ScreenProps<'PageOrganizationEventDetails'>) {
  const { eventId, organizationId } = props;
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const organization = useOrganization(organizationId);
  const { networkRef: networkId } = organization;
  const request = useRequest(fetchEventGet, { eventId });
  // Whoever has just cancelled their ticket leaves a free place.
  useReappeared(request.refresh);
  // The store's copy comes first, the request's answer second. The answer doesn't count once the
  // request has failed because the record is missing; otherwise a deleted event would live on in
  // an earlier answer.
  const held = useAppSelector((state) => getEventById(state, eventId));
  // The lists drop what none of them shows, such as an event that a link has opened.
  const event = held ?? (isRecordMissing(request.error) ? undefined : request.answer?.event);
  // Runs before the check for an absent event, as hooks can't follow an early return, so the
  // selector has to cope with undefined.
  const hasAccess = useAppSelector((state) => getHasEventAccess(state, organizationId, event));
  useDismissal(fetchNotificationEventDismiss({ eventId, networkId }));
  // Deleting has two steps: the bar calls deletion.ask, which has these texts for its question,
  // and the request goes out through the function given last.
  const deletion = useRecordDeletion(
    {
      text: intl.formatMessage({
        id: 'alert-confirmation-organization-event-delete-text',
        defaultMessage: 'Are you sure you want to delete this event? This action is irreversible.',
      }),
      title: intl.formatMessage({
        id: 'alert-confirmation-organization-event-delete-title',
        defaultMessage: 'Delete Event',
      }),
    },
    () => dispatch(fetchEventDelete({ eventId })),
  );

  // Comes before the check for the event, so that one that vanishes from the store while it is
  // being deleted leaves a loader and not the page for an absent event.
  if (deletion.isRunning) return <PageBodyLoader />;
  if (!event) return <EventAbsent request={request} />;
  // The bar stays even without access; just the body gives way to NoAccess. An event held in the
  // store is drawn before the request is answered, and isUnknown tells the footer so for as long
  // as there is no answer.
  return (
    <>
      <EventBar event={event} onDelete={deletion.ask} organization={organization} />
      {hasAccess ? (
        <PageBodySafeAreaViewColumn endsInScroll={event.applicationType === 'none'}>
          <EventPeople eventId={eventId} organization={organization} request={request}>
            <EventHead event={event} />
          </EventPeople>
          <EventFooter
            event={event}
            isLoading={request.isLoading}
            isUnknown={!request.answer}
            organization={organization}
          />
        </PageBodySafeAreaViewColumn>
      ) : (
        <NoAccess />
      )}
    </>
  );
}

/**
 * Handed to EventPeople as its children, so it scrolls away with the list.
 */
function EventHead({ event }: { event: Event }) {
  const intl = useIntl();
  const now = useNow();
  const { cancelDate, description, id: eventId, imageUrl, locale, location, title } = event;
  // A cancelled event keeps its place, time and description and gains a notice. The translation is
  // fetched through a function that takes the wanted locale, so the text component decides when to
  // ask.
  return (
    <SectionRecord
      id={title}
      kind="event"
      notice={cancelDate ? intl.formatMessage({ defaultMessage: 'Event is canceled.' }) : undefined}
      place={location?.trim()}
      time={getEventInterval(intl, event, now)}
      title={title}
      url={imageUrl}
    >
      <TextDescription fetchTranslationGet={(to) => fetchEventTranslation({ eventId, locale: to })} locale={locale}>
        {description}
      </TextDescription>
    </SectionRecord>
  );
}
