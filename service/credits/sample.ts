/** Whether the locations offer it. */
export const creditFeatures = { chargeCardEnabled: false, creditsEnabled: true };
