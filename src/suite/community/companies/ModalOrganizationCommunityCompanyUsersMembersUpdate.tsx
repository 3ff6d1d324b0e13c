/*
 * Shows the location's people who aren't in this company yet as a checklist, and adds the marked
 * ones on saving. Marks are kept as user ids apart from the people themselves, who come from the
 * store and may change while the modal is open. Saving brings the two together again.
 */
import { useState } from 'react';
import { useAction } from '@/components/helpers/useAction';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { useUnsavedWork } from '@/components/nav-bars/ScreenFrame';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { MembersChecklist } from '../MembersChecklist';
import { fetchOrganizationMembershipsGet } from '../requests';
import { getCommunityUsersByOrganizationId } from '../selectors';
import { fetchCompanyMembershipsAdd } from './requests';

interface Props {
  companyId: string;
  organizationId: string;
}

/** Puts members of the location into a company. Whoever has left the location can't be put anywhere. */
export default function ModalOrganizationCommunityCompanyUsersMembersUpdate({ companyId, organizationId }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const [marked, setMarked] = useState<readonly string[]>([]);
  // Counts as unsaved work as soon as one person is marked, and stops doing so when the last mark
  // is removed.
  useUnsavedWork(marked.length > 0);
  const people = useAppSelector((state) => getCommunityUsersByOrganizationId(state, organizationId));
  const request = useRequest(fetchOrganizationMembershipsGet, { includeCompanies: true, organizationId });

  // Members of other companies stay in the list, so saving can also move somebody here from
  // elsewhere.
  const candidates = people.filter(({ membership }) => membership.companyRef !== companyId);
  const save = useAction(async () => {
    // Marks are matched with the present candidates because somebody marked may have joined this
    // company since. With a and b marked and b already in, only a's membership is sent. The
    // request takes membership ids, not the user ids that were marked.
    const chosen = candidates.filter(({ id }) => marked.includes(id));
    await dispatch(
      fetchCompanyMembershipsAdd({ companyId, membershipIds: chosen.map(({ membership }) => membership.id) }),
    );
    await close();
  });
  return (
    <MembersChecklist
      candidates={candidates}
      hasCompanies
      isMarked={({ id }) => marked.includes(id)}
      onMark={(id, isChecked) =>
        setMarked((former) => (isChecked ? [...former, id] : former.filter((other) => other !== id)))
      }
      request={request}
      saveButton={saveButton(
        'NAVBAR_BUTTON_COMPANY_USERS_EDIT_SAVE',
        save.run,
        candidates.length > 0 && !save.isRunning,
      )}
    />
  );
}
