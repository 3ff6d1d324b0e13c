import { plain } from '@/store/request';
import type { Choice } from '@/suite/integrations/picks';
import { compareTexts } from '@/utils/search';

type Place = Choice<number>;

/** Of equal names the latest first. */
const comparePlaces = (first: Place, second: Place) => compareTexts(first.name, second.name) || second.id - first.id;

/** The buildings that a location's Kisi account has doors in. */
export const fetchKisiPlacesGet = plain({
  path: '/integrations/kisi/v1.0/places',
  list: 'places',
  query: ({ organizationId }: { organizationId: string }) => ({ organizationRef: organizationId }),
  answer: ({ places }: { places: Place[] }) => [...places].sort(comparePlaces),
});
