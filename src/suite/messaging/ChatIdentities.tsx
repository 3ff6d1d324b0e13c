import { intercom } from '@/platform/intercom';
import { useAppSelector } from '@/store/store';
import { getIsNetworkStaff } from '@/suite/organizations/selectors';
import { getUserLoggedIn } from '@/suite/people/selectors';
import { CrispIdentity } from './CrispIdentity';
import { IntercomIdentity } from './IntercomIdentity';

/** Makes the signed-in person known to the chats that are there for them: the service's support, the network's team. */
export function ChatIdentities() {
  const user = useAppSelector(getUserLoggedIn);
  const isStaff = useAppSelector(getIsNetworkStaff);
  const isIntercomEnabled = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig?.intercomEnabled);
  if (!user) return null;
  return (
    <>
      {isStaff && <CrispIdentity key={user.id} user={user} />}
      {isIntercomEnabled && intercom && (
        <IntercomIdentity key={`messenger ${user.id}`} messenger={intercom} user={user} />
      )}
    </>
  );
}
