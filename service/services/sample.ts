/** Whether the locations offer it. */
export const serviceFeatures = { servicesEnabled: false };
