/*
 * Lists an organization's credit packages for administrators and leads to creating or opening one.
 * The page itself holds the nav bar and decides whether credits are on, and an inner component
 * does the fetching and shows either the grid or an empty state. Packages come from the store, so
 * one that was just created or deleted changes the grid without a further step here.
 */
import { defineMessage, useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { PageBodyNoRecords } from '@/components/bodies/PageBodyNoRecords';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonsGridCellSmallWrapper, ButtonsGridWrapper } from '@/components/buttons/ButtonsGridWrapper';
import { iconButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { getPriceWithTaxes } from '@/suite/payments/taxes';
import { ButtonCreditOption, creditOptionsGrid } from '../ButtonCreditOption';
import { CreditsOff } from '../CreditsOff';
import { fetchCreditOptionsGet } from '../requests';
import { getCreditOptionsByOrganizationId } from '../selectors';

type Props = ScreenProps<'PageOrganizationCommunityCreditOptionsMain'>;

/**
 * Shared by the nav bar's button and the one in the empty state, so that they read the same.
 */
const createCreditOption = defineMessage({ defaultMessage: 'Create Credit Option' });

/** The packages of credits that a location sells, for administrators. */
export default function PageOrganizationCommunityCreditOptionsMain({ organizationId }: Props) {
  const organization = useOrganization(organizationId);
  const { openModal } = useScreen();
  // One function for both ways to create a package. The modal gets the whole organization, as its
  // form needs the currency as well as the id.
  const create = () => openModal('ModalOrganizationCreditOptionCreate', { organization });
  return (
    <>
      <NavBarForPages
        rightButtons={[iconButton('NAVBAR_BUTTON_COMMUNITY_CREDIT_OPTION_CREATE', 'add', createCreditOption, create)]}
      />
      {organization.creditsEnabled ? <CreditOptions onCreate={create} organization={organization} /> : <CreditsOff />}
    </>
  );
}

/**
 * Stands apart from the page so that its request belongs to a component which is rendered only
 * with credits on. Hooks can't be called under a condition, so moving the request up into the page
 * would run it with credits off too.
 */
function CreditOptions({ onCreate, organization }: { onCreate: () => void; organization: Organization }) {
  const intl = useIntl();
  const { openPage } = useScreen();
  // The cells get the full window width, and the hook renders them again when the window changes,
  // as on rotation.
  const { width } = useWindowDimensions();
  const { currencyCode, id: organizationId } = organization;
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationId));
  // Read by the same id as the request below, whose result lands in the store and comes back
  // through this selector.
  const options = useAppSelector((state) => getCreditOptionsByOrganizationId(state, organizationId));
  const request = useRequest(fetchCreditOptionsGet, { organizationId });
  // Stored packages win over the state of the request. If a refresh fails, the grid stays and the
  // error is shown with it, along with a way to retry.
  if (options.length > 0) {
    return (
      <PageBodySafeAreaScrollView error={request.error} onRetry={request.refresh} refreshing={request.isRefreshing}>
        <ButtonsGridWrapper {...creditOptionsGrid}>
          {options.map(({ amount, id: creditOptionId, price }) => {
            // Serves both the href and the tap, so the two open the same package.
            const link = { creditOptionId, organizationId };
            return (
              <ButtonsGridCellSmallWrapper key={creditOptionId} screenWidth={width}>
                <ButtonCreditOption
                  href={getHref('PageOrganizationCommunityCreditOptionDetails', link)}
                  onTap={() => openPage('PageOrganizationCommunityCreditOptionDetails', link)}
                  price={getPriceWithTaxes(intl, displayPrice(price, currencyCode, intl.locale), organization)}
                  title={displayCredits(amount, creditsEmoji, intl.locale)}
                />
              </ButtonsGridCellSmallWrapper>
            );
          })}
        </ButtonsGridWrapper>
      </PageBodySafeAreaScrollView>
    );
  }
  // Covers every case without packages: loading, failed and truly empty. The request goes along so
  // that the body can choose between them, with a text of its own for a failure.
  return (
    <PageBodyNoRecords
      button={{ label: intl.formatMessage(createCreditOption), onTap: onCreate }}
      request={request}
      text={intl.formatMessage({ defaultMessage: 'Create a credit option for members to purchase.' })}
      textFailed={intl.formatMessage({
        defaultMessage: "Couldn't show credit options. Check the internet and try again.",
      })}
      title={intl.formatMessage({ defaultMessage: 'No Credit Options' })}
    />
  );
}
