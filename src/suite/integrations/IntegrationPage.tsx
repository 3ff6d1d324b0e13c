import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { ButtonFullListItem } from '@/components/buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '@/components/buttons/ButtonsRowColumn';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { ListItemLoader } from '@/components/list-items/ListItemLoader';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { isRefusal, toRefusal } from './refusal';
import type { IntegrationAccount, OnDone } from './types';
import type { Integration } from './useIntegration';
import { AskToChange, AskToConnect, ButtonConnect, SectionAccountHeader, VendorBody } from './VendorBody';

interface Props<Account extends IntegrationAccount> {
  /** Whether the person may connect, change and disconnect, and not only look. */
  canChange?: boolean;
  /** What is known of the account. */
  children: (account: Account) => ReactNode;
  /** What the vendor does. */
  description: string;
  /** What a disconnection brings with it. */
  disconnectText?: string;
  /** What stands under the account. */
  footer?: (account: Account) => ReactNode;
  integration: Integration<Account>;
  isConnecting?: boolean;
  /** Opens the way to a new account, which ends with `onDone`. */
  onConnect: (onDone: OnDone<Account>) => void;
  /** Opens the form that changes the account; it follows a connection too. */
  onEdit?: (account: Account, onDone: OnDone<Account>) => void;
}

/** An outside service: what it does, and the account with it, to be connected, changed and disconnected. */
export function IntegrationPage<Account extends IntegrationAccount>(props: Props<Account>) {
  const { description, integration } = props;
  return (
    <VendorBody description={description} vendor={integration.vendor}>
      <Details {...props} />
    </VendorBody>
  );
}

function Details<Account extends IntegrationAccount>({
  canChange = true,
  children,
  disconnectText,
  footer,
  integration,
  isConnecting,
  onConnect,
  onEdit,
}: Props<Account>) {
  const { account, isLinked, keep, request } = integration;
  const edit = (edited: Account) => onEdit?.(edited, keep);
  const connect = () =>
    onConnect((connected, isClosed) => {
      keep(connected);
      if (!isClosed) edit(connected);
    });

  // Its answer, should it come after a new connection, would undo that.
  if (!isLinked)
    return canChange ? (
      <ButtonConnect isLoading={isConnecting || request.isLoading} onTap={connect} />
    ) : (
      <AskToConnect />
    );
  if (!account && integration.isLoading) return <ListItemLoader />;
  return (
    <>
      <SectionAccountHeader onEditTap={canChange && account && onEdit ? () => edit(account) : undefined} />
      {account ? children(account) : <AccountMissing integration={integration} />}
      {!canChange && <AskToChange />}
      {(canChange || !account) && (
        <AccountButtons canDisconnect={canChange} integration={integration} text={disconnectText} />
      )}
      {account && footer?.(account)}
    </>
  );
}

interface PartProps<Account extends IntegrationAccount> {
  integration: Integration<Account>;
}

/** The vendor may refuse the account that is stored, and say why. */
function AccountMissing<Account extends IntegrationAccount>({ integration }: PartProps<Account>) {
  const intl = useIntl();
  const error = toRefusal(integration.request.error);
  return (
    <SectionGroup
      footerError={
        isRefusal(error.type)
          ? getErrorTypeForSuite(error, intl)
          : intl.formatMessage({ defaultMessage: "Couldn't get the account data. Check the internet and try again." })
      }
    />
  );
}

/** Also for an account that nobody can read any more. */
function AccountButtons<Account extends IntegrationAccount>({
  canDisconnect,
  integration,
  text,
}: PartProps<Account> & { canDisconnect: boolean; text?: string }) {
  const intl = useIntl();
  const confirm = useConfirmation();
  const { account, disconnection, request, vendor } = integration;
  const name = { integration: vendor.name };
  const question = {
    text: text ?? intl.formatMessage({ defaultMessage: 'Are you sure you want to disconnect {integration}?' }, name),
    title: intl.formatMessage({ defaultMessage: 'Disconnect {integration}' }, name),
  };
  return (
    <SectionGroup>
      <ButtonsRowColumn>
        {!account && (
          <ButtonFullListItem
            label={intl.formatMessage({ defaultMessage: 'Retry' })}
            onTap={request.refresh}
            typeAndroid="filled-tonal"
          />
        )}
        {canDisconnect && (
          <ButtonFullListItem
            isDestructive
            isLoading={disconnection.isRunning}
            label={intl.formatMessage({ defaultMessage: 'Disconnect' })}
            onTap={() => confirm(question, disconnection.run)}
            typeAndroid="outlined"
          />
        )}
      </ButtonsRowColumn>
    </SectionGroup>
  );
}
