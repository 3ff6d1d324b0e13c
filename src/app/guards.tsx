import type { Surroundings } from '../navigation/surroundings';

/** What must be there before a screen shows, from the areas that know it. */
export const guards: Surroundings['guards'] = {
  login: ({ children }) => children,
  organization: ({ children }) => children,
};
