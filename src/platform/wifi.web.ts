/**
 * Both calls reject rather than throw, so callers handle one kind of failure.
 */
export const isWifiAvailable = false;

const unavailable = () => Promise.reject(new Error('A browser has no control over the network.'));

export const getCurrentNetwork = unavailable;
export const joinNetwork = unavailable;
