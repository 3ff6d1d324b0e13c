/*
 * Shows the custom domain of a network and warns when its CNAME isn't set. The domain itself comes
 * from the network, while the verdict comes from a request that is given parameters only if there
 * is a domain to check.
 */
import { useIntl } from 'react-intl';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useRequest } from '@/store/useRequest';
import type { Network } from '@/suite/organizations/types';
import { isFilled } from '@/utils/checks';
import { fetchNetworkCustomDomainGet } from '../requests';

interface Props {
  header?: string;
  network: Network;
}

/** Where the network's web app is. A domain that was just entered is checked afresh: the caller keys this by it. */
export function SectionCustomDomain({ header, network: { customDomain, id: networkId } }: Props) {
  const intl = useIntl();
  const hasDomain = isFilled(customDomain);
  const { answer: isConfigured } = useRequest(fetchNetworkCustomDomainGet, hasDomain ? { networkId } : undefined);
  // The comparison with false is deliberate: an answer that hasn't arrived isn't false, so no
  // error flashes up while the check is running. Without a domain the row shows a dash.
  return (
    <SectionGroup
      footer={intl.formatMessage({ defaultMessage: 'Custom domain for your web application.' })}
      footerError={
        isConfigured === false &&
        intl.formatMessage({
          id: 'suite-page-product-settings-main-custom-domain-cname-not-valid',
          defaultMessage: 'CNAME is not set for this custom domain.',
        })
      }
      header={header}
      headerIsLarge
    >
      <ListItemLabelValue
        label={intl.formatMessage({
          id: 'suite-page-product-settings-main-custom-domain',
          defaultMessage: 'Custom Domain',
        })}
        value={hasDomain ? customDomain : '-'}
      />
    </SectionGroup>
  );
}
