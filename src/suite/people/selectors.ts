/*
 * Finds the signed-in person through the id in the settings.
 */
import type { RootState } from '@/store/store';
import type { User } from './types';

/** The signed-in person's id. */
export const getUserRef = (state: RootState) => state.settingsReducers.userRef;

/**
 * Goes by the id alone, so it can hold before the person's record is in the store.
 */
export const getIsSignedIn = (state: RootState) => Boolean(getUserRef(state));

/** A person whose account still exists. */
export const getUserById = ({ usersReducers }: RootState, userId: string | undefined): User | undefined =>
  usersReducers.users.find(({ deleteDate, id }) => id === userId && !deleteDate);

export const getUserLoggedIn = (state: RootState) => getUserById(state, getUserRef(state));
