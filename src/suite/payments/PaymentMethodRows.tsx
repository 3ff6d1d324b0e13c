import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { ButtonOutlinedAndroid } from '../../components/buttons/MaterialButtons';
import { openMenuAnchored } from '../../components/feedback/openMenuAnchored';
import { MaterialIcon } from '../../components/icons/MaterialIcon';
import { BankAccountSvg, CardSvg } from '../../components/illustrations/CardSvg';
import { ListItemLabelValue } from '../../components/list-items/ListItemLabelValue';
import type { RowProps } from '../../components/list-items/row-props';
import type { PaymentMethodLook } from './types';

interface Props extends Omit<RowProps, 'label' | 'renderIconLeft'> {
  paymentMethod: PaymentMethodLook;
}

/** A card or bank account by its picture and the name that the service gives it. */
export function ListItemLabelValuePaymentMethod({ paymentMethod, ...row }: Props) {
  const { bankAccount, card, label, type } = paymentMethod;
  const pictures: Record<string, RowProps['renderIconLeft']> = {
    bankAccount: ({ size }) => <BankAccountSvg size={size} type={bankAccount?.type ?? ''} />,
    card: ({ size }) => <CardSvg size={size} type={card?.type ?? ''} />,
  };
  return <ListItemLabelValue {...row} label={label} renderIconLeft={pictures[type]} />;
}

interface MenuEntry {
  label: string;
  onTap?: (id: string) => void;
}

/** What stands at the end of a row whose method can be changed: a menu of the entries that do something. */
function useMenu(id: string, entries: readonly MenuEntry[]): Partial<RowProps> {
  const intl = useIntl();
  const anchor = useRef<View>(null);
  const offered = entries.filter(({ onTap }) => onTap);
  if (!offered.length) return {};
  return {
    iconLabel: intl.formatMessage({ defaultMessage: 'Edit' }),
    onIconTap: async () => {
      const index = await openMenuAnchored({ anchor, labels: offered.map(({ label }) => label) });
      if (index !== undefined) offered[index]?.onTap?.(id);
    },
    renderIcon: (icon) => (
      <View collapsable={false} ref={anchor}>
        <MaterialIcon {...icon} name="more-vert" />
      </View>
    ),
  };
}

interface SavedProps extends Props {
  id: string;
  isDefault: boolean;
  onDelete?: (id: string) => void;
  onEdit?: (id: string) => void;
  onSetAsDefault?: (id: string) => void;
}

/** A saved method, with what may be done to it. */
export function ListItemLabelValuePaymentMethodWithIcon({
  isDefault,
  onDelete,
  onEdit,
  onSetAsDefault,
  ...row
}: SavedProps) {
  const intl = useIntl();
  const menu = useMenu(row.id, [
    { label: intl.formatMessage({ defaultMessage: 'Set a Default' }), onTap: onSetAsDefault },
    { label: intl.formatMessage({ defaultMessage: 'Edit' }), onTap: onEdit },
    { label: intl.formatMessage({ defaultMessage: 'Delete' }), onTap: onDelete },
  ]);
  const value = isDefault ? intl.formatMessage({ defaultMessage: 'Default' }) : undefined;
  return <ListItemLabelValuePaymentMethod {...row} {...menu} value={value} />;
}

interface SetupProps extends Props {
  id: string;
  isActionRequired: boolean;
  onDelete: (id: string) => void;
  onVerify?: (id: string) => void;
}

/** A method that is still being added. */
export function ListItemLabelValuePaymentMethodSetupWithIcon({
  isActionRequired,
  onDelete,
  onVerify,
  ...row
}: SetupProps) {
  const intl = useIntl();
  const menu = useMenu(row.id, [{ label: intl.formatMessage({ defaultMessage: 'Delete' }), onTap: onDelete }]);
  const renderVerify = () => (
    <ButtonOutlinedAndroid label={intl.formatMessage({ defaultMessage: 'Verify' })} onTap={() => onVerify?.(row.id)} />
  );
  return (
    <ListItemLabelValuePaymentMethod
      {...row}
      {...menu}
      renderIconCustom={onVerify && renderVerify}
      value={
        isActionRequired
          ? intl.formatMessage({ defaultMessage: 'Requires Verification' })
          : intl.formatMessage({ defaultMessage: 'Processing' })
      }
      valueIsRed={isActionRequired}
    />
  );
}
