import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonFullWithIconBalanceHistory } from '@/components/buttons/ButtonFullWithIcon';
import { SectionGroup } from '@/components/sections/SectionGroup';

interface Props {
  /** The methods to pay with, where the location's gateway keeps any. */
  children?: ReactNode;
  historyHref: string | undefined;
  onHistoryTap: () => void;
}

/** How somebody pays: every such page begins with what they have paid. */
export function PaymentsBody({ children, historyHref, onHistoryTap }: Props) {
  const intl = useIntl();
  return (
    <PageBodySafeAreaScrollView>
      <SectionGroup>
        <ButtonFullWithIconBalanceHistory
          href={historyHref}
          label={intl.formatMessage({ defaultMessage: 'Transactions' })}
          onTap={onHistoryTap}
        />
      </SectionGroup>
      {children}
    </PageBodySafeAreaScrollView>
  );
}
