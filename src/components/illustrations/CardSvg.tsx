import { useTheme } from '@/utils/theme';
import { MaterialIcon } from '../icons/MaterialIcon';
import type { MarkName } from './marks';
import { type MarkProps, SquareMark } from './SvgMark';

const brands: { [type: string]: MarkName | undefined } = {
  americanExpress: 'amex',
  diners: 'diners',
  discover: 'discover',
  jcb: 'jcb',
  mastercard: 'mastercard',
  unionPay: 'unionPay',
  visa: 'visa',
};

interface Props extends MarkProps {
  /** The card's brand as the service names it; any other is a plain card. */
  type: string;
}

export function CardSvg({ size, style, type }: Props) {
  const { colors } = useTheme();
  const brand = brands[type];
  if (!brand) return <MaterialIcon color={colors.primary} name="credit-card" size={size} />;
  return <SquareMark name={brand} size={size} style={style} />;
}

const bankAccounts: { [type: string]: MarkName | undefined } = { ach: 'ach', sepa: 'sepa' };

/** The same for an account at a bank. */
export function BankAccountSvg({ size, style, type }: Props) {
  return <SquareMark name={bankAccounts[type] ?? 'bank'} size={size} style={style} />;
}
