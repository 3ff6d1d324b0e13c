/** Whether the locations offer it. */
export const deskFeatures = { deskBookingEnabled: false };
