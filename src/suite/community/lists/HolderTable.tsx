/*
 * Builds the table that administrators see on wide windows: a head whose titles sort, and rows
 * whose cells stand below them. Head and rows both take order and widths from `getTableColumns`,
 * which keeps them in line as long as they get the same organization. A row fills the `title`
 * column with its children and looks up the other columns by id in `cells`. The button that
 * assigns a plan isn't a cell but lies over the columns of the plan.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ButtonOutlinedAndroid } from '@/components/buttons/MaterialButtons';
import { BankAccountSvg, CardSvg } from '@/components/illustrations/CardSvg';
import { EDGE } from '@/components/layout/sizes';
import { TableCell, TableCellColumn, TableCellHeader, TableCellRow } from '@/components/lists/TableCell';
import { TableHead, TableRow } from '@/components/lists/TableRow';
import { StyledText } from '@/components/texts/StyledText';
import type { Organization } from '@/suite/organizations/types';
import { displayDebtOrSurplus } from '@/suite/payments/debts';
import { displayMask } from '@/suite/payments/payment-methods';
import { isPlanAssigned } from '@/suite/plans/rules';
import { getPlanPrice, getPlanTitle } from '@/suite/plans/texts';
import { useTheme } from '@/utils/theme';
import { getCreditsText, getPlanEnd, getPlanRenewal, type Place } from './holder-texts';
import { getNextSortBy, type Holder, type SortBy, type SortColumn } from './sorting';
import { getTableColumns } from './table-columns';

interface HeadProps {
  /** What the first column is called. */
  labelName: string;
  /**
   * Gets the finished sorting, not the tapped column: `getNextSortBy` has already worked it out
   * from the current one.
   */
  onSortByChange: (sortBy: SortBy) => void;
  organization: Organization;
  sortBy: SortBy;
}

/** The titles of the columns; a tap sorts by one, and a second tap the other way round. */
export function HolderTableHead({ labelName, onSortByChange, organization, sortBy }: HeadProps) {
  const intl = useIntl();
  return (
    <TableHead>
      {getTableColumns(organization).map(({ id, isAmount, label, width }) => (
        <TableCellHeader
          column={id}
          isAtEnd={isAmount}
          key={id}
          onSortByTap={(column) => onSortByChange(getNextSortBy(sortBy, column))}
          sortBy={sortBy}
          styleWidth={`${width}%`}
        >
          {label ? intl.formatMessage(label) : labelName}
        </TableCellHeader>
      ))}
    </TableHead>
  );
}

/**
 * Anything falsy becomes a dash, so the cells below can pass on undefined as it is. The number 0
 * would become one too, which is why amounts have to arrive as formatted text.
 */
function CellText({ children, color }: { children?: ReactNode; color?: string }) {
  return (
    <StyledText material="textAppearanceBodyMedium" numberOfLines={3} styleColor={color}>
      {children || '-'}
    </StyledText>
  );
}

interface CellProps {
  holder: Holder;
  place: Place;
}

function PlanCell({ holder, place }: CellProps) {
  const { colors } = useTheme();
  const { creditsEmoji, intl, organization } = place;
  if (!isPlanAssigned(holder)) return <CellText />;
  return (
    <TableCellColumn>
      <StyledText material="textAppearanceBodyMedium" numberOfLines={1}>
        {getPlanTitle(intl, holder.planTitle)}
      </StyledText>
      <StyledText material="textAppearanceBodyMedium" numberOfLines={2} styleColor={colors.onSurfaceVariant}>
        {getPlanPrice({ creditsEmoji, intl, organization }, holder.planWithAddonsPrice, holder.planCredits)}
      </StyledText>
    </TableCellColumn>
  );
}

function PaymentMethodCell({ holder }: CellProps) {
  if (!holder.paymentMethod) return <CellText />;
  const { bankAccount, card, type } = holder.paymentMethod;
  return (
    <TableCellRow>
      {type === 'card' && <CardSvg size={20} type={card?.type ?? ''} />}
      {type === 'bankAccount' && <BankAccountSvg size={20} type={bankAccount?.type ?? ''} />}
      <CellText>{displayMask(holder)}</CellText>
    </TableCellRow>
  );
}

function BillsCell({ holder: { billBalanceTotal: balance, id }, place }: CellProps) {
  const { colors } = useTheme();
  // Tests the type because 0 is a balance to display, and only a missing one gets the dash. A
  // balance of -180 is a debt and takes the error color; 0 and 20 keep the default.
  if (typeof balance !== 'number') return <CellText />;
  return (
    <CellText color={balance < 0 ? colors.error : undefined}>{displayDebtOrSurplus(place, { balance, id })}</CellText>
  );
}

/**
 * The type asks for an entry for each sort column except `title`, so a new column doesn't compile
 * until it has a cell here.
 */
const cells: Record<Exclude<SortColumn, 'title'>, (props: CellProps) => ReactNode> = {
  planTitle: PlanCell,
  planIntervalDateEnd: ({ holder, place }) => <CellText>{getPlanRenewal(place, holder)}</CellText>,
  planDateEnd: ({ holder, place }) => <CellText>{getPlanEnd(place, holder)}</CellText>,
  paymentMethod: PaymentMethodCell,
  // A missing balance counts as zero credits. The dash stands where `getCreditsText` returns
  // undefined because credits don't apply to the holder.
  creditsBalance: ({ holder, place }) => <CellText>{getCreditsText(place, holder)}</CellText>,
  billBalanceTotal: BillsCell,
};

interface NameProps {
  icons?: ReactNode;
  name: string;
  /**
   * With a note the name is cut to one line, without one it may take two, so the texts never need
   * more than two lines.
   */
  note?: string | null;
  noteColor?: string;
}

/** What the first column says. */
export function TableName({ icons, name, note, noteColor }: NameProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.name}>
      <View style={styles.nameLine}>
        <StyledText material="textAppearanceTitleSmall" numberOfLines={note ? 1 : 2} style={styles.nameText}>
          {name}
        </StyledText>
        {icons}
      </View>
      {note && (
        <StyledText
          material="textAppearanceBodyMedium"
          numberOfLines={1}
          styleColor={noteColor ?? colors.onSurfaceVariant}
        >
          {note}
        </StyledText>
      )}
    </View>
  );
}

interface RowProps extends CellProps {
  /** What stands under "Name". */
  children: ReactNode;
  href?: string;
  isBorderBottom: boolean;
  label: string;
  /** Only for somebody who may get a plan and has none. */
  onPlanAssign?: () => void;
  onTap: () => void;
}

/** One member or company, with what they have and owe. */
export function HolderTableRow({ children, holder, onPlanAssign, place, ...row }: RowProps) {
  const columns = getTableColumns(place.organization);
  // The button starts where the first column ends, so this relies on the name being the first
  // column. With a width of 30 it starts at 30% of the row.
  const nameWidth = columns[0]?.width ?? 0;
  // Falsy without a callback or once a plan is assigned. The same value decides below whether the
  // cells of the plan stay empty.
  const assign = onPlanAssign && !isPlanAssigned(holder) && (
    <View style={[styles.assign, { start: `${nameWidth}%` }]}>
      <ButtonOutlinedAndroid
        label={place.intl.formatMessage({ defaultMessage: 'Assign Plan' })}
        onTap={() => onPlanAssign()}
      />
    </View>
  );
  return (
    <TableRow {...row} action={assign}>
      {columns.map(({ id, isAmount, width }) => {
        if (id === 'title') {
          return (
            <TableCell key={id} styleWidth={`${width}%`}>
              {children}
            </TableCell>
          );
        }
        const Cell = cells[id];
        // These columns lie under the button, so their contents are left out. The cells themselves
        // stay, since their widths hold the later columns in place.
        const isLeftOut = assign && ['planTitle', 'planIntervalDateEnd', 'planDateEnd'].includes(id);
        return (
          <TableCell isAtEnd={isAmount} key={id} styleWidth={`${width}%`}>
            {!isLeftOut && <Cell holder={holder} place={place} />}
          </TableCell>
        );
      })}
    </TableRow>
  );
}

const styles = StyleSheet.create({
  assign: { bottom: 0, justifyContent: 'center', paddingHorizontal: EDGE / 2, position: 'absolute', top: 0 },
  name: { flexShrink: 1 },
  nameLine: { alignItems: 'center', flexDirection: 'row', gap: 4 },
  nameText: { flexShrink: 1 },
});
