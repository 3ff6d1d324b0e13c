import { useIntl } from 'react-intl';
import { getPriceFormat } from '../charts/formats';
import { PieChart } from '../charts/PieChart';
import type { Slice } from '../charts/ring';
import { getDescription } from './descriptions';
import { getRankedSlices } from './series-names';

interface CountProps {
  description?: string;
  label: string;
  value: number | undefined;
}

/** A number by itself. */
export const CountChart = ({ value = 0, ...rest }: CountProps) => <PieChart {...rest} slices={[{ value }]} />;

/** Shares of everything that there ever was. */
export function TotalsChart({ label, slices }: { label: string; slices: readonly Slice[] | null | undefined }) {
  const intl = useIntl();
  return slices ? <PieChart description={getDescription(intl, 'allTime')} label={label} slices={slices} /> : null;
}

interface RankingProps {
  /** Of amounts of money. */
  currencyCode?: string;
  /** Without it there is no chart. */
  items: readonly { title?: string; value: number }[] | null | undefined;
  label: string;
  other: number | null | undefined;
}

/** Which rooms or desks are used most, or earn most. */
export function RankingChart({ currencyCode, items, label, other }: RankingProps) {
  const intl = useIntl();
  if (!items) return null;
  return (
    <PieChart
      description={getDescription(intl, 'allTime')}
      formatValue={currencyCode ? getPriceFormat(intl, currencyCode) : undefined}
      label={label}
      size="medium"
      slices={getRankedSlices(intl, items, other)}
    />
  );
}
