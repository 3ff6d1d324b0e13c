/** A feature is on in the sample's locations once its pages exist. */
export const features = {
  benefitsEnabled: false,
  chargeCardEnabled: false,
  creditsEnabled: true,
  deskBookingEnabled: false,
  eventsEnabled: false,
  roomBookingEnabled: true,
  servicesEnabled: false,
  streamEnabled: false,
  supportEnabled: false,
  visitorsEnabled: false,
};
