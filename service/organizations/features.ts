import { benefitFeatures } from '../benefits/sample';
import { billFeatures } from '../bills/sample';
import { creditFeatures } from '../credits/sample';
import { deskFeatures } from '../desks/sample';
import { doorFeatures } from '../doors/sample';
import { eventFeatures } from '../events/sample';
import { paymentFeatures } from '../payments/sample';
import { roomFeatures } from '../rooms/sample';
import { serviceFeatures } from '../services/sample';
import { streamFeatures } from '../stream/sample';
import { supportFeatures } from '../support/sample';
import { visitorFeatures } from '../visitors/sample';

/** What the sample's locations offer, as each area says. */
export const features = {
  ...benefitFeatures,
  ...billFeatures,
  ...creditFeatures,
  ...deskFeatures,
  ...doorFeatures,
  ...eventFeatures,
  ...paymentFeatures,
  ...roomFeatures,
  ...serviceFeatures,
  ...streamFeatures,
  ...supportFeatures,
  ...visitorFeatures,
};

/** Who sees them, at a new location too. */
export const visibilities = Object.fromEntries(
  Object.entries(features).filter(([name]) => name.endsWith('VisibilityType')),
);
