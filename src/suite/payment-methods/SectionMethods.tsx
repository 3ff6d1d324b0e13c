/*
 * Loads somebody's payment methods and shows them as plain rows without any actions. The caller
 * supplies both the request and its scope, so the same section can serve a member or a company.
 * Control falls through loading, failure and the empty list before it reaches the rows, and the
 * header stays the same throughout.
 */
import { useIntl } from 'react-intl';
import { ListFailure } from '@/components/lists/ListFailure';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useRequest } from '@/store/useRequest';
import { ListItemLabelValuePaymentMethod } from '@/suite/payments/PaymentMethodRows';
import type { PaymentMethodLists } from '@/suite/payments/types';

interface Props<Scope> {
  fetchLists: (scope: Scope) => Promise<PaymentMethodLists>;
  /** Whose they are. */
  scope: Scope;
}

/** What somebody else pays with, to be looked at. */
export function SectionMethods<Scope extends object>({ fetchLists, scope }: Props<Scope>) {
  const intl = useIntl();
  const request = useRequest(fetchLists, scope);
  const { answer, isLoading } = request;
  const header = intl.formatMessage({ defaultMessage: 'Payment Methods' });
  if (isLoading) return <SectionGroup header={header} isLoading />;
  // Loading is ruled out above, so a missing answer means failure. An empty list is still an
  // answer and goes on to the next check.
  if (!answer) {
    return (
      <SectionGroup header={header}>
        <ListFailure
          request={request}
          text={intl.formatMessage({
            defaultMessage: "Couldn't fetch payment methods. Check internet connection.",
          })}
        />
      </SectionGroup>
    );
  }
  const { paymentMethods } = answer;
  if (paymentMethods.length === 0) {
    return <SectionGroup footer={intl.formatMessage({ defaultMessage: 'No Payment Methods' })} header={header} />;
  }
  // The last row has no border: with three methods, indexes 0 and 1 get one and index 2 doesn't.
  // Methods that are still being set up aren't shown here.
  return (
    <SectionGroup
      footer={intl.formatMessage({
        defaultMessage:
          'The default payment method is used for bill charges, automatically by plan or manually by an administrator.',
      })}
      header={header}
    >
      {paymentMethods.map((paymentMethod, index) => (
        <ListItemLabelValuePaymentMethod
          isBorderBottom={index < paymentMethods.length - 1}
          key={paymentMethod.id}
          paymentMethod={paymentMethod}
          value={paymentMethod.isDefault && intl.formatMessage({ defaultMessage: 'Default' })}
          valueIsDescriptionIOS
        />
      ))}
    </SectionGroup>
  );
}
