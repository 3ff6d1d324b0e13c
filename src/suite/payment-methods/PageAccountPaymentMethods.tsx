/*
 * Lists the payment methods that a request returns for the current network, and lets the person
 * delete them. A tap on a row's icon asks first, and the confirmed question runs the removal with
 * that row's id. The answer of the request isn't changed by a deletion: the page remembers the
 * deleted ids and leaves them out when it renders. Loading, failure and an empty list each have a
 * body of their own, checked in that order.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { fetchPaymentMethodsGet } from '@/suite/account/requests';
import { getNetworkId } from '@/suite/organizations/selectors';
import { ListItemLabelValuePaymentMethod } from '@/suite/payments/PaymentMethodRows';
import { fetchPaymentMethodDelete } from './requests';

/** The cards and bank accounts that the person saved while paying. */
export default function PageAccountPaymentMethods() {
  const intl = useIntl();
  const confirm = useConfirmation();
  const networkRef = useAppSelector(getNetworkId);
  const { answer, isLoading, isRefreshing, refresh } = useRequest(fetchPaymentMethodsGet, { networkRef });
  // An id stays here after a refresh too, so an answer that still holds the deleted method doesn't
  // bring its row back.
  const [deletedIds, setDeletedIds] = useState<readonly string[]>([]);
  const removal = useAction(
    async (paymentMethodId: string) => {
      // The id is noted after the request has resolved, so a failed deletion leaves the row in
      // place.
      await fetchPaymentMethodDelete({ paymentMethodId });
      // Adds to the latest ids, not to those of the render that started the removal: if 'a' and
      // 'b' are deleted at once, the result is ['a', 'b'] and neither is lost.
      setDeletedIds((ids) => [...ids, paymentMethodId]);
    },
    { key: (id) => id },
  );

  // `isRefreshing` brings the loader only while there is no answer, as on a retry after a failure;
  // by itself it doesn't hide a list that is already there.
  if (isLoading || (!answer && isRefreshing)) return <PageBodyLoader />;
  if (!answer) {
    return (
      <PageBodyError
        onRetry={refresh}
        text={intl.formatMessage({ defaultMessage: "Couldn't fetch payment methods. Check internet connection." })}
      />
    );
  }
  // Deleting the last method leaves an empty array, which leads to the empty state below without a
  // new request.
  const methods = answer.filter(({ id }) => !deletedIds.includes(id));
  if (!methods.length) {
    return (
      <PageBodyNoData
        text={intl.formatMessage({
          defaultMessage: 'Paying for something saves the payment method for quick payments.',
        })}
        title={intl.formatMessage({ defaultMessage: 'No Payment Methods' })}
      />
    );
  }
  // The same for all rows: which method is meant comes from the tapped row's callback, not from
  // the question.
  const question = {
    text: intl.formatMessage({ defaultMessage: 'Are you sure you want to delete this payment method?' }),
    title: intl.formatMessage({ defaultMessage: 'Delete Payment Method' }),
  };
  return (
    <PageBodySafeAreaScrollView>
      <SectionGroup>
        {methods.map((method, index) => (
          <ListItemLabelValuePaymentMethod
            iconLabel={intl.formatMessage({ defaultMessage: 'Delete' })}
            iconRightNameAndroid="delete"
            id={method.id}
            isBorderBottom={index < methods.length - 1}
            key={method.id}
            onIconTap={() => confirm(question, () => removal.run(method.id))}
            paymentMethod={method}
            value={intl.formatList(method.organizations ?? [], { type: 'conjunction' })}
          />
        ))}
      </SectionGroup>
    </PageBodySafeAreaScrollView>
  );
}
