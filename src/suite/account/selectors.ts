import type { RootState } from '../../store/store';
import type { User } from './types';

/** A person whose account still exists. */
export const getUserById = ({ usersReducers }: RootState, userId: string | undefined): User | undefined =>
  usersReducers.users.find(({ deleteDate, id }) => id === userId && !deleteDate);
