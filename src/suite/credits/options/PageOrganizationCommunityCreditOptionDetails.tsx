import { useIntl } from 'react-intl';
import { PageBodyError } from '../../../components/bodies/PageBodyError';
import { PageBodyLoader } from '../../../components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '../../../components/bodies/PageBodySafeAreaScrollView';
import { useConfirmation } from '../../../components/feedback/useConfirmation';
import { useAction } from '../../../components/helpers/useAction';
import { ListItemLabelValue } from '../../../components/list-items/ListItemLabelValue';
import { deleteOnAndroid, editButton } from '../../../components/nav-bars/bar-buttons';
import { NavBarForPages } from '../../../components/nav-bars/NavBarForPages';
import { SectionDelete } from '../../../components/sections/SectionButton';
import { SectionGroup } from '../../../components/sections/SectionGroup';
import type { ScreenProps } from '../../../navigation/table';
import { useScreen } from '../../../navigation/useScreen';
import { useAppDispatch, useAppSelector } from '../../../store/store';
import { useRequest } from '../../../store/useRequest';
import { NoAccess } from '../../account/NoAccess';
import { getCreditsEmoji, getIsAdmin } from '../../organizations/selectors';
import type { Organization } from '../../organizations/types';
import { useOrganization } from '../../organizations/useOrganization';
import { displayCredits, displayPrice } from '../../payments/money';
import { getPriceWithTaxes } from '../../payments/taxes';
import { CreditsOff } from '../CreditsOff';
import { fetchCreditOptionDelete, fetchCreditOptionGet } from '../requests';
import { getCreditOptionById } from '../selectors';
import type { CreditOption } from '../types';

type Props = ScreenProps<'PageOrganizationCommunityCreditOptionDetails'>;

/** One package of credits, to be changed or deleted. */
export default function PageOrganizationCommunityCreditOptionDetails({ creditOptionId, organizationId }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  const { close, openModal } = useScreen();
  const organization = useOrganization(organizationId);
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const creditOption = useAppSelector((state) => getCreditOptionById(state, creditOptionId));
  const { isLoading } = useRequest(fetchCreditOptionGet, { creditOptionId });
  const remove = useAction(async () => {
    await dispatch(fetchCreditOptionDelete({ creditOptionId }));
    await close();
  });

  const question = {
    text: intl.formatMessage({ defaultMessage: 'Are you sure you want to delete the credit option?' }),
    title: intl.formatMessage({ defaultMessage: 'Delete Credit Option' }),
  };
  const onDeleteTap = () => confirm(question, remove.run);
  const getButtons = (shown: CreditOption) => [
    editButton(
      'NAVBAR_BUTTON_CREDIT_OPTION_DETAILS_CREDIT_OPTION_EDIT',
      () => openModal('ModalOrganizationCreditOptionEdit', { creditOption: shown, organization }),
      !remove.isRunning,
    ),
    deleteOnAndroid('NAVBAR_BUTTON_CREDIT_OPTION_DETAILS_CREDIT_OPTION_DELETE', onDeleteTap, !remove.isRunning),
  ];
  const renderBody = () => {
    if (!isAdmin) return <NoAccess />;
    if (!organization.creditsEnabled) return <CreditsOff />;
    if (remove.isRunning || (!creditOption && isLoading)) return <PageBodyLoader />;
    if (creditOption) {
      return <CreditOptionDetails creditOption={creditOption} onDeleteTap={onDeleteTap} organization={organization} />;
    }
    return (
      <PageBodyError
        text={intl.formatMessage({ defaultMessage: 'This credit option may not exist or may have been removed.' })}
      />
    );
  };
  return (
    <>
      <NavBarForPages rightButtons={isAdmin && creditOption && getButtons(creditOption)} />
      {renderBody()}
    </>
  );
}

interface DetailsProps {
  creditOption: CreditOption;
  onDeleteTap: () => void;
  organization: Organization;
}

function CreditOptionDetails({ creditOption, onDeleteTap, organization }: DetailsProps) {
  const intl = useIntl();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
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
