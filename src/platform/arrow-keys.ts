/** Phones go through what stands there by a swipe. */
export const movedByKeys = (_steps: Record<string, number>): object | undefined => undefined;
