/** Whether the locations offer it. */
export const streamFeatures = { streamEnabled: false };
