import { PageBodyErrorNoPermission } from '../../components/bodies/PageBodyError';
import { useAppSelector } from '../../store/store';
import { getIsSignedIn } from '../people/selectors';
import { PageBodyLoginRequired } from './sign-in/PageBodyLoginRequired';

/** Stands in place of a feature that isn't open to this person; somebody signed out may yet turn out to be a member. */
export function NoAccess() {
  const isSignedIn = useAppSelector(getIsSignedIn);
  return isSignedIn ? <PageBodyErrorNoPermission /> : <PageBodyLoginRequired />;
}
