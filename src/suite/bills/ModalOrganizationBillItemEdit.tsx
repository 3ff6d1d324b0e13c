/*
 * Edits or deletes one line of a bill. A custom line gets editable fields and a save button, any
 * other type a plain head, and both can be deleted after a confirmation. Saving and deleting shut
 * each other out: the save button is off while a deletion runs, and the delete section is off
 * while the form is busy.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { alertSuccess } from '@/components/feedback/alerts';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionDelete } from '@/components/sections/SectionButton';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { BillItemFacts } from './items/BillItemFacts';
import { BillItemFields, useBillItemForm } from './items/BillItemFields';
import { BillItemHead } from './items/BillItemHead';
import { fetchBillItemDelete, fetchBillItemsGet, fetchBillItemUpdate } from './requests';
import type { BillItem } from './types';

interface Props {
  billItem: BillItem;
  organization: Organization;
}

/** Administrators change what they wrote themselves; what something else has brought they can only take off the bill. */
export default function ModalOrganizationBillItemEdit({ billItem, organization }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const confirm = useConfirmation();
  // Called for lines of every type, though only custom ones show the fields, because a hook can't
  // depend on a condition.
  const form = useBillItemForm(billItem);
  const isCustom = billItem.type === 'BILL_ITEM_TYPE_CUSTOM';
  const save = () =>
    form.submit(async (_, edit) => {
      // Sends the form's second argument, the edit, and leaves the first one unused. The modal
      // closes only after the update has succeeded.
      await dispatch(fetchBillItemUpdate({ billId: billItem.billRef, billItemId: billItem.id, edit }));
      await close();
    });
  const remove = useAction(async () => {
    // Serves two ends: it settles whether a failed deletion took place after all, and it refreshes
    // the bill after a success.
    const readBill = () => dispatch(fetchBillItemsGet({ billId: billItem.billRef }));
    await dispatch(fetchBillItemDelete({ billItem })).catch(async (error) => {
      // It may be gone, and only the answer got lost: the bill's total mustn't count it any more.
      const { billItems } = await readBill().catch(() => {
        // With the reading failed as well, nothing is known about the line, so the deletion's own
        // error is passed on and the modal stays open.
        throw error;
      });
      if (billItems?.some(({ id }) => id === billItem.id)) throw error;
    });
    // If it was gone before, the total may have been without it already.
    readBill().catch(() => undefined);
    // The reading just started isn't awaited and its failure is swallowed: the line is gone either
    // way, so the message and the closing needn't wait for it.
    alertSuccess({ text: intl.formatMessage({ defaultMessage: 'Item deleted.' }) });
    await close();
  });
  const question = {
    text: intl.formatMessage({
      defaultMessage: 'Are you sure you want to delete the item? This action is irreversible.',
    }),
    title: intl.formatMessage({ defaultMessage: 'Delete Item' }),
  };
  return (
    <>
      <NavBarForModals
        rightButtons={[
          isCustom && saveButton('NAVBAR_BUTTON_BILL_ITEM_EDIT_SAVE', save, form.canSubmit && !remove.isRunning),
        ]}
        titleText={isCustom ? intl.formatMessage({ defaultMessage: 'Edit Item' }) : undefined}
      />
      {remove.isRunning ? (
        <PageBodyLoader />
      ) : (
        <ModalBodyScrollView>
          {isCustom ? (
            <BillItemFields
              currencyCode={billItem.currencyCode}
              form={form}
              taxRate={billItem.taxIsInclusive === false ? billItem.taxRate : undefined}
            />
          ) : (
            <BillItemHead billItem={{ ...billItem, altCurrencyCode: undefined }} organizationId={organization.id} />
          )}
          <BillItemFacts billItem={billItem} organization={organization} />
          <SectionDelete isDisabled={form.isBusy} onTap={() => confirm(question, remove.run)} />
        </ModalBodyScrollView>
      )}
    </>
  );
}
