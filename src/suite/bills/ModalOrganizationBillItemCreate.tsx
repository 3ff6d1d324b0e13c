/*
 * Adds a custom line to a bill: the form starts with default values, and the bar button submits
 * it, creates the line and closes the modal.
 */
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { createButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { BillItemFields, useBillItemForm } from './items/BillItemFields';
import { fetchBillItemCreate } from './requests';
import type { Bill } from './types';

/**
 * Only a starting value for the unit price, in whatever currency the bill has; with the quantity
 * of 1 the form opens on a line of 10.
 */
const PRICE_AT_FIRST = 10;

interface Props {
  bill: Bill;
  organization: Organization;
}

export default function ModalOrganizationBillItemCreate({ bill: { currencyCode, id: billRef }, organization }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const form = useBillItemForm({ amount: PRICE_AT_FIRST, description: '', quantity: 1 });
  const create = () =>
    form.submit(async (line) => {
      // In the bill's own currency: its total can't add up two.
      const billItem = { ...line, billRef, currencyCode, type: 'BILL_ITEM_TYPE_CUSTOM' } as const;
      // Closing waits for the service. Should the request reject, close isn't reached and the
      // modal stays open.
      await dispatch(fetchBillItemCreate({ billItem }));
      await close();
    });
  // The fields get a rate only where tax is added on top: enabled, not inclusive and 19 gives 19,
  // while inclusive prices give undefined.
  const { taxEnabled, taxIsInclusive, taxRate } = organization;
  return (
    <>
      <NavBarForModals rightButtons={[createButton('NAVBAR_BUTTON_BILL_ITEM_CREATE_CREATE', create, form.canSubmit)]} />
      <ModalBodyScrollView>
        <BillItemFields
          currencyCode={currencyCode}
          form={form}
          isNew
          taxRate={taxEnabled && !taxIsInclusive ? taxRate : undefined}
        />
      </ModalBodyScrollView>
    </>
  );
}
