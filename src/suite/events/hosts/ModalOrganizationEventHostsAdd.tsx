/*
 * Lets somebody pick people from an organization's network and make them hosts of one event. The
 * search text feeds a paged list of candidates, a tap on a row adds or removes its id in the
 * choice, and saving sends the whole choice in one request before the modal closes. The choice
 * holds ids alone and lives apart from the pages, so a new search can replace the rows without
 * losing it.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyPages } from '@/components/bodies/PageBodyPages';
import { useAction } from '@/components/helpers/useAction';
import { LIST_ITEM_CHECKBOX_WITH_PHOTO_HEIGHT } from '@/components/layout/sizes';
import { ListItemCheckboxWithPhoto } from '@/components/list-items/ListItemCheckboxWithPhoto';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { useUnsavedWork } from '@/components/nav-bars/ScreenFrame';
import { useScreen } from '@/navigation/useScreen';
import { KeyboardColumn } from '@/platform/keyboard';
import { useAppDispatch, useAppStore } from '@/store/store';
import { useSearchPages } from '@/store/useSearchPages';
import type { Organization } from '@/suite/organizations/types';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { fetchEventUsersHostsAdd } from '../requests';
import { isHost } from '../rules';
import { getEventUsersByEventId } from '../selectors';
import { fetchHostCandidatesGet } from './candidates';

interface Props {
  eventId: string;
  organization: Organization;
}

export default function ModalOrganizationEventHostsAdd({ eventId, organization }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { close } = useScreen();
  // The names follow the requests: networkId fills the path of the candidate search,
  // organizationId goes into the body of the save.
  const { id: organizationId, networkRef: networkId } = organization;
  // Read once, by the state initializer at the first render. The array keeps its content and
  // identity while the modal is mounted, so hosts that reach the store later don't alter the
  // arguments of the running search.
  const [hostIds] = useState(() =>
    getEventUsersByEventId(store.getState(), eventId)
      .filter(isHost)
      .map(({ userRef }) => userRef),
  );
  // Whoever was chosen stays so while others are looked for.
  const [chosenIds, setChosenIds] = useState<readonly string[]>([]);
  useUnsavedWork(chosenIds.length > 0);
  const [searchValue, setSearchValue] = useState('');
  const pages = useSearchPages(fetchHostCandidatesGet, { hostIds, networkId, searchValue }, ({ users }) => users);

  // Closing waits for the request. If the dispatch rejects, close isn't reached, and the modal
  // stays open with the choice as it was.
  const save = useAction(async () => {
    const eventUsers = chosenIds.map((userRef) => ({ role: 'EVENT_ROLE_TYPE_HOST', userRef }) as const);
    await dispatch(fetchEventUsersHostsAdd({ eventId, eventUsers, organizationId }));
    await close();
  });
  // The updater form works on the latest ids, so two quick taps both count even before the next
  // render. From ['a', 'b'], unticking 'a' leaves ['b'].
  const choose = (id: string, isChosen: boolean) =>
    setChosenIds((ids) => (isChosen ? [...ids, id] : ids.filter((other) => other !== id)));
  // The list is keyed by pages.listKey, so React mounts a fresh body when that key changes. The
  // ticks survive this, because they are read from chosenIds and not from the rows.
  return (
    <>
      <NavBarForModals
        onSearchValueChange={setSearchValue}
        rightButtons={[saveButton('NAVBAR_BUTTON_EVENT_HOSTS_ADD_SAVE', save.run, !save.isRunning)]}
        searchBar
        searchValue={searchValue}
      />
      <KeyboardColumn style={{ flex: 1 }}>
        <PageBodyPages
          getRowHeight={() => LIST_ITEM_CHECKBOX_WITH_PHOTO_HEIGHT}
          key={pages.listKey}
          pages={pages}
          renderRow={({ isBorderBottom, item }) => (
            <ListItemCheckboxWithPhoto
              id={item.id}
              isBorderBottom={isBorderBottom}
              isChecked={chosenIds.includes(item.id)}
              label={getUserFullNameForMembershipActivated(intl, item)}
              onChange={choose}
              photoUrl={item.photoUrl}
            />
          )}
          titleEmpty={intl.formatMessage({ id: 'utils-search-nothing-found', defaultMessage: 'Nothing found.' })}
        />
      </KeyboardColumn>
    </>
  );
}
