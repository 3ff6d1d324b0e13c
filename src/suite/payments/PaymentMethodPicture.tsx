/*
 * Draws a payment method's picture from SVG fragments chosen by its type.
 */
import { MaterialIcon } from '../../components';
import { SvgPicture } from '../../components/illustrations/SvgPicture';
import { useTheme } from '../../utils/theme';
import { bankAccounts, cards, getBank } from './drawings';
import type { PaymentMethodLook } from './types';

interface Props {
  paymentMethod: PaymentMethodLook;
  size: number;
}

/** The card's brand or the kind of the bank account; nothing for any other method. */
export function PaymentMethodPicture({ paymentMethod, size }: Props) {
  const { colors } = useTheme();
  const { bankAccount, card, type } = paymentMethod;
  const isCard = type === 'card';
  if (!isCard && type !== 'bankAccount') return null;

  // A bank account without a drawing of its own falls back to a general bank in the theme's
  // colour. A card has no such fallback here, so an unknown brand gets the icon below.
  const svg = isCard ? cards[card?.type ?? ''] : (bankAccounts[bankAccount?.type ?? ''] ?? getBank(colors.primary));
  if (!svg) return <MaterialIcon color={colors.primary} name="credit-card" size={size} />;
  // The drawings are bare fragments laid out on a 50 by 50 grid; this wrapper lets them scale to
  // the requested size.
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 50 50">${svg}</svg>`;
  return <SvgPicture height={size} svg={drawing} width={size} />;
}
