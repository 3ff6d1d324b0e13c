import { useScreen } from '@/navigation/useScreen';
import type { Organization } from '@/suite/organizations/types';
import type { BillItem } from './types';

/** Opens a line of a bill to be read. */
export function useOpenItem(organization: Organization) {
  const { openModal } = useScreen();
  return (billItem: BillItem) => openModal('ModalOrganizationBillItemDetails', { billItem, organization });
}
