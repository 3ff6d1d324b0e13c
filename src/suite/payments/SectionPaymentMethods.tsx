/*
 * Renders the section in which one way to pay is chosen from those in a request's answer. The
 * request's state decides first between a loader, a failure with its own list item, an empty text
 * and the radio list. The choice itself is held by the parent: a tap hands the whole option to
 * `onSelect`, and `selected` comes back as a prop to mark its row. Notes below the list join the
 * caller's footer with a hint about saving the payment method.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { ListItemRadio } from '@/components/list-items/ListItemRadio';
import { ListFailure } from '@/components/lists/ListFailure';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useAppSelector } from '@/store/store';
import type { RecordRequest } from '@/store/useRequest';
import { getHasFeatureAccess } from '@/suite/organizations/selectors';
import { isGiven } from '@/utils/is-given';
import { displayCredits } from './money';
import { getPaymentTypeLabel, paymentTypeIsCredits, paymentTypeIsSavable } from './payment-types';
import type { PaymentOption, PaymentOptions } from './types';

interface Props {
  footer: readonly ReactNode[];
  footerError?: string | false;
  isDisabled: boolean;
  /** There are fewer credits than it costs. */
  isTooLittle?: boolean;
  onSelect: (option: PaymentOption) => void;
  /** The location where something is bought: credits of another one are named after it. */
  organizationId: string;
  /** How loading the options goes. */
  request: RecordRequest & { answer?: PaymentOptions };
  selected: PaymentOption | undefined;
  /** Says that there is no way to pay. */
  textEmpty: string;
}

/** The ways to pay for something, one of them chosen. What costs nothing has no such section. */
export function SectionPaymentMethods({
  footer,
  footerError,
  isDisabled,
  isTooLittle = false,
  onSelect,
  organizationId,
  request,
  selected,
  textEmpty,
}: Props) {
  const intl = useIntl();
  // The hooks stand above the early returns below, because React needs them called in the same
  // order on each render.
  const hasPayments = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'membership'));
  const { answer, error, isLoading } = request;
  const header = intl.formatMessage({ defaultMessage: 'Payment' });
  const options = answer?.paymentMethods ?? [];
  // Credits are looked at first, and the price in money counts if there are none. Without an
  // answer both are undefined, so there is no price.
  const hasPrice = isGiven(answer?.price.credits ?? answer?.price.money);

  if (isLoading) return <SectionGroup header={header} isLoading />;
  if (error) {
    return (
      <SectionGroup header={header}>
        <ListFailure request={request} />
      </SectionGroup>
    );
  }
  // With an option chosen but no price, the section disappears. Without a chosen one, the next
  // line shows `textEmpty` instead.
  if (selected && !hasPrice) return null;
  if (!hasPrice || options.length === 0) return <SectionGroup footer={textEmpty} header={header} />;

  // Gives the balance for options in credits and nothing for others. A missing balance counts as
  // 0. Credits of this location show the sum alone, and those of another add its title after a
  // dot, if it has one.
  const getValue = ({ balance = 0, creditsEmoji, organizationRef, organizationTitle, type }: PaymentOption) => {
    if (!paymentTypeIsCredits(type)) return undefined;
    const credits = displayCredits(balance, creditsEmoji, intl.locale);
    return organizationRef === organizationId || !organizationTitle ? credits : `${credits} • ${organizationTitle}`;
  };
  // The location's own page is only for its members.
  const payments = hasPayments
    ? intl.formatMessage({ defaultMessage: 'Payments' })
    : intl.formatMessage({ defaultMessage: 'Payment Methods' });
  // This is `false` when the chosen type can't be saved, and it goes into `notes` even so.
  const savingNote =
    paymentTypeIsSavable(selected?.type) &&
    intl.formatMessage(
      { defaultMessage: 'The payment method will be saved for quick payments. Manage it on the {payments} page.' },
      { payments },
    );
  return (
    <SectionGroup footerError={footerError} header={header} notes={[...footer, savingNote]}>
      {options.map((option, index) => {
        const label = getPaymentTypeLabel(option.type);
        return (
          <ListItemRadio
            isBorderBottom={index < options.length - 1}
            isChecked={option.id === selected?.id}
            isDisabled={isDisabled}
            key={option.id}
            label={label ? intl.formatMessage(label) : option.label}
            onTap={() => onSelect(option)}
            value={getValue(option)}
            valueIsRed={option.id === selected?.id && isTooLittle}
          />
        );
      })}
    </SectionGroup>
  );
}
