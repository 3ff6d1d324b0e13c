/*
 * Offers a button that creates a bill for a given owner, after a question. A tap leads to `ask`, a
 * confirmed question to `create.run`, and the created bill to its own page. Both buttons share one
 * action, so its running state holds for the two of them.
 */
import { defineMessage, useIntl } from 'react-intl';
import { FAB } from '@/components/buttons/FAB';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { notOnAndroid, textButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { fetchBillCreate } from './requests';
import type { Bill } from './types';

const createBill = defineMessage({ defaultMessage: 'Create Bill' });

interface Props {
  /** The top-bar button's. */
  id: string;
  /**
   * Sent as it is for the new bill, so these two references are all the request says about it.
   */
  owner: Pick<Bill, 'companyRef' | 'membershipRef'>;
}

/** Begins another bill for a company or a member: in the top bar, and on Android on a button over the page. */
export function BillCreation({ id, owner }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  const { openPage } = useScreen();
  // The page opens after the answer has arrived, because the new bill's id comes from there; if
  // the request fails, nothing opens.
  const create = useAction(async () => {
    const { bill } = await dispatch(fetchBillCreate({ bill: owner }));
    // The organization is taken from the created bill, since `owner` doesn't hold it.
    openPage('PageOrganizationCommunityBillMain', { billId: bill.id, organizationId: bill.organizationRef });
  });
  // `create.run` is handed over, not called: it runs once the question is confirmed.
  const ask = () =>
    confirm(
      {
        text: intl.formatMessage({ defaultMessage: 'Are you sure you want to create a new bill?' }),
        title: intl.formatMessage(createBill),
      },
      create.run,
    );
  // While a bill is being created the floating button is hidden and the top-bar button gets the
  // same flag, so that a second tap doesn't begin a second bill.
  return (
    <>
      <NavBarForPages rightButtons={[notOnAndroid(textButton(id, createBill, ask, !create.isRunning))]} />
      <FAB icon="add" label={intl.formatMessage(createBill)} onPress={ask} visible={!create.isRunning} />
    </>
  );
}
