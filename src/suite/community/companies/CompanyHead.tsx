import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { COLUMN, EDGE } from '@/components/layout/sizes';
import { useScreenName } from '@/components/nav-bars/ScreenFrame';
import { StyledText } from '@/components/texts/StyledText';
import { useAppSelector } from '@/store/store';
import type { RecordRequest } from '@/store/useRequest';
import { useTheme } from '@/utils/theme';
import { getNumberOfMembers } from './number-of-members';
import { getUsersInCompany } from './selectors';
import type { Company } from './types';

interface Props {
  company: Company;
  /** What loads the company with its people. */
  request: RecordRequest;
}

/** What the company is called, and how many people it has. */
export function CompanyHead({ company: { id, organizationRef, title }, request }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const memberCount = useAppSelector((state) => getUsersInCompany(state, organizationRef, id).length);
  const countText = getNumberOfMembers(intl, memberCount);
  useScreenName(title);
  // Before the company is loaded, the app may know of nobody but the viewer.
  const isKnown = !request.error && memberCount > (request.isLoading ? 1 : 0);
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
      {isKnown && (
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
