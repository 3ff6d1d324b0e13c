/*
 * Draws the sections of a visit that deal with its date, its code and its check-in and check-out.
 * SectionVisit takes the visit and the organization's settings as props and decides from them
 * which rows exist, with times formatted for the organization's timezone. CodeRow draws the code,
 * splitting it for the eye while keeping it whole as text.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, Text, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { COLUMN, EDGE, RADIUS } from '@/components/layout/sizes';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { StyledText } from '@/components/texts/StyledText';
import type { Organization } from '@/suite/organizations/types';
import { useTheme } from '@/utils/theme';
import { getDateTimeConfig } from '@/utils/time-formats';
import type { Visit } from './types';
import { VisitDate } from './VisitDate';
import { getVisitDuration } from './visit-duration';

interface Props {
  /**
   * Takes away the footer about sharing the code, which is addressed to the people who receive the
   * visitor.
   */
  isVisitor: boolean;
  organization: Organization;
  visit: Visit;
}

/** When somebody comes, with which code, and whether they came. */
export function SectionVisit({ isVisitor, organization, visit }: Props) {
  const intl = useIntl();
  const { timezoneId, visitorsCheckOutEnabled } = organization;
  const { checkInDate, checkOutDate, code, date, visitorEmail, visitRequestRef } = visit;
  const none = intl.formatMessage({ defaultMessage: 'None' });
  // Absent times, be they null or undefined, read as None, so a visitor who hasn't come yet still
  // has a check-in row.
  const format = (instant: string | null | undefined) =>
    instant ? intl.formatDate(instant, getDateTimeConfig(timezoneId)) : none;
  // The check-out row needs both the organization's setting and a check-in. With the setting off
  // it stays hidden even if the visit has a check-out date. Boolean turns a date or null into a
  // plain true or false for isBorderBottom.
  const hasCheckOut = Boolean(visitorsCheckOutEnabled && checkInDate);
  // A visit that began as a request has no registration section. The duration is worked out only
  // when there is a check-out date; before that the row says None under the shorter label.
  return (
    <>
      {!visitRequestRef && (
        <SectionGroup header={intl.formatMessage({ defaultMessage: 'Registration' })}>
          <ListItemLabelValue
            iconLeftNameAndroid="access-time"
            label={intl.formatMessage({ defaultMessage: 'Date' })}
            renderValue={() => <VisitDate material="textAppearanceBodyLarge" timezoneId={timezoneId} visit={visit} />}
            value={format(date)}
          />
        </SectionGroup>
      )}
      <SectionGroup
        footer={
          !isVisitor &&
          intl.formatMessage(
            { defaultMessage: "The code was sent to {visitorEmail}. If it's lost, share it with your visitor." },
            { visitorEmail },
          )
        }
        header={intl.formatMessage({ defaultMessage: 'Visit' })}
      >
        <CodeRow code={code} />
      </SectionGroup>
      <SectionGroup>
        <ListItemLabelValue
          iconLeftNameAndroid="access-time"
          isBorderBottom={hasCheckOut}
          label={intl.formatMessage({ id: 'check-in-visit-label', defaultMessage: 'Check In' })}
          value={format(checkInDate)}
        />
        {hasCheckOut && (
          <ListItemLabelValue
            iconLeftNameAndroid="access-time"
            label={
              checkOutDate
                ? intl.formatMessage({ defaultMessage: 'Check Out (duration)' })
                : intl.formatMessage({ id: 'check-out-visit-label', defaultMessage: 'Check Out' })
            }
            value={checkOutDate ? `${format(checkOutDate)} (${getVisitDuration(intl, visit)})` : none}
            valueIsDescriptionIOS
          />
        )}
      </SectionGroup>
    </>
  );
}

/** What lets the visitor in: read in two halves, copied and spoken as one. */
function CodeRow({ code }: { code: string }) {
  const intl = useIntl();
  const { colors } = useTheme();
  const color = { styleColor: colors.onPrimaryContainer };
  // Rounded up, so the first half gets the extra character. ABC123 has 6 characters and gives 3:
  // AB, then C with wide letter spacing, then 123. ABCDE gives 3 as well and reads ABC DE. An
  // empty code gives 0, and all three slices are empty.
  const half = Math.ceil(code.length / 2);
  // The gap is letter spacing after the last character of the first half, not a space, so
  // selecting and copying yields the code unbroken. The label holds the whole code for screen
  // readers, which might otherwise read the pieces one by one.
  return (
    <View style={[styles.code, { backgroundColor: colors.primaryContainer }]}>
      <MaterialIcon color={colors.onPrimaryContainer} name="vpn-key" />
      <StyledText {...color} material="textAppearanceBodyLarge" style={styles.label}>
        {intl.formatMessage({ defaultMessage: 'Code' })}
      </StyledText>
      <StyledText {...color} aria-label={code} material="textAppearanceHeadlineLarge" selectable>
        {code.slice(0, half - 1)}
        <Text style={styles.gap}>{code.slice(half - 1, half)}</Text>
        {code.slice(half)}
      </StyledText>
    </View>
  );
}

/**
 * The label grows to fill the row, which pushes the code to its far end; minHeight rather than a
 * fixed height leaves room for a second line.
 */
const styles = StyleSheet.create({
  code: {
    ...COLUMN,
    alignItems: 'center',
    borderRadius: RADIUS,
    columnGap: EDGE,
    flexDirection: 'row',
    // In large letters the code stands under its name.
    flexWrap: 'wrap',
    minHeight: 72,
    padding: EDGE,
  },
  gap: { letterSpacing: 10 },
  label: { flexGrow: 1 },
});
