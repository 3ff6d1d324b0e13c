import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { COLUMN, EDGE } from '../../../components/layout/sizes';
import { StyledText } from '../../../components/texts/StyledText';
import { useAppSelector } from '../../../store/store';
import { useTheme } from '../../../utils/theme';
import { getNumberOfMembers } from './number-of-members';
import { getUsersInCompany } from './selectors';
import type { Company } from './types';

interface Props {
  company: Company;
  /** Whether the app may know of some of its people only. */
  isIncomplete: boolean;
}

/** What the company is called, and how many people it has. */
export function CompanyHead({ company: { id, organizationRef, title }, isIncomplete }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const memberCount = useAppSelector((state) => getUsersInCompany(state, organizationRef, id).length);
  const countText = getNumberOfMembers(intl, memberCount);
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
      {memberCount > 0 && !isIncomplete && (
        <StyledText
          human="subhead"
          material="textAppearanceBodyMedium"
          styleColor={colors.onSurfaceVariant}
          styleTextAlign="center"
        >
          {/* A German noun keeps its capital. */}
          {intl.locale === 'de' ? countText : countText.toLocaleLowerCase(intl.locale)}
        </StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { ...COLUMN, gap: 4, paddingBottom: 8, paddingHorizontal: EDGE, paddingTop: 4 },
});
