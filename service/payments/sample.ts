import type { Card } from './routes';
import { createPaymentRequests } from './window';

/** What two people have paid with before. */
const createCards = (): Card[] => [
  {
    card: { type: 'visa' },
    id: 'visa-of-nora',
    isDefault: true,
    label: 'Visa •••• 4242',
    mask: '4242',
    organizationRef: 'old-brewery',
    organizations: ['Old Brewery', 'Harbour Loft'],
    type: 'card',
    userRef: 'nora',
  },
  {
    card: { type: 'mastercard' },
    id: 'mastercard-of-leo',
    isDefault: true,
    label: 'Mastercard •••• 4444',
    mask: '4444',
    organizationRef: 'old-brewery',
    organizations: ['Old Brewery'],
    type: 'card',
    userRef: 'leo',
  },
];

export const createPaymentData = () => ({
  cards: createCards(),
  paymentRequests: createPaymentRequests(),
});
