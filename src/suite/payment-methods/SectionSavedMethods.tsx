/*
 * Lists saved payment methods and those still being set up, and lets the person add, verify, edit,
 * delete or choose a default. The owner says which requests to use, useSavedMethods holds the
 * lists and their changes, and useMethodSetup runs the gateway's page on top of them. A handler
 * that is left undefined is how this section tells a row that an action isn't available. Deletions
 * go through a confirmation first.
 */
import { useIntl } from 'react-intl';
import { ButtonFullListItem } from '@/components/buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '@/components/buttons/ButtonsRowColumn';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { ListFailure } from '@/components/lists/ListFailure';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import {
  ListItemLabelValuePaymentMethodSetupWithIcon,
  ListItemLabelValuePaymentMethodWithIcon,
} from '@/suite/payments/PaymentMethodRows';
import { useMethodSetup } from './useMethodSetup';
import { type MethodsOwner, useSavedMethods } from './useSavedMethods';

interface Props<Scope> {
  /** A plan is paid with the default method, which then can't be deleted. */
  hasPlan: boolean;
  owner: MethodsOwner<Scope>;
}

/** The cards and accounts that bills and quick payments are charged to. */
export function SectionSavedMethods<Scope extends object>({ hasPlan, owner }: Props<Scope>) {
  const intl = useIntl();
  const confirm = useConfirmation();
  const { openModal } = useScreen();
  const methods = useSavedMethods(owner);
  // Takes the result of the line above, because a finished setup has to refresh the same lists
  // that are drawn here.
  const setup = useMethodSetup(owner, methods);
  const { error, isLoading, lists, remove, removeSetup, replace, setAsDefault } = methods;
  const { paymentMethods, paymentMethodSetups } = lists;

  const header = intl.formatMessage({ defaultMessage: 'Payment Methods' });
  if (isLoading) return <SectionGroup header={header} isLoading />;
  // The hook clears this error once it has lists of its own, so a failed first request doesn't
  // hide methods that were fetched later.
  if (error) {
    return (
      <SectionGroup header={header}>
        <ListFailure
          request={methods.request}
          text={intl.formatMessage({
            defaultMessage: "Couldn't fetch payment methods. Check internet connection.",
          })}
        />
      </SectionGroup>
    );
  }

  const question = {
    text: intl.formatMessage({ defaultMessage: 'Are you sure you want to delete this payment method?' }),
    title: intl.formatMessage({ defaultMessage: 'Delete Payment Method' }),
  };
  // Setups count too: with no saved method and one setup the sum is 1, so the footer is shown and
  // the button gets its padding.
  const hasMethods = paymentMethods.length + paymentMethodSetups.length > 0;
  return (
    <SectionGroup
      footer={
        hasMethods &&
        intl.formatMessage({
          defaultMessage:
            'The default payment method is used for bill charges, automatically by plan or manually by an administrator.',
        })
      }
      header={header}
    >
      {paymentMethods.map((paymentMethod) => {
        // A missing isDefault counts as false. For a member with a plan, the default card gets
        // neither Delete nor Set a Default, and no Edit either, since that needs a companyRef.
        // Another card of the same member gets Delete, and Set a Default if the owner has
        // setDefault.
        const { id, isDefault = false, type } = paymentMethod;
        // Taking the company id as an argument keeps it a plain string after the check for
        // companyRef below. The modal hands the saved method to replace, which swaps it into the
        // list by id without another fetch.
        const edit = (companyId: string) => () =>
          openModal('ModalPaymentMethodEdit', { companyId, onSaved: replace, paymentMethod });
        return (
          <ListItemLabelValuePaymentMethodWithIcon
            id={id}
            isBorderBottom
            isDefault={isDefault}
            key={id}
            onDelete={isDefault && hasPlan ? undefined : () => confirm(question, () => remove.run(id))}
            onEdit={owner.companyRef && type === 'card' ? edit(owner.companyRef) : undefined}
            onSetAsDefault={isDefault || !owner.setDefault ? undefined : () => setAsDefault.run(id)}
            paymentMethod={paymentMethod}
          />
        );
      })}
      {paymentMethodSetups.map((paymentMethod) => {
        // Verification is offered just for a setup that waits for the person; deletion is offered
        // for either kind and uses removeSetup, as setups are kept in a list of their own.
        const { id, isActionRequired = false } = paymentMethod;
        return (
          <ListItemLabelValuePaymentMethodSetupWithIcon
            id={id}
            isActionRequired={isActionRequired}
            isBorderBottom
            key={id}
            onDelete={() => confirm(question, () => removeSetup.run(id))}
            onVerify={isActionRequired ? setup.verify : undefined}
            paymentMethod={paymentMethod}
          />
        );
      })}
      <ButtonsRowColumn isPaddingLeftAndroid={hasMethods}>
        <ButtonFullListItem
          iconLeftNameAndroid="add"
          isDisabled={setup.isRunning}
          isLoading={setup.isRunning}
          label={intl.formatMessage({ defaultMessage: 'Add' })}
          onTap={() => setup.add()}
          typeAndroid="filled-tonal"
        />
      </ButtonsRowColumn>
    </SectionGroup>
  );
}
