import { v4 as createId } from 'uuid';
import whiteLabel from '../../config/white-label.json';
import { amplitudeToken } from './environment';

const url = 'https://api2.amplitude.com/2/httpapi';

export interface UsageEvent {
  eventType: string;
  /** What the person was looking at; kept with the person, not with the event. */
  props?: Record<string, number | string | null | undefined>;
  userId?: string | null;
}

/** Stands for whoever isn't signed in, until the app is closed. */
let anonymousId: string | undefined;

/** Reports what was opened or tapped. Nobody waits for it, and an event that can't be sent is lost. */
export async function trackAmplitudeEvent({ eventType, props = {}, userId }: UsageEvent) {
  if (!amplitudeToken) return;
  anonymousId ??= createId();
  const event = {
    device_id: anonymousId,
    event_properties: { app_version: whiteLabel.version },
    event_type: eventType,
    time: Date.now(),
    user_id: userId ?? undefined,
    user_properties: props,
  };
  try {
    await fetch(url, {
      body: JSON.stringify({ api_key: amplitudeToken, events: [event] }),
      credentials: 'omit',
      headers: { 'Content-Type': 'application/json' },
      method: 'POST',
    });
  } catch {
    // Usage events are no concern of the person's.
  }
}
