/*
 * Shows a button that opens the customer's Stripe record in an embedded view.
 */
import { useIntl } from 'react-intl';
import { ButtonExternal } from '@/components/buttons/ButtonExternal';
import { ButtonExternalWrapper } from '@/components/buttons/ButtonsRowColumn';
import { openURLEmbedded } from '@/components/feedback/openURL';

interface Props {
  /** Their record at the gateway, if they have one. */
  customer: { link: string } | null | undefined;
}

export function SectionStripeCustomer({ customer }: Props) {
  const intl = useIntl();
  // Null and undefined are treated alike: without a record there is no link to open, so nothing is
  // drawn.
  if (!customer) return null;
  return (
    <ButtonExternalWrapper>
      <ButtonExternal
        label={intl.formatMessage({ defaultMessage: '{stripeLabel} Customer' }, { stripeLabel: 'Stripe' })}
        onTap={() => openURLEmbedded(customer.link)}
      />
    </ButtonExternalWrapper>
  );
}
