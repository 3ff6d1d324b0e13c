export const isWifiAvailable = false;

const unavailable = () => Promise.reject(new Error('A browser has no control over the network.'));

export const getCurrentNetwork = unavailable as () => Promise<string>;
export const joinNetwork = unavailable as (name: string, password?: string, isWep?: boolean) => Promise<void>;
