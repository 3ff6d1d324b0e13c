import { StyleSheet, View } from 'react-native';
import { Row } from '../base/Row';
import type { MaterialIconName } from '../icons/MaterialIcon';
import type { RowProps } from '../list-items/row-props';
import { StyledText } from '../texts/StyledText';

const AMOUNT_HEIGHT = 64;

/** An entry that leads from a hub to one of its pages. Neither its icon nor its size is the caller's. */
const entry = (iconLeftNameAndroid: MaterialIconName) => (props: RowProps) => (
  <Row {...props} iconLeftNameAndroid={iconLeftNameAndroid} isSmallAndroid />
);

/** The same with an amount to be seen at a glance, and close to it what is wrong with it. */
const entryWithAmount =
  (iconLeftNameAndroid: MaterialIconName) =>
  ({ renderIconCustom, ...props }: RowProps) => (
    <Row
      {...props}
      iconLeftNameAndroid={iconLeftNameAndroid}
      renderIconCustom={renderIconCustom && ((icon) => <View style={styles.close}>{renderIconCustom(icon)}</View>)}
      renderValue={() => (
        <StyledText material="textAppearanceTitleLarge" style={styles.amount}>
          {props.value}
        </StyledText>
      )}
      styleHeight={AMOUNT_HEIGHT}
    />
  );

export const ButtonFullWithIconBalanceHistory = entry('layers');
export const ButtonFullWithIconBenefitApplication = entry('loyalty');
export const ButtonFullWithIconBill = entryWithAmount('receipt');
export const ButtonFullWithIconCompanyProfile = entry('supervisor-account');
export const ButtonFullWithIconCredits = entryWithAmount('grade');
export const ButtonFullWithIconDeskBooking = entry('event-seat');
export const ButtonFullWithIconEventPass = entry('local-activity');
export const ButtonFullWithIconPlan = entry('fact-check');
export const ButtonFullWithIconPrinting = entry('print');
export const ButtonFullWithIconRoomBooking = entry('meeting-room');
export const ButtonFullWithIconServiceApplication = entry('work-outline');
export const ButtonFullWithIconSettings = entry('settings');

/** Small until it has a card to show. */
export function ButtonFullWithIconCard({ value, ...rest }: RowProps) {
  return <Row {...rest} iconLeftNameAndroid="credit-card" isSmallAndroid={!value} value={value} />;
}

const styles = StyleSheet.create({
  amount: { fontVariant: ['tabular-nums'] },
  close: { marginStart: -8 },
});
