/*
 * Lays out a bill that administrators can still edit: its head, its items with a button to add
 * another, and a footer with notes and the button to finalize. Items are created and edited in
 * modals, which get the bill or the item together with the organization. Finalizing itself is left
 * to the parent through `onFinalize`, and `isAsking` comes back from there to show that it is
 * under way.
 */
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { PageBodySafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonFullListItem } from '@/components/buttons/ButtonFullListItem';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { ButtonsRowColumn } from '@/components/buttons/ButtonsRowColumn';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { BillHead } from './BillHead';
import { BillNotes } from './BillNotes';
import { getActiveBillText, getFinalizeQuestion } from './finalize-texts';
import { SectionBillItems } from './items/SectionBillItems';
import { getBillItemsByBillId } from './selectors';
import type { Bill } from './types';
import { useBillOwner } from './useBillOwner';

interface Props {
  bill: Bill;
  /** The bill is read again before the question. */
  isAsking: boolean;
  /**
   * Called on a tap of the footer button; this component neither asks the question nor sends
   * anything itself.
   */
  onFinalize: () => void;
  organization: Organization;
}

/** A bill whose items can still be changed. */
export function BillInWork({ bill, isAsking, onFinalize, organization }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const owner = useBillOwner(bill);
  // The selector returns the count and not the list, so a change to an item that leaves the count
  // alone doesn't cause a render from here.
  const itemCount = useAppSelector((state) => getBillItemsByBillId(state, bill.id).length);
  // Upcoming items count as well: one upcoming and none stored gives 1, so the bill is not empty.
  // With 0 and 0 there is nothing to finalize and the button is disabled.
  const isEmpty = bill.upcomingItems.length + itemCount === 0;
  // The footer button has three states. With `isActive` and `isAutoFinalizeEnabled` both set it is
  // left out; with `isActive` alone it shows but is disabled; otherwise it can be tapped, unless
  // the bill is empty or `isAsking` is set. Its label is the title of the question that follows,
  // so the two agree.
  return (
    <PageBodySafeAreaViewColumn>
      <PageBodySafeAreaScrollView>
        <BillHead bill={bill} />
        <SectionBillItems
          bill={bill}
          button={
            <ButtonsRowColumn>
              <ButtonFullListItem
                label={intl.formatMessage({
                  id: 'suite-page-organization-community-company-bill-main-item-create',
                  defaultMessage: 'Create Item',
                })}
                onTap={() => openModal('ModalOrganizationBillItemCreate', { bill, organization })}
                typeAndroid="filled-tonal"
              />
            </ButtonsRowColumn>
          }
          isForAdmins
          onItemTap={(billItem) => openModal('ModalOrganizationBillItemEdit', { billItem, organization })}
          organization={organization}
        />
      </PageBodySafeAreaScrollView>
      <ButtonsFooterWrapper>
        <BillNotes bill={bill} organization={organization} owner={owner}>
          {getActiveBillText(intl, bill, organization.timezoneId)}
        </BillNotes>
        {!(bill.isActive && bill.isAutoFinalizeEnabled) && (
          <ButtonBigPrimary
            isDisabled={bill.isActive || isEmpty || isAsking}
            isLoading={isAsking}
            label={getFinalizeQuestion(intl, bill).title}
            onTap={onFinalize}
          />
        )}
      </ButtonsFooterWrapper>
    </PageBodySafeAreaViewColumn>
  );
}
