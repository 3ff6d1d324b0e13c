/*
 * Lays out one plan: its title and times, the credits, the discounts and the payment, or a notice
 * if none is assigned. It takes the plan fields from whatever record carries them, so that a
 * membership and a company can both be passed in. Location-wide matters such as currency, time
 * zone and whether credits exist come from the organization. The discount and payment parts drop
 * out by themselves when they have nothing to show.
 */
import { useIntl } from 'react-intl';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { StyledText } from '@/components/texts/StyledText';
import { TextUniversalMediumHelper } from '@/components/texts/TextUniversalMedium';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { discounts } from '@/suite/plans/discounts';
import { getSortedPlanAddons, isPlanAssigned } from '@/suite/plans/rules';
import { getPlanTimes, getPlanTotalText } from '@/suite/plans/texts';
import type { PlanAssignment } from '@/suite/plans/types';
import { isFilled } from '@/utils/checks';

interface Props {
  organization: Organization;
  /**
   * May be an empty object, as the person's own plan page passes when it has no membership.
   */
  plan: PlanAssignment;
}

/** The plan of a member or of a company, as they see it themselves. */
export function PlanSummary({ organization, plan }: Props) {
  const intl = useIntl();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // Comes after the hooks, which have to run whether or not there is a plan: one can end while the
  // page is open, and the next render then takes this branch.
  if (!isPlanAssigned(plan)) {
    return (
      <PageBodyNoData
        text={intl.formatMessage({ defaultMessage: 'To subscribe to a plan, contact an administrator.' })}
        title={intl.formatMessage({ defaultMessage: 'No Plan' })}
      />
    );
  }
  // The lines of the plan's times serve as their own keys, so no two of them may be equal. Credits
  // show even at 0, as long as the location uses them.
  return (
    <PageBodySafeAreaScrollView>
      {isFilled(plan.planTitle) && <SectionTitle label={plan.planTitle ?? ''} noMarginTop />}
      {getPlanTimes(intl, plan, organization.timezoneId).map((line) => (
        <TextUniversalMediumHelper key={line}>{line}</TextUniversalMediumHelper>
      ))}
      {organization.creditsEnabled && (
        <SectionGroup>
          <ListItemLabelValue
            iconLeftNameAndroid="grade"
            label={intl.formatMessage({ defaultMessage: 'Expiring Credits' })}
            value={displayCredits(plan.planCredits ?? 0, creditsEmoji, intl.locale)}
          />
        </SectionGroup>
      )}
      <SectionDiscounts plan={plan} />
      <SectionPayment organization={organization} plan={plan} />
    </PageBodySafeAreaScrollView>
  );
}

function SectionDiscounts({ plan }: Pick<Props, 'plan'>) {
  const intl = useIntl();
  // Builds the field's name from the discount's key. A missing field gives `Number(undefined)`,
  // which is NaN, and NaN > 0 is false, so it drops out just like 0; a value of 50 stays and shows
  // as '50%'.
  const given = discounts.filter(({ key }) => Number(plan[`planDiscount${key}`]) > 0);
  // Without this an empty group would remain under its header.
  if (given.length === 0) return null;
  return (
    <SectionGroup header={intl.formatMessage({ defaultMessage: 'Discounts' })}>
      {given.map(({ key, label }, index) => (
        <ListItemLabelValue
          isBorderBottom={index < given.length - 1}
          isSmallAndroid
          key={key}
          label={intl.formatMessage(label)}
          value={`${plan[`planDiscount${key}`]}%`}
        />
      ))}
    </SectionGroup>
  );
}

/**
 * Lists the price and the add-ons with the total below. The total isn't summed here: it is taken
 * from `planWithAddonsPrice`, and `??` falls back to the bare price only when that is null or
 * undefined, so a total of 0 is kept.
 */
function SectionPayment({ organization, plan }: Props) {
  const intl = useIntl();
  const addons = getSortedPlanAddons(plan.planAddons);
  const price = plan.planPrice ?? 0;
  // Both must be absent: a plan at price 0 with one add-on still gets the section, with a price
  // line of zero above the add-on.
  if (price === 0 && addons.length === 0) return null;
  const display = (amount: number) => displayPrice(amount, organization.currencyCode, intl.locale);
  // Borders separate rows and never close the group: the price has one only if add-ons follow, and
  // of three add-ons the first two have one.
  return (
    <SectionGroup
      footer={
        <StyledText material="textAppearanceTitleSmall">
          {getPlanTotalText(intl, organization, plan.planWithAddonsPrice ?? price)}
        </StyledText>
      }
      header={intl.formatMessage({ defaultMessage: 'Payment' })}
    >
      <ListItemLabelValue
        iconLeftNameAndroid="payment"
        isBorderBottom={addons.length > 0}
        label={intl.formatMessage({ defaultMessage: 'Price' })}
        value={display(price)}
      />
      {addons.map(({ amount, id, title }, index) => (
        <ListItemLabelValue
          isBorderBottom={index < addons.length - 1}
          isPaddingLeftAndroid
          key={id}
          label={title}
          value={display(amount)}
        />
      ))}
    </SectionGroup>
  );
}
