/*
 * Shows the credits of one owner, company or member alike, and opens the modal that changes them.
 * The balances come in as props and are split into an expiring part, shown once a plan has begun,
 * and a permanent part. Both parts get their stepper from one helper, which passes the chosen
 * direction and kind of credits to the modal. Nothing here writes a balance; new numbers arrive
 * through the props.
 */
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonFullWithIconBalanceHistory } from '@/components/buttons/ButtonFullWithIcon';
import { ListItemStepper } from '@/components/list-items/ListItemStepper';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { displayCredits, roundCredits } from '@/suite/payments/money';
import { parseDateToTimestamp } from '@/utils/dates';
import { humanizeDate } from '@/utils/durations';
import { useNow } from '@/utils/useNow';
import { CreditsLamp } from '../CreditsLamp';
import {
  type CreditBalances,
  getBalancePermanent,
  getCreditsLapse,
  getDefaultValueForChargingCredits,
  getDefaultValueForGivingCredits,
} from '../rules';
import type { CreditOwnerRef } from '../types';

interface Props {
  balances: CreditBalances;
  /**
   * May be undefined, in which case the history button has only its tap handler to go by.
   */
  historyHref: string | undefined;
  onHistoryTap: () => void;
  organization: Organization;
  owner: CreditOwnerRef;
  /** Says of permanent credits that they stay; its id differs between members and companies. */
  permanentText: string;
}

/** What a company or a member has, to be given more or charged. */
export function BalanceManagement({ balances, historyHref, onHistoryTap, organization, owner, permanentText }: Props) {
  const intl = useIntl();
  const now = useNow();
  const { openModal } = useScreen();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // Uses the same moment as the check of the plan below, so that the footer and the group it
  // belongs to can't disagree about the time. Where there is no lapse the footer is left out.
  const lapse = getCreditsLapse(balances, now);
  // Needs a plan period and a start that isn't in the future. A start date that gives no timestamp
  // counts as 0, so such a plan is taken as begun.
  const hasPlanBegun = Boolean(balances.planPeriod) && (parseDateToTimestamp(balances.planDateStart) ?? 0) <= now;
  // Goes on whichever group comes first: the expiring one once the plan has begun, otherwise the
  // permanent one.
  const header = intl.formatMessage({ defaultMessage: 'Manage Credits' });

  // Builds the props that both steppers spread. Plus and minus don't count up or down; each opens
  // the modal with an amount to start from.
  const getStepper = (balance: number, isExpiring: boolean) => {
    const open = (isCharge: boolean, amountDefault: string) =>
      openModal('ModalOrganizationCommunityTransactionCreditsCreate', {
        amountDefault,
        isCharge,
        isExpiring,
        organization,
        owner,
      });
    return {
      // The suggestion for a charge depends on the balance of this part alone, while the one for
      // giving takes no balance. The amount is text, since it fills an input.
      onMinusTap: () => open(true, getDefaultValueForChargingCredits(balance)),
      onPlusTap: () => open(false, getDefaultValueForGivingCredits()),
      value: balance,
      valueText: displayCredits(balance, creditsEmoji, intl.locale),
    };
  };
  return (
    <PageBodySafeAreaScrollView>
      <CreditsLamp amount={displayCredits(balances.creditsBalance ?? 0, creditsEmoji, intl.locale)} />
      <SectionGroup>
        <ButtonFullWithIconBalanceHistory
          href={historyHref}
          label={intl.formatMessage({ defaultMessage: 'Transactions' })}
          onTap={onHistoryTap}
        />
      </SectionGroup>
      {hasPlanBegun && (
        <SectionGroup
          footer={
            lapse &&
            intl.formatMessage(
              { defaultMessage: 'Expire in {duration}.' },
              // German says "in 30 Tagen" where the duration alone is "30 Tage".
              { duration: humanizeDate(lapse.date - now, intl.formatNumber).replace(/Tage$/, 'Tagen') },
            )
          }
          header={header}
        >
          <ListItemStepper
            {...getStepper(roundCredits(balances.creditsBalanceExpiring ?? 0), true)}
            label={intl.formatMessage({ defaultMessage: 'Expiring' })}
          />
        </SectionGroup>
      )}
      <SectionGroup footer={permanentText} header={hasPlanBegun ? undefined : header}>
        <ListItemStepper
          {...getStepper(getBalancePermanent(balances), false)}
          label={intl.formatMessage({ defaultMessage: 'Permanent' })}
        />
      </SectionGroup>
    </PageBodySafeAreaScrollView>
  );
}
