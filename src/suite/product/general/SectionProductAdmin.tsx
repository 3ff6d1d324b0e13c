/*
 * Shows the product administrator in two ways. SectionProductAdmin is a row that leads to the
 * profile of the user, and SectionProductAdminSelect is a picker that hands the role over through
 * a network update. Both load their users with useRequest and fall back to SectionFailed, which
 * offers a retry. The picker doesn't keep a choice of its own: what is selected follows
 * network.userRef, so a choice shows once the network has changed.
 */
import { defineMessage, useIntl } from 'react-intl';
import { ButtonFullUser } from '@/components/buttons/ButtonFull';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { ListFooter } from '@/components/lists/ListFooter';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { fetchUserGet } from '@/suite/account/requests';
import { fetchNetworkUpdate } from '@/suite/organizations/requests';
import { getUserProductAdmin } from '@/suite/organizations/selectors';
import type { Network } from '@/suite/organizations/types';
import { getSortedUsers, getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { fetchNetworkUserAdminsGet } from '../requests';

const headerText = defineMessage({
  id: 'suite-page-product-settings-main-product-administrator-section',
  defaultMessage: 'Product Administrator',
});

/**
 * The props are named like the fields of a request, so callers can spread the whole request into
 * it.
 */
function SectionFailed({ isRefreshing, refresh }: { isRefreshing: boolean; refresh: () => void }) {
  const intl = useIntl();
  const textFailed = intl.formatMessage({
    defaultMessage: "Couldn't fetch product administrator. Check the internet and try again.",
  });
  return (
    <SectionGroup header={intl.formatMessage(headerText)}>
      <ListFooter isLoading={isRefreshing} onRetry={refresh} textFailed={textFailed} />
    </SectionGroup>
  );
}

/** Who answers for the whole network, for those who can't change it. */
export function SectionProductAdmin({ userRef }: Pick<Network, 'userRef'>) {
  const intl = useIntl();
  const header = intl.formatMessage(headerText);
  const { openPage } = useScreen();
  const user = useAppSelector(getUserProductAdmin);
  // The answer isn't read here. The user comes from the store through the selector above, and this
  // request serves to fetch that user and to tell loading from failure. It stands before the first
  // return because hooks have to run on each render, hence the undefined when nobody is assigned.
  const request = useRequest(fetchUserGet, userRef ? { userRef } : undefined);
  if (!userRef) {
    const footer = intl.formatMessage({ defaultMessage: 'Product administrator is not assigned.' });
    return <SectionGroup footer={footer} header={header} />;
  }
  // A user already in the store is shown even if the request is still running or has failed. The
  // loading and failed states appear only when there is nobody to show.
  if (!user) return request.isLoading ? <SectionGroup header={header} isLoading /> : <SectionFailed {...request} />;
  return (
    <SectionGroup header={header}>
      <ButtonFullUser
        href={getHref('PageProfileUserMain', { userId: userRef })}
        label={getUserFullNameForMembershipActivated(intl, user)}
        onTap={() => openPage('PageProfileUserMain', { userId: userRef })}
        photoUrl={user.photoUrl ?? null}
      />
    </SectionGroup>
  );
}

interface SelectProps {
  network: Network;
}

/** The same for those who can hand the role to another administrator. */
export function SectionProductAdminSelect({ network }: SelectProps) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  const request = useRequest(fetchNetworkUserAdminsGet, { networkId: network.id });
  const { answer: users = [], isLoading } = request;
  // The edit carries the new userRef only, with nothing under before. While it runs, isRunning
  // disables the picker, so a second appointment can't be started meanwhile.
  const appoint = useAction((userRef: string) =>
    dispatch(fetchNetworkUpdate({ edit: { after: { userRef }, before: {} }, networkId: network.id })),
  );
  // An empty list counts as a failure once loading is over, whether the request failed or named
  // nobody. While it is loading, the picker below is rendered instead, disabled.
  if (users.length === 0 && !isLoading) return <SectionFailed {...request} />;

  // The cast widens the value to allow null, so that these items and the one for no selection fit
  // into the same list.
  const admins = getSortedUsers(users).map((user) => ({
    key: user.id,
    label: getUserFullNameForMembershipActivated(intl, user),
    value: user.id as string | null,
  }));
  // Offered only as long as the network has no administrator. Once somebody holds the role it can
  // be passed on but not given up.
  const notSelected = { key: 'none', label: intl.formatMessage({ defaultMessage: 'Not Selected' }), value: null };
  const select = (userRef: string | null) => {
    // Null and the present administrator change nothing. With userRef 'nora', choosing 'nora' ends
    // here, while choosing 'leo' goes on to the question.
    if (!userRef || userRef === network.userRef) return;
    const userName = admins.find(({ value }) => value === userRef)?.label;
    const question = {
      text: intl.formatMessage(
        {
          id: 'alert-confirmation-modal-product-settings-edit-text',
          defaultMessage:
            'Are you sure you want to appoint {userName} to be the product administrator? You will not be able to change product settings anymore.',
        },
        { userName },
      ),
      title: intl.formatMessage({
        id: 'alert-confirmation-modal-product-settings-edit-title',
        defaultMessage: 'Transfer Product Administrator Role',
      }),
    };
    // The question warns of losing the role, so it is asked only if somebody holds it. A first
    // appointment takes it from nobody and runs at once.
    if (network.userRef) confirm(question, () => appoint.run(userRef));
    else void appoint.run(userRef);
  };
  return (
    <SectionGroupSelect<string | null>
      iconLeftNameAndroid="account-box"
      isDisabled={isLoading || appoint.isRunning}
      isLoading={isLoading}
      items={network.userRef ? admins : [notSelected, ...admins]}
      label={intl.formatMessage({
        id: 'suite-modal-product-settings-edit-network-user-product-administrator-label',
        defaultMessage: 'Product Administrator',
      })}
      modeAndroid="dialog"
      onChange={select}
      selected={network.userRef ?? null}
      textHelper={intl.formatMessage(
        {
          id: 'h92LHl',
          defaultMessage:
            'The product administrator can create and delete locations, change {productSettings} and connect app-level integrations.',
        },
        {
          productSettings: intl.formatMessage({
            id: 'suite-page-product-settings-main-title',
            defaultMessage: 'Product Settings',
          }),
        },
      )}
    />
  );
}
