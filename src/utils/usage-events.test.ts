/*
 * Sends usage events through a mocked `fetch`, then checks the request that was handed to it and
 * that a rejected one is swallowed.
 */
import whiteLabel from '../../config/white-label.json';
import { trackAmplitudeEvent } from './usage-events';

// Without a token `trackAmplitudeEvent` returns before it calls `fetch`, and the first test would
// find no request.
jest.mock('./environment', () => ({ amplitudeToken: 'token-of-this-build' }));

const fetchMock = jest.spyOn(globalThis, 'fetch');

test('an event carries the version, who sent it and what they were looking at, and no cookie', async () => {
  fetchMock.mockResolvedValue(new Response());
  await trackAmplitudeEvent({ eventType: 'EVENT_OPENED', props: { eventId: 'e1' }, userId: 'u1' });

  const [, init] = fetchMock.mock.lastCall ?? [];
  expect(init?.credentials).toBe('omit');
  // The id is random and the time is the present, so only their types are compared.
  expect(JSON.parse(String(init?.body))).toEqual({
    api_key: 'token-of-this-build',
    events: [
      {
        device_id: expect.any(String),
        event_properties: { app_version: whiteLabel.version },
        event_type: 'EVENT_OPENED',
        time: expect.any(Number),
        user_id: 'u1',
        user_properties: { eventId: 'e1' },
      },
    ],
  });
});

test('a failure reaches nobody', async () => {
  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  await expect(trackAmplitudeEvent({ eventType: 'EVENT_OPENED' })).resolves.toBeUndefined();
});
