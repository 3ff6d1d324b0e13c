/*
 * Draws list rows for payment methods in three degrees: a plain one to look at, a saved one with a
 * menu, and one still being set up. The latter two add their menu and status text and then hand
 * everything to the plain row, which picks the picture and the label. Which actions exist is
 * decided by the caller through the handlers it passes.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ButtonOutlinedAndroid } from '@/components/buttons/MaterialButtons';
import { BankAccountSvg, CardSvg } from '@/components/illustrations/CardSvg';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import type { RowProps } from '@/components/list-items/row-props';
import { useRowMenu } from '@/components/list-items/useRowMenu';
import type { PaymentMethodLook } from './types';

interface Props extends Omit<RowProps, 'label' | 'renderIconLeft'> {
  paymentMethod: PaymentMethodLook;
}

/** A card or bank account by its picture and the name that the service gives it. */
export function ListItemLabelValuePaymentMethod({ paymentMethod, ...row }: Props) {
  const { bankAccount, card, label, type } = paymentMethod;
  // Keyed by the method's type. A type other than these two finds no renderer, so its row is drawn
  // with the label and no picture.
  const pictures: Record<string, RowProps['renderIconLeft']> = {
    bankAccount: ({ size }) => <BankAccountSvg size={size} type={bankAccount?.type ?? ''} />,
    card: ({ size }) => <CardSvg size={size} type={card?.type ?? ''} />,
  };
  return <ListItemLabelValue {...row} label={label} renderIconLeft={pictures[type]} />;
}

/**
 * The handlers are optional because the caller leaves out what isn't allowed, such as deleting the
 * default method while a plan depends on it.
 */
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
  // The entries are listed in a fixed order whatever is allowed; an action that was withheld has
  // an undefined onTap.
  const menu = useRowMenu(row.id, [
    { label: intl.formatMessage({ defaultMessage: 'Set a Default' }), onTap: onSetAsDefault },
    { label: intl.formatMessage({ defaultMessage: 'Edit' }), onTap: onEdit },
    { isDestructive: true, label: intl.formatMessage({ defaultMessage: 'Delete' }), onTap: onDelete },
  ]);
  // Spread after the row's own props below, the menu and this value win over anything of the same
  // name that the caller passed.
  const value = isDefault ? intl.formatMessage({ defaultMessage: 'Default' }) : undefined;
  return <ListItemLabelValuePaymentMethod {...row} {...menu} value={value} />;
}

/**
 * Unlike for a saved method, onDelete is required: a setup can be given up at any stage.
 */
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
  const menu = useRowMenu(row.id, [
    { isDestructive: true, label: intl.formatMessage({ defaultMessage: 'Delete' }), onTap: onDelete },
  ]);
  // Under the text: beside it, a phone leaves no room for either.
  const renderValue: RowProps['renderValue'] = (value) => (
    <View style={styles.toVerify}>
      {value}
      <ButtonOutlinedAndroid
        label={intl.formatMessage({ defaultMessage: 'Verify' })}
        onTap={() => onVerify?.(row.id)}
      />
    </View>
  );
  // With isActionRequired and onVerify given, the row reads "Requires Verification" in red with
  // the Verify button beneath. When no action is required, SectionSavedMethods passes no onVerify,
  // so renderValue is undefined and the row just says "Processing".
  return (
    <ListItemLabelValuePaymentMethod
      {...row}
      {...menu}
      renderValue={onVerify && renderValue}
      value={
        isActionRequired
          ? intl.formatMessage({ defaultMessage: 'Requires Verification' })
          : intl.formatMessage({ defaultMessage: 'Processing' })
      }
      valueIsDescription={isActionRequired}
      valueIsRed={isActionRequired}
    />
  );
}

/**
 * Aligning to the start keeps the button as wide as its label instead of stretching it across the
 * column.
 */
const styles = StyleSheet.create({ toVerify: { alignItems: 'flex-start', gap: 8 } });
