/*
 * Shows a paged history for whatever operation and filters it is given, so the pages that use it
 * differ just in those. Loaded transactions come from usePages, are sorted here and drawn as
 * ListButtonTransaction rows. A tap opens the modal with the organization and the transaction
 * themselves.
 */
import { useIntl } from 'react-intl';
import { PageBodyPages } from '@/components/bodies/PageBodyPages';
import { BUTTON_3_LINES_HEIGHT } from '@/components/layout/sizes';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { usePages } from '@/store/usePages';
import type { Operation } from '@/store/useRequest';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import type { TransactionsPage } from '../requests';
import { getSortedBalanceHistoryByDate } from '../rules';
import { ListButtonTransaction } from './ListButtonTransaction';

interface Props<Filters> {
  /** Whose history it is. */
  filters: Filters;
  /**
   * Takes the filters plus an optional searchQueryNext, so an operation must also work without
   * one, as for a first page.
   */
  operation: Operation<Filters & { searchQueryNext?: string }, TransactionsPage>;
  organizationId: string;
}

/** Movements of credits or of money, the latest first. */
export function TransactionHistory<Filters extends object>({ filters, operation, organizationId }: Props<Filters>) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const organization = useOrganization(organizationId);
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationId));
  // The last argument takes the list out of a TransactionsPage. What is loaded so far is sorted as
  // a whole at each render, so the order also holds where one page meets the next.
  const pages = usePages(operation, filters, ({ transactions }) => transactions);
  return (
    <PageBodyPages
      getRowHeight={() => BUTTON_3_LINES_HEIGHT}
      pages={{ ...pages, items: getSortedBalanceHistoryByDate(pages.items) }}
      renderRow={({ isBorderBottom, item: transaction }) => (
        <ListButtonTransaction
          creditsEmoji={creditsEmoji}
          isBorderBottom={isBorderBottom}
          onTap={() => openModal('ModalOrganizationTransaction', { organization, transaction })}
          transaction={transaction}
        />
      )}
      textFailed={intl.formatMessage({
        id: 'components-page-body-transactions-failure',
        defaultMessage: "Couldn't show transactions. Check the internet and try again.",
      })}
      titleEmpty={intl.formatMessage({
        id: 'components-page-body-transactions-empty',
        defaultMessage: 'No Transactions',
      })}
    />
  );
}
