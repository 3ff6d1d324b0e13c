/** Whether the locations offer it. */
export const benefitFeatures = { benefitsEnabled: false };
