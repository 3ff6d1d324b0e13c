import { useState } from 'react';
import { useAction } from '@/components/helpers/useAction';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { useUnsavedWork } from '@/components/nav-bars/ScreenFrame';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { MembersChecklist } from '@/suite/community/MembersChecklist';
import { fetchOrganizationMembershipsGet } from '@/suite/community/requests';
import type { CommunityUser } from '@/suite/community/selectors';
import { fetchOrganizationSupportManagersUpdate } from './requests';
import { getManagerCandidates } from './selectors';

/** Chooses who hears of new tickets. */
export default function ModalOrganizationSupportManagersUpdate({ organizationId }: { organizationId: string }) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { close } = useScreen();
  // Only what was tapped here: the rest follows the location's members, who may come later or change meanwhile.
  const [taps, setTaps] = useState<ReadonlyMap<string, boolean>>(new Map());
  useUnsavedWork(taps.size > 0);
  const candidates = useAppSelector((state) => getManagerCandidates(state, organizationId));
  const request = useRequest(fetchOrganizationMembershipsGet, { organizationId });

  const isManager = ({ id, membership }: CommunityUser) => taps.get(id) ?? membership.isSupportManager === true;
  const save = useAction(async () => {
    // The service takes the list for whole: whoever isn't on it is no manager any longer, so it mustn't be an old one.
    await dispatch(fetchOrganizationMembershipsGet({ organizationId }));
    const latest = getManagerCandidates(store.getState(), organizationId);
    const memberships = latest.filter(isManager).map(({ membership }) => membership);
    await dispatch(fetchOrganizationSupportManagersUpdate({ memberships, organizationId }));
    await close();
  });
  return (
    <MembersChecklist
      candidates={candidates}
      isMarked={isManager}
      onMark={(id, isChecked) => setTaps((former) => new Map(former).set(id, isChecked))}
      request={request}
      saveButton={saveButton(
        'NAVBAR_BUTTON_SUPPORT_MANAGERS_UPDATE_SAVE',
        save.run,
        request.answer !== undefined && candidates.length > 0 && !save.isRunning,
      )}
    />
  );
}
