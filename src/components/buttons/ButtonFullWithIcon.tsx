import { Row } from '../base/Row';
import type { MaterialIconName } from '../icons/MaterialIcon';
import type { RowProps } from '../list-items/row-props';

/** An entry that leads from a hub to one of its pages. Neither its icon nor its size is the caller's. */
const entry = (iconLeftNameAndroid: MaterialIconName, isSmallAndroid: boolean) => (props: RowProps) => (
  <Row {...props} iconLeftNameAndroid={iconLeftNameAndroid} isSmallAndroid={isSmallAndroid} />
);

export const ButtonFullWithIconBalanceHistory = entry('layers', true);
export const ButtonFullWithIconBenefitApplication = entry('loyalty', true);
export const ButtonFullWithIconBill = entry('receipt', false);
export const ButtonFullWithIconCompanyProfile = entry('supervisor-account', true);
export const ButtonFullWithIconCredits = entry('grade', false);
export const ButtonFullWithIconDeskBooking = entry('event-seat', true);
export const ButtonFullWithIconEventPass = entry('local-activity', true);
export const ButtonFullWithIconPlan = entry('fact-check', true);
export const ButtonFullWithIconPrinting = entry('print', true);
export const ButtonFullWithIconRoomBooking = entry('meeting-room', true);
export const ButtonFullWithIconServiceApplication = entry('work-outline', true);
export const ButtonFullWithIconSettings = entry('settings', true);

/** Small until it has a card to show. */
export function ButtonFullWithIconCard({ value, ...rest }: RowProps) {
  return <Row {...rest} iconLeftNameAndroid="credit-card" isSmallAndroid={!value} value={value} />;
}
