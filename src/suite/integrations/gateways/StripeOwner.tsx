/*
 * Shows the name and email of a Stripe account's owner, for the Stripe page and its update modal
 * alike. Either can be null or absent, which ValueRows accepts.
 */
import { useIntl } from 'react-intl';
import { ValueRows } from '../ValueRows';
import type { GatewayAccount } from './gateways';

export interface StripeAccount extends GatewayAccount {
  accountEmail?: string | null;
  accountName?: string | null;
}

/** Whose Stripe account it is. */
export function StripeOwner({ account }: { account: StripeAccount }) {
  const intl = useIntl();
  const name = intl.formatMessage({ id: 'user-name', defaultMessage: 'Name' });
  return (
    <ValueRows
      rows={[
        { iconLeftNameAndroid: 'account-box', label: name, value: account.accountName },
        {
          iconLeftNameAndroid: 'email',
          label: intl.formatMessage({ defaultMessage: 'Email' }),
          value: account.accountEmail,
        },
      ]}
    />
  );
}
