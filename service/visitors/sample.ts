/** Whether the locations offer it. */
export const visitorFeatures = { visitorsEnabled: false };
