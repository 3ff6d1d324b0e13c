/*
 * Shows one credit package to administrators, with ways to edit or delete it. The package is read
 * from the store and requested by the same id, so a change made in the edit modal appears here
 * through the store. Deleting goes through one hook that asks first, and its running state both
 * replaces the body and blocks the buttons.
 */
import { useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { deleteOnAndroid, editButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionDelete } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { RecordAbsent } from '@/suite/account/RecordAbsent';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { useRecordDeletion } from '@/suite/organizations/useRecordDeletion';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { getPriceWithTaxes } from '@/suite/payments/taxes';
import { CreditsOff } from '../CreditsOff';
import { fetchCreditOptionDelete, fetchCreditOptionGet } from '../requests';
import { getCreditOptionById } from '../selectors';
import type { CreditOption } from '../types';

type Props = ScreenProps<'PageOrganizationCommunityCreditOptionDetails'>;

/** One package of credits, to be changed or deleted. */
export default function PageOrganizationCommunityCreditOptionDetails({ creditOptionId, organizationId }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { openModal } = useScreen();
  const organization = useOrganization(organizationId);
  const creditOption = useAppSelector((state) => getCreditOptionById(state, creditOptionId));
  // Runs even when the package is already in the store, which can be shown in the meantime. Its
  // state matters to the body only where there is no package.
  const request = useRequest(fetchCreditOptionGet, { creditOptionId });
  // The hook gets the question's texts and the work to do. The nav bar and the button in the body
  // share its ask function, so both put the same question before anything is dispatched.
  const deletion = useRecordDeletion(
    {
      text: intl.formatMessage({ defaultMessage: 'Are you sure you want to delete the credit option?' }),
      title: intl.formatMessage({ defaultMessage: 'Delete Credit Option' }),
    },
    () => dispatch(fetchCreditOptionDelete({ creditOptionId })),
  );

  // The order of the checks matters. Credits being off outranks the rest, and the loader has to
  // come before the package: a successful deletion removes it from the store, and without the
  // loader the body could briefly claim that it doesn't exist.
  const renderBody = () => {
    if (!organization.creditsEnabled) return <CreditsOff />;
    if (deletion.isRunning) return <PageBodyLoader />;
    if (creditOption) {
      return <CreditOptionDetails creditOption={creditOption} onDeleteTap={deletion.ask} organization={organization} />;
    }
    // Reached with no package in the store, be it still loading, failed or gone. The request lets
    // the replacement tell these apart.
    return (
      <RecordAbsent
        request={request}
        textMissing={intl.formatMessage({
          defaultMessage: 'This credit option may not exist or may have been removed.',
        })}
      />
    );
  };
  // The buttons depend on the package and not on the credit system, so they're missing until it
  // has loaded. Both are blocked while a deletion runs.
  return (
    <>
      <NavBarForPages
        rightButtons={
          creditOption && [
            editButton(
              'NAVBAR_BUTTON_CREDIT_OPTION_DETAILS_CREDIT_OPTION_EDIT',
              () => openModal('ModalOrganizationCreditOptionEdit', { creditOption, organization }),
              !deletion.isRunning,
            ),
            deleteOnAndroid(
              'NAVBAR_BUTTON_CREDIT_OPTION_DETAILS_CREDIT_OPTION_DELETE',
              deletion.ask,
              !deletion.isRunning,
            ),
          ]
        }
      />
      {renderBody()}
    </>
  );
}

interface DetailsProps {
  creditOption: CreditOption;
  /**
   * Asks for confirmation; it doesn't delete by itself.
   */
  onDeleteTap: () => void;
  organization: Organization;
}

/**
 * Gets a package that is sure to exist, which spares it the checks made by the page.
 */
function CreditOptionDetails({ creditOption, onDeleteTap, organization }: DetailsProps) {
  const intl = useIntl();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // The plain price, without regard to a discount, whereas buyers are shown the discounted one
  // where it is set. It is formatted first, because the text about taxes is built around the
  // finished price.
  const price = displayPrice(creditOption.price, organization.currencyCode, intl.locale);
  return (
    <PageBodySafeAreaScrollView>
      <SectionGroup>
        <ListItemLabelValue
          iconLeftNameAndroid="grade"
          label={intl.formatMessage({ defaultMessage: 'Credits' })}
          value={displayCredits(creditOption.amount, creditsEmoji, intl.locale)}
        />
      </SectionGroup>
      <SectionGroup header={intl.formatMessage({ defaultMessage: 'Payment' })}>
        <ListItemLabelValue
          iconLeftNameAndroid="payment"
          label={intl.formatMessage({ defaultMessage: 'Price' })}
          value={getPriceWithTaxes(intl, price, organization)}
        />
      </SectionGroup>
      <SectionDelete isInMenuAndroid onTap={onDeleteTap} />
    </PageBodySafeAreaScrollView>
  );
}
