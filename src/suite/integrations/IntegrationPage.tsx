import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { PageBodySafeAreaScrollView } from '../../components/bodies/PageBodySafeAreaScrollView';
import { ButtonBigPrimary } from '../../components/buttons/ButtonBigPrimary';
import { ButtonFullListItem } from '../../components/buttons/ButtonFullListItem';
import { ButtonsFooterWrapper } from '../../components/buttons/ButtonsFooterWrapper';
import { ButtonsRowColumn } from '../../components/buttons/ButtonsRowColumn';
import { ButtonTextSmall } from '../../components/buttons/ButtonTextSmall';
import { useConfirmation } from '../../components/feedback/useConfirmation';
import { ListItemLoader } from '../../components/list-items/ListItemLoader';
import { SectionGroup } from '../../components/sections/SectionGroup';
import { SectionHeader } from '../../components/sections/SectionHeader';
import { TextNoteSecondary } from '../../components/texts/TextNoteSecondary';
import { TextUniversalMedium } from '../../components/texts/TextUniversalMedium';
import { EXCEPTION_KISI_UNAUTHORIZED } from '../../store/error-types';
import { NoAccess } from '../account/NoAccess';
import type { IntegrationAccount } from './types';
import type { Integration } from './useIntegration';
import { VendorPicture } from './VendorPicture';
import type { Vendor } from './vendors';

type OnDone<Account> = (account: Account) => void;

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
  if (!integration.hasAccess) return <NoAccess />;
  return (
    <VendorBody description={description} vendor={integration.vendor}>
      <Details {...props} />
    </VendorBody>
  );
}

/** What all vendors' pages begin with. */
export function VendorBody({
  children,
  description,
  vendor,
}: {
  children: ReactNode;
  description: string;
  vendor: Vendor;
}) {
  return (
    <PageBodySafeAreaScrollView>
      <VendorPicture Icon={vendor.Icon} />
      <SectionHeader label={vendor.name} />
      <TextUniversalMedium>{description}</TextUniversalMedium>
      {children}
    </PageBodySafeAreaScrollView>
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
  const intl = useIntl();
  const { account, isLinked, keep, request } = integration;
  const edit = (edited: Account) => onEdit?.(edited, keep);
  const connect = () =>
    onConnect((connected) => {
      keep(connected);
      edit(connected);
    });

  if (!isLinked) return canChange ? <ButtonConnect isLoading={isConnecting} onTap={connect} /> : <AskToConnect />;
  if (!account && (request.isLoading || request.isRefreshing)) return <ListItemLoader />;
  return (
    <>
      <SectionAccountHeader onEditTap={canChange && account && onEdit ? () => edit(account) : undefined} />
      {account ? children(account) : <AccountMissing request={request} />}
      {!canChange && (
        <TextNoteSecondary>
          {intl.formatMessage({
            defaultMessage: 'Ask your product administrator to edit or disconnect the integration.',
          })}
        </TextNoteSecondary>
      )}
      {canChange && <ButtonDisconnect integration={integration} text={disconnectText} />}
      {account && footer?.(account)}
    </>
  );
}

export function SectionAccountHeader({ onEditTap }: { onEditTap?: () => void }) {
  const intl = useIntl();
  return (
    <SectionHeader
      buttonRight={
        onEditTap && <ButtonTextSmall label={intl.formatMessage({ defaultMessage: 'Edit' })} onTap={onEditTap} />
      }
      label={intl.formatMessage({ defaultMessage: 'Account' })}
    />
  );
}

export function AskToConnect() {
  const intl = useIntl();
  return (
    <TextNoteSecondary>
      {intl.formatMessage({ defaultMessage: 'Ask your product administrator to connect the integration.' })}
    </TextNoteSecondary>
  );
}

interface ButtonConnectProps {
  isLoading?: boolean;
  label?: string;
  onTap: () => void;
}

export function ButtonConnect({ label, ...button }: ButtonConnectProps) {
  const intl = useIntl();
  const text = label ?? intl.formatMessage({ defaultMessage: 'Connect' });
  return Platform.OS === 'ios' ? (
    <ButtonsFooterWrapper>
      <ButtonBigPrimary {...button} label={text} />
    </ButtonsFooterWrapper>
  ) : (
    <SectionGroup>
      <ButtonsRowColumn>
        <ButtonFullListItem {...button} label={text} />
      </ButtonsRowColumn>
    </SectionGroup>
  );
}

/** The vendor may refuse the account that is stored: then it can still be disconnected. */
function AccountMissing({ request: { error, refresh } }: Pick<Integration<IntegrationAccount>, 'request'>) {
  const intl = useIntl();
  const ownWords = error?.type === EXCEPTION_KISI_UNAUTHORIZED && error.message;
  return (
    <>
      <SectionGroup
        footerError={
          ownWords ||
          intl.formatMessage({ defaultMessage: "Couldn't get the account data. Check the internet and try again." })
        }
      />
      <SectionGroup>
        <ButtonsRowColumn>
          <ButtonFullListItem
            label={intl.formatMessage({ defaultMessage: 'Retry' })}
            onTap={refresh}
            typeAndroid="filled-tonal"
          />
        </ButtonsRowColumn>
      </SectionGroup>
    </>
  );
}

interface ButtonDisconnectProps<Account extends IntegrationAccount> {
  integration: Integration<Account>;
  text?: string;
}

function ButtonDisconnect<Account extends IntegrationAccount>({ integration, text }: ButtonDisconnectProps<Account>) {
  const intl = useIntl();
  const confirm = useConfirmation();
  const { disconnection, vendor } = integration;
  const name = { integration: vendor.name };
  const question = {
    text: text ?? intl.formatMessage({ defaultMessage: 'Are you sure you want to disconnect {integration}?' }, name),
    title: intl.formatMessage({ defaultMessage: 'Disconnect {integration}' }, name),
  };
  return (
    <SectionGroup>
      <ButtonsRowColumn>
        <ButtonFullListItem
          isDestructive
          isLoading={disconnection.isRunning}
          label={intl.formatMessage({ defaultMessage: 'Disconnect' })}
          onTap={() => confirm(question, disconnection.run)}
          typeAndroid="outlined"
        />
      </ButtonsRowColumn>
    </SectionGroup>
  );
}
