/** Whether the locations offer it. */
export const supportFeatures = { supportEnabled: false };
