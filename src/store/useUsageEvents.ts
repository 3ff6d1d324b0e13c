import { useEffect, useEffectEvent, useRef } from 'react';
import { trackAmplitudeEvent, type UsageEvent } from '@/utils/usage-events';
import { useAppStore } from './store';

/** Reports what the signed-in person does: `track('EVENT', { organizationId })`. */
export function useTrackEvent() {
  const store = useAppStore();
  return (eventType: string, props?: UsageEvent['props']) =>
    void trackAmplitudeEvent({ eventType, props, userId: store.getState().settingsReducers.userRef });
}

export type OpenedEvent = `AMPLITUDE_${string}_OPEN${'' | 'ED'}`;

/** Reports once that a screen was opened. Its row names the event, unless only the screen knows what goes with it. */
export function useOpenedEvent(eventType: OpenedEvent, props?: UsageEvent['props']) {
  const track = useTrackEvent();
  // A screen that was covered by the offer to sign in runs its effects again.
  const isReported = useRef(false);
  const onOpened = useEffectEvent(() => {
    if (!isReported.current) track(eventType, props);
    isReported.current = true;
  });
  useEffect(() => onOpened(), []);
}
