/*
 * Finds people in the store by id: anyone, whoever is signed in, or the one the network of the
 * build refers to.
 */
import type { RootState } from '../../store/store';
import { getNetworkOfBuild } from '../organizations/selectors';
import type { User } from './types';

const getUsers = ({ usersReducers }: RootState) => usersReducers.users;

/** A person whose account still exists. */
export const getUserById = (state: RootState, userId: string | undefined): User | undefined =>
  getUsers(state).find(({ deleteDate, id }) => id === userId && !deleteDate);

/**
 * Undefined without a `userRef`, but also while that person isn't among the loaded users or has a
 * `deleteDate`.
 */
export const getUserLoggedIn = (state: RootState) => getUserById(state, state.settingsReducers.userRef);

/** Also one whose account has been deleted. */
export function getUserProductAdmin(state: RootState): User | undefined {
  const network = getNetworkOfBuild(state);
  return network && getUsers(state).find(({ id }) => id === network.userRef);
}
