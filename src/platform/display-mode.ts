import { createLiveValue } from './live-value';

/**
 * Whether the device serves strangers, at a reception or a room's door: until the app is started anew, nothing that is
 * meant for its owner shows or opens over that.
 */
export const displayMode = createLiveValue(false);
