import { PageBodyError, PageBodyErrorNoPermission } from '@/components/bodies/PageBodyError';
import { useAppSelector } from '@/store/store';
import { getIsSignedIn } from '@/suite/people/selectors';
import { PageBodyLoginRequired } from './sign-in/PageBodyLoginRequired';

interface Props {
  /** What the signed-in person reads, when it isn't about their permission. */
  text?: string;
}

/** Stands in place of a feature that isn't open to this person; somebody signed out may yet turn out to be a member. */
export function NoAccess({ text }: Props) {
  const isSignedIn = useAppSelector(getIsSignedIn);
  if (!isSignedIn) return <PageBodyLoginRequired />;
  return text ? <PageBodyError text={text} /> : <PageBodyErrorNoPermission />;
}
