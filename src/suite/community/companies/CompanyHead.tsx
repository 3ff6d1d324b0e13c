import { type IntlShape, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { COLUMN, EDGE } from '../../../components/layout/sizes';
import { StyledText } from '../../../components/texts/StyledText';
import { useAppSelector } from '../../../store/store';
import { useTheme } from '../../../utils/theme';
import { getUsersInCompany } from './selectors';
import type { Company } from './types';

function getNumberOfMembersFormatMessage(intl: IntlShape, number: number): string {
  const texts: Partial<Record<Intl.LDMLPluralRule, string>> = {
    few: intl.formatMessage({ id: 'number-of-members-few', defaultMessage: '{number} Members' }, { number }),
    one: intl.formatMessage({ id: 'number-of-member-one', defaultMessage: '{number} Member' }, { number }),
  };
  const other = intl.formatMessage({ id: 'number-of-members-other', defaultMessage: '{number} Members' }, { number });
  return (texts[intl.formatPlural(number)] ?? other).toLocaleLowerCase(intl.locale);
}

/** What the company is called, and how many people it has. */
export function CompanyHead({ company: { id, organizationRef, title } }: { company: Company }) {
  const intl = useIntl();
  const { colors } = useTheme();
  const memberCount = useAppSelector((state) => getUsersInCompany(state, organizationRef, id).length);
  return (
    <View style={styles.head}>
      <StyledText
        human="largeTitleEmphasized"
        material="textAppearanceHeadlineLarge"
        role="heading"
        styleTextAlign="center"
      >
        {title}
      </StyledText>
      {memberCount > 0 && (
        <StyledText
          human="subhead"
          material="textAppearanceBodyMedium"
          styleColor={colors.onSurfaceVariant}
          styleTextAlign="center"
        >
          {getNumberOfMembersFormatMessage(intl, memberCount)}
        </StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { ...COLUMN, gap: 4, paddingBottom: 8, paddingHorizontal: EDGE, paddingTop: 4 },
});
