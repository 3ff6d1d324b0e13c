/*
 * Heads a booking with its desk and seats, laid out by platform: a single labelled row on Android,
 * a title with a smaller line below it elsewhere.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { TextUniversalMediumHelper } from '@/components/texts/TextUniversalMedium';
import { displayDeskSeatsLabel } from '../labels';
import type { DeskBooking } from '../types';

/** Which desk, and which of its seats. */
export function DeskBookingHead({ deskBooking: { deskTitle, seats } }: { deskBooking: DeskBooking }) {
  const intl = useIntl();
  const seatsLabel = displayDeskSeatsLabel(intl, seats);
  if (Platform.OS === 'android') {
    return <ListItemLabelValue iconLeftNameAndroid="event-seat" label={deskTitle} value={seatsLabel} />;
  }
  // A booking without a desk title gets an empty heading, and its seats are still shown.
  return (
    <>
      <SectionTitle label={deskTitle ?? ''} noMarginTop />
      <TextUniversalMediumHelper>{seatsLabel}</TextUniversalMediumHelper>
    </>
  );
}
