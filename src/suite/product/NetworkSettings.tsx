/*
 * Loads the current network's record and hands it to a render function, so that pages needing it
 * don't deal with loading themselves. A record already in the store is shown at once, while the
 * request's state goes into a footer beside it.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { ListFooter } from '@/components/lists/ListFooter';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { fetchNetworkGet } from '@/suite/organizations/requests';
import { getNetworkId, getNetworkOfBuild } from '@/suite/organizations/selectors';
import type { Network } from '@/suite/organizations/types';

interface Props {
  /** `failure` says why the record may be older than the service's, and asks again. */
  children: (network: Network, failure: ReactNode) => ReactNode;
}

/** The network's own record, for those who run it. */
export function NetworkSettings({ children }: Props) {
  const intl = useIntl();
  const networkId = useAppSelector(getNetworkId);
  const network = useAppSelector(getNetworkOfBuild);
  // Without a network id there are no parameters to ask with, so `undefined` is passed in their
  // place.
  const request = useRequest(fetchNetworkGet, networkId ? { networkId } : undefined);
  if (network) {
    const failure = (
      <ListFooter
        isLoading={request.isRefreshing}
        onRetry={request.refresh}
        textFailed={request.error && getErrorTypeForSuite(request.error, intl)}
      />
    );
    return children(network, failure);
  }
  // Reached just while the store has no record. Whatever isn't loading or refreshing ends on the
  // error page, even when `request.error` is unset, so a retry is always offered.
  return request.isLoading || request.isRefreshing ? <PageBodyLoader /> : <PageBodyError onRetry={request.refresh} />;
}
