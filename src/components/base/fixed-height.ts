import { createContext } from 'react';

/** True inside lists that fix the height of their rows. */
export const FixedHeightContext = createContext(false);
