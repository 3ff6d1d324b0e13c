import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { PageBodyNoData } from '../../components/bodies/PageBodyNoData';
import { PageBodySafeAreaScrollView } from '../../components/bodies/PageBodySafeAreaScrollView';
import { PicturePlaceholder } from '../../components/illustrations/PicturePlaceholder';
import { CardFilledAndroid } from '../../components/layout/CardWrapper';
import { COLUMN, EDGE } from '../../components/layout/sizes';
import { ListItemLabelValue } from '../../components/list-items/ListItemLabelValue';
import { SectionGroup } from '../../components/sections/SectionGroup';
import { StyledText } from '../../components/texts/StyledText';
import { useAppSelector } from '../../store/store';
import { isFilled } from '../../utils/checks';
import { useTheme } from '../../utils/theme';
import { formatInterval, getDateConfig } from '../../utils/time-formats';
import { getCreditsEmoji } from '../organizations/selectors';
import type { Organization } from '../organizations/types';
import { displayCredits, displayPrice } from '../payments/money';
import { discounts } from '../plans/discounts';
import { getSortedPlanAddons, isCompanyPlan } from '../plans/rules';
import type { PlanAssignment } from '../plans/types';

interface Props {
  organization: Organization;
  plan: PlanAssignment;
}

/** The plan of a member or of a company, as they see it themselves. */
export function PlanSummary({ organization, plan }: Props) {
  const intl = useIntl();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  if (!isCompanyPlan(plan)) {
    return (
      <PageBodyNoData
        text={intl.formatMessage({ defaultMessage: 'To subscribe to a plan, contact an administrator.' })}
        title={intl.formatMessage({ defaultMessage: 'No Plan' })}
      />
    );
  }
  return (
    <PageBodySafeAreaScrollView>
      <PlanHead organization={organization} plan={plan} />
      {organization.creditsEnabled && (
        <SectionGroup>
          <ListItemLabelValue
            iconLeftNameAndroid="grade"
            label={intl.formatMessage({ defaultMessage: 'Expiring Credits' })}
            value={displayCredits(plan.planCredits ?? 0, creditsEmoji)}
          />
        </SectionGroup>
      )}
      <SectionDiscounts plan={plan} />
      <SectionPayment organization={organization} plan={plan} />
    </PageBodySafeAreaScrollView>
  );
}

function PlanHead({ organization: { timezoneId }, plan }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const { planDateEnd, planIntervalDateEnd, planIntervalDateStart, planTitle } = plan;
  const format = (date: string) => intl.formatDate(date, getDateConfig(timezoneId));
  const small = { material: 'textAppearanceBodyMedium', styleColor: colors.onSurfaceVariant } as const;
  return (
    <View style={styles.column}>
      <CardFilledAndroid>
        <View style={styles.picture}>
          <PicturePlaceholder id={planTitle ?? ''} kind="plan" />
        </View>
        <View style={styles.texts}>
          {isFilled(planTitle) && (
            <StyledText material="textAppearanceHeadlineSmall" role="heading">
              {planTitle}
            </StyledText>
          )}
          {planDateEnd && (
            <StyledText {...small}>
              {intl.formatMessage({ defaultMessage: 'Until {endDate}' }, { endDate: format(planDateEnd) })}
            </StyledText>
          )}
          {planIntervalDateStart && planIntervalDateEnd && (
            <StyledText {...small}>
              {intl.formatMessage({ defaultMessage: 'Current Period' })}
              {': '}
              {formatInterval(format(planIntervalDateStart), format(planIntervalDateEnd))}
            </StyledText>
          )}
        </View>
      </CardFilledAndroid>
    </View>
  );
}

function SectionDiscounts({ plan }: Pick<Props, 'plan'>) {
  const intl = useIntl();
  const given = discounts.filter(({ key }) => Number(plan[`planDiscount${key}`]) > 0);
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

function SectionPayment({ organization: { currencyCode }, plan }: Props) {
  const intl = useIntl();
  const addons = getSortedPlanAddons(plan.planAddons);
  const price = plan.planPrice ?? 0;
  if (price === 0 && addons.length === 0) return null;
  const display = (amount: number) => displayPrice(amount, currencyCode, intl.locale);
  return (
    <SectionGroup
      footer={
        <StyledText material="textAppearanceTitleSmall">
          {intl.formatMessage(
            { defaultMessage: 'The total price is {price}' },
            { price: display(plan.planWithAddonsPrice ?? price) },
          )}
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

const styles = StyleSheet.create({
  column: { ...COLUMN, paddingBottom: 8, paddingHorizontal: EDGE, paddingTop: 8 },
  picture: { aspectRatio: 2, width: '100%' },
  texts: { gap: 2, paddingBottom: 16, paddingHorizontal: 16, paddingTop: 12 },
});
