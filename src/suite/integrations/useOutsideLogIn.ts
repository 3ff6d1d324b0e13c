import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { alertError } from '@/components/feedback/alerts';
import { useAction } from '@/components/helpers/useAction';
import { useScreen } from '@/navigation/useScreen';
import { logInOutside, takeLogInBegun } from '@/platform/outside-log-in';
import { useAppDispatch } from '@/store/store';
import { getCompanyApiUrl } from '@/utils/environment';
import { accountRequests } from './requests';
import type { IntegrationAccount } from './types';
import type { Integration } from './useIntegration';

/** The service reads credentials without these signs. */
const cleanCredentials = (text: string) => text.replace(/[-+/;=#?._]/g, '');

interface Options<Account extends IntegrationAccount> {
  /** What the page's address brought along. */
  credentials: string | undefined;
  integration: Integration<Account>;
  onConnected: (account: Account) => void;
  organizationId: string;
  vendor: 'google' | 'mailchimp' | 'saltoks' | 'stripe';
}

/**
 * Connects a location's account by a log-in at the vendor. A browser leaves the page for it and comes back with the
 * credentials in the address; those that come without such a log-in are somebody else's.
 */
export function useOutsideLogIn<Account extends IntegrationAccount>(options: Options<Account>) {
  const { credentials, integration, onConnected, organizationId, vendor } = options;
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { setQuery } = useScreen();
  const purpose = `${vendor} ${organizationId}`;

  const connect = async (given: string) => {
    const fields = { credentials: cleanCredentials(given), organizationId };
    const answer = await dispatch(accountRequests[vendor].connect(fields));
    const account = answer.account as Account;
    integration.keep(account);
    onConnected(account);
  };
  const resumption = useAction(connect);
  const logIn = useAction(async () => {
    const authorizeUrl = `${getCompanyApiUrl()}/integrations/${vendor}/v1.0/oauth2/authorize`;
    const given = await logInOutside(authorizeUrl, purpose, resumption.run);
    if (given) await connect(given);
  });

  // Read before anybody sees the page and can follow another link: the next log-in that begins here leaves its own mark.
  const returned = useRef<string>(undefined);
  const receive = useEffectEvent((given: string | undefined) => {
    if (takeLogInBegun(purpose)) returned.current = given;
    else if (given) {
      alertError({
        text: intl.formatMessage({ defaultMessage: 'You started logging in somewhere else. Please start again here.' }),
        title: intl.formatMessage({ id: 'alert-error-title', defaultMessage: 'Error' }),
      });
    }
  });
  useLayoutEffect(() => receive(credentials), [credentials]);

  const forgetCredentials = useEffectEvent(() => setQuery({ credentials: undefined }));
  useEffect(() => {
    if (credentials) forgetCredentials();
  }, [credentials]);

  // The answer to an older question about the account mustn't come after the log-in's.
  const isReady = !integration.request.isLoading;
  const resume = useEffectEvent(() => {
    const given = returned.current;
    returned.current = undefined;
    // What somebody else has connected meanwhile stays.
    if (given && integration.status !== 'INTEGRATION_CONNECTION_STATUS_CONNECTED') void resumption.run(given);
  });
  useEffect(() => {
    if (isReady) resume();
  }, [isReady]);

  return { isRunning: logIn.isRunning || resumption.isRunning, run: logIn.run };
}
