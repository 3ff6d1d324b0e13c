/*
 * Makes the two guides that the service starts with, both of one location and without pictures.
 */
import type { Guide } from '@/suite/information/guides/types';

const createGuides = (): Guide[] => [
  {
    description: 'Lift the lever, wait for the light, press **once**. The grinder is loud before nine.',
    id: 'coffee',
    media: [],
    organizationRef: 'old-brewery',
    title: 'The coffee machine',
  },
  {
    description: 'The yard gate opens with your phone. After 20:00 only the side door does.',
    id: 'evenings',
    media: [],
    organizationRef: 'old-brewery',
    title: 'Evenings and weekends',
  },
];

/**
 * Built anew on each call, so that services don't share guides that requests change.
 */
export const createInformationData = () => ({ guides: createGuides() });
