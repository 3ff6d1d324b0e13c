/*
 * Lays out what the credits pages of a member and of a company have in common: the balance with a
 * note on credits that lapse, the way to the history and the options to buy. The page passes in
 * everything in which the two differ, and also owns the request behind the balances. Apart from
 * that, a transaction id makes the body fetch that transaction and open it in a modal over the
 * page.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonFullWithIconBalanceHistory } from '@/components/buttons/ButtonFullWithIcon';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import { openModalAtOnce } from '@/navigation/stacks';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { displayCredits } from '@/suite/payments/money';
import { getDateTimeConfig } from '@/utils/time-formats';
import { useNow } from '@/utils/useNow';
import { CreditsLamp } from './CreditsLamp';
import { fetchTransactionCreditsGet } from './requests';
import { type CreditBalances, getCreditsLapse } from './rules';
import { SectionCreditOptions } from './SectionCreditOptions';
import type { CreditOwnerRef } from './types';

interface Props {
  balances: CreditBalances;
  /** Says that credits lapse; the texts have different ids for members and for companies. */
  getLapseText: (values: { date: string; pointsExpiring: string }) => string;
  historyPage:
    | 'PageOrganizationMembershipCompanyTransactionsCredits'
    | 'PageOrganizationMembershipUserTransactionsCredits';
  organization: Organization;
  /**
   * The company's page gives `companyRef` here, the member's page `membershipRefOwner`.
   */
  owner: CreditOwnerRef;
  /**
   * Used for pulling to refresh only; the balances themselves come in through `balances`.
   */
  request: { isRefreshing: boolean; refresh: () => void };
  /** The one that a link is about. */
  transactionId?: string;
}

/** Shows the transaction that the page was opened for, once. */
function useLinkedTransaction(organization: Organization, transactionId: string | undefined) {
  const { answer: transaction } = useRequest(fetchTransactionCreditsGet, transactionId ? { transactionId } : undefined);
  // The id that was shown last. A refreshed answer with the same id doesn't open the modal again,
  // while another id does. It's a ref because a change of it needs no render.
  const shownId = useRef<string>(undefined);
  // Reads the latest organization without making it a dependency, so a new organization object
  // alone doesn't run the effect again.
  const show = useEffectEvent(() => {
    if (!transaction || shownId.current === transaction.id) return;
    // Noted before the modal opens, so that a further run finds it done.
    shownId.current = transaction.id;
    // Not a tap: the one that opened the page mustn't hold it back.
    openModalAtOnce('ModalOrganizationTransaction', { organization, transaction });
  });
  useEffect(() => {
    if (transaction) show();
  }, [transaction]);
}

/** What somebody's credits come to, what happened to them, and how to get more. */
export function CreditsBody({
  balances,
  getLapseText,
  historyPage,
  organization,
  owner,
  request,
  transactionId,
}: Props) {
  const intl = useIntl();
  const now = useNow();
  const { openPage } = useScreen();
  const { id: organizationId, timezoneId } = organization;
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationId));
  useLinkedTransaction(organization, transactionId);
  // Without a lapse the lamp gets no note. Otherwise the date is formatted with the location's
  // time zone, not left to the device's. A balance that is missing counts as 0.
  const lapse = getCreditsLapse(balances, now);
  return (
    <PageBodySafeAreaScrollView onRefresh={request.refresh} refreshing={request.isRefreshing}>
      <CreditsLamp
        amount={displayCredits(balances.creditsBalance ?? 0, creditsEmoji, intl.locale)}
        note={
          lapse &&
          getLapseText({
            date: intl.formatDate(lapse.date, getDateTimeConfig(timezoneId)),
            pointsExpiring: displayCredits(lapse.amount, creditsEmoji, intl.locale),
          })
        }
      />
      <SectionGroup>
        <ButtonFullWithIconBalanceHistory
          href={getHref(historyPage, { organizationId })}
          label={intl.formatMessage({ defaultMessage: 'Transactions' })}
          onTap={() => openPage(historyPage, { organizationId })}
        />
      </SectionGroup>
      <SectionCreditOptions organization={organization} owner={owner} />
    </PageBodySafeAreaScrollView>
  );
}
