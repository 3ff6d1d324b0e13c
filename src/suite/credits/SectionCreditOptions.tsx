/*
 * Offers an organization's credit packages as a grid of buttons and leads to their purchase. The
 * packages are read from the store by organization id, while the request hook, keyed by the same
 * id, supplies the state of the fetch. A tap hands the package, the organization and the owner to
 * the purchase modal, so nothing is bought here.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ButtonsGridCellSmallWrapper, ButtonsGridWrapper } from '@/components/buttons/ButtonsGridWrapper';
import { COLUMN, getImageWidth } from '@/components/layout/sizes';
import { ListFailure } from '@/components/lists/ListFailure';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { getPriceWithTaxes } from '@/suite/payments/taxes';
import { ButtonCreditOption, creditOptionsGrid } from './ButtonCreditOption';
import { fetchCreditOptionsGet } from './requests';
import { getCreditOptionsByOrganizationId } from './selectors';
import type { CreditOwnerRef } from './types';

interface Props {
  organization: Organization;
  /** Who gets what is bought. */
  owner: CreditOwnerRef;
}

/** The packages that a location sells; nothing where it sells none. */
export function SectionCreditOptions({ organization, owner }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const { width } = useWindowDimensions();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const options = useAppSelector((state) => getCreditOptionsByOrganizationId(state, organization.id));
  const request = useRequest(fetchCreditOptionsGet, { organizationId: organization.id });
  // An empty list without an error covers both a fetch still under way and an organization with no
  // packages. With an error the section stays, because ListFailure needs a place to show. The
  // return stands below the hooks, which React must call in the same order on each render.
  if (options.length === 0 && !request.error) return null;
  return (
    <>
      <SectionTitle label={intl.formatMessage({ defaultMessage: 'Buy Credits' })} />
      <ListFailure request={request} />
      <View style={styles.column}>
        <ButtonsGridWrapper {...creditOptionsGrid}>
          {options.map((creditOption) => {
            const { amount, id, price, priceDiscounted } = creditOption;
            // Only a null or undefined discount falls back to the full price. With a price of 20
            // and a discounted price of 0 the button shows 0, which a test for truth would have
            // turned into 20.
            const priceText = displayPrice(priceDiscounted ?? price, organization.currencyCode, intl.locale);
            return (
              <ButtonsGridCellSmallWrapper key={id} screenWidth={getImageWidth(width)}>
                <ButtonCreditOption
                  onTap={() =>
                    openModal('ModalOrganizationCreditOptionPurchase', { creditOption, organization, owner })
                  }
                  price={getPriceWithTaxes(intl, priceText, organization)}
                  title={displayCredits(amount, creditsEmoji, intl.locale)}
                />
              </ButtonsGridCellSmallWrapper>
            );
          })}
        </ButtonsGridWrapper>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ column: COLUMN });
