/*
 * Lists the network's locations and lets product editors add, delete or take charge of them. The
 * rows come from the store, and the request supplies the loading and error states around them.
 * Others see plain titles, while each row of an editor has a menu whose actions run through one
 * `useAction` of that row. Adding happens in a separate modal.
 */
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonFullListItem } from '@/components/buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '@/components/buttons/ButtonsRowColumn';
import { alertSuccess } from '@/components/feedback/alerts';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { useRowMenu } from '@/components/list-items/useRowMenu';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import {
  fetchOrganizationAddAdmin,
  fetchOrganizationDelete,
  fetchOrganizationsGet,
} from '@/suite/organizations/requests';
import { getIsAdmin, getIsProductEditor, getNetworkId, getOrganizationsOfBuild } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { getUserRef } from '@/suite/people/selectors';

/** The locations of the network. */
export default function PageProductSettingsWorkspaces() {
  const intl = useIntl();
  const isEditor = useAppSelector(getIsProductEditor);
  const networkRef = useAppSelector(getNetworkId);
  const userRef = useAppSelector(getUserRef);
  const organizations = useAppSelector(getOrganizationsOfBuild);
  const request = useRequest(fetchOrganizationsGet, { networkRef, userRef });
  // Full-page states are for an empty list; known rows stay visible during a refresh or after a
  // failure. Loading is tested before the error, so a retry shows the loader rather than the old
  // error. An editor with no locations passes all three tests and gets the page with the add
  // button alone.
  if (organizations.length === 0) {
    if (request.isLoading || request.isRefreshing) return <PageBodyLoader />;
    if (request.error) return <PageBodyError onRetry={request.refresh} />;
    if (!isEditor) return <PageBodyNoData title={intl.formatMessage({ defaultMessage: 'No Locations' })} />;
  }
  // Plain rows drop the border under the last one: of 3 rows, indexes 0 and 1 have it. Rows for
  // editors all keep theirs, as the add button follows them.
  return (
    <PageBodySafeAreaScrollView error={request.error} onRetry={request.refresh} refreshing={request.isRefreshing}>
      <SectionGroup>
        {isEditor
          ? organizations.map((organization) => <EditableLocation key={organization.id} organization={organization} />)
          : organizations.map(({ id, title }, index) => (
              <ListItemLabelValue isBorderBottom={index < organizations.length - 1} isSmallIOS key={id} label={title} />
            ))}
        {isEditor && <AddLocation />}
      </SectionGroup>
    </PageBodySafeAreaScrollView>
  );
}

function AddLocation() {
  const intl = useIntl();
  const { openModal } = useScreen();
  return (
    <ButtonsRowColumn style={styles.button}>
      <ButtonFullListItem
        iconLeftNameAndroid="add"
        label={intl.formatMessage({ defaultMessage: 'Add Location' })}
        onTap={() => openModal('ModalOrganizationCreate')}
        typeAndroid="filled-tonal"
      />
    </ButtonsRowColumn>
  );
}

function EditableLocation({ organization: { id: organizationId, title } }: { organization: Organization }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  // Asked per location, since someone may be the administrator of one and not of another.
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  // Both menu actions share this runner, so `isRunning` covers either of them. The action comes in
  // as a function and is started here, and its text is shown only once it has succeeded.
  const run = useAction(async (action: () => Promise<unknown>, text: string) => {
    await action();
    alertSuccess({ text });
  });
  const becomeAdmin = () =>
    run.run(
      () => dispatch(fetchOrganizationAddAdmin({ organizationId })),
      intl.formatMessage({ defaultMessage: 'You are now the administrator of the location.' }),
    );
  const remove = () =>
    run.run(
      () => dispatch(fetchOrganizationDelete({ organizationId })),
      intl.formatMessage({ defaultMessage: 'Location deleted.' }),
    );
  // The title names the location, because the rows of a list are easily mixed up and the deletion
  // can't be undone.
  const question = {
    text: intl.formatMessage({
      defaultMessage:
        'Are you sure you want to delete this location? All your location data will be lost. This action is irreversible.',
    }),
    title: `${intl.formatMessage({ defaultMessage: 'Delete Location' })}: ${title}`,
  };
  // For someone who already is the administrator, the first entry stays in the array but has no
  // `onTap`.
  const menu = useRowMenu(organizationId, [
    { label: intl.formatMessage({ defaultMessage: 'Become Administrator' }), onTap: isAdmin ? undefined : becomeAdmin },
    {
      isDestructive: true,
      label: intl.formatMessage({ defaultMessage: 'Delete' }),
      // Deleting goes through the question first, while becoming administrator starts at once.
      onTap: () => confirm(question, remove),
    },
  ]);
  // While an action runs, the row is given no menu props, which keeps a second action from being
  // started there before the first has ended.
  return (
    <ListItemLabelValue
      {...(run.isRunning ? undefined : menu)}
      isBorderBottom
      isLoading={run.isRunning}
      isSmallIOS
      label={title}
    />
  );
}

const styles = StyleSheet.create({ button: { paddingVertical: 8 } });
