/*
 * Shows an event's title, its place if it has one, and its time as a label worked out from the
 * current moment.
 */
import { useIntl } from 'react-intl';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { TextUniversalMediumHelper } from '@/components/texts/TextUniversalMedium';
import { isFilled } from '@/utils/checks';
import { useNow } from '@/utils/useNow';
import { getEventInterval } from './interval-labels';
import type { Event } from './types';

/** What a ticket is for, where and when. */
export function EventTitle({ event }: { event: Event }) {
  const intl = useIntl();
  const now = useNow();
  // One flag decides both the place line and the indent of the time below it, so that on Android
  // the time lines up under the place's text and isn't indented when no icon stands above it.
  const hasLocation = isFilled(event.location);
  return (
    <>
      <SectionTitle label={event.title} noMarginTop />
      {hasLocation && (
        <TextUniversalMediumHelper iconLeftNameAndroid="place">{event.location}</TextUniversalMediumHelper>
      )}
      <TextUniversalMediumHelper isPaddingLeftAndroid={hasLocation}>
        {getEventInterval(intl, event, now)}
      </TextUniversalMediumHelper>
    </>
  );
}
