/*
 * Shows the Kisi account of a location and opens the modals that connect or edit it.
 * `IntegrationPage` controls the flow: it gets the integration and calls `onConnect` or `onEdit`
 * with an `onDone`, which goes on to the modal unwrapped. The text for disconnecting is replaced,
 * because plans lose their links to Kisi groups as well. `KisiRows` only turns the account into
 * rows.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { IntegrationPage } from '@/suite/integrations/IntegrationPage';
import { useLocationIntegration } from '@/suite/integrations/useIntegration';
import { useSwitchText, ValueRows } from '@/suite/integrations/ValueRows';
import { getVisibilityLabel } from '@/suite/organizations/visibility-texts';
import type { KisiAccount } from './types';

/**
 * The name selects this screen's props from the navigation table, so the two have to be renamed
 * together.
 */
type Props = ScreenProps<'PageOrganizationSettingsIntegrationsKisi'>;

/** The account behind the doors that members open with this app. */
export default function PageOrganizationSettingsIntegrationsKisi({ organizationId }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  // No copy of the account is kept here. The rows are drawn from the account that
  // `IntegrationPage` passes to its child function, and the edit modal gets the one passed to
  // `onEdit`.
  return (
    <IntegrationPage
      description={intl.formatMessage({
        defaultMessage:
          'Kisi is the cloud-based access control solution that brings enterprise-grade security to any size of business. You can grant temporary access to certain members and companies through a plan. Members can unlock doors quickly and conveniently using this application.',
      })}
      disconnectText={intl.formatMessage(
        {
          defaultMessage:
            'All active plans will be unlinked from {integration} groups. Are you sure you want to disconnect {integration}?',
        },
        { integration: 'Kisi' },
      )}
      integration={useLocationIntegration<KisiAccount>('kisi', organizationId)}
      onConnect={(onDone) => openModal('ModalSettingsIntegrationKisiConnect', { onDone, organizationId })}
      onEdit={(account, onDone) => openModal('ModalSettingsIntegrationKisiUpdate', { account, onDone, organizationId })}
    >
      {(account) => <KisiRows account={account} />}
    </IntegrationPage>
  );
}

/**
 * Renders two groups, one for the account and its organization, one for access. Fields of the
 * account may be missing, so each row either has a fallback or passes the missing value on to
 * `ValueRows`.
 */
function KisiRows({ account }: { account: KisiAccount }) {
  const intl = useIntl();
  // A hook that returns a function, so it is called here at the top of the component and its
  // result is used inside the rows.
  const getSwitchText = useSwitchText();
  const { domain, kisiAccessVisibilityType, notifyEnabled, organizationName, placeName } = account;
  // The first row has the person's name as its label and the email as its description; a missing
  // name leaves the label empty, and a missing image becomes null. In the second group, `&&` keeps
  // a missing visibility away from `getVisibilityLabel`, and `||` makes an empty place name read
  // "Not Selected", just like a missing one.
  return (
    <>
      <ValueRows
        rows={[
          {
            label: account.userName ?? '',
            photoUrl: account.userImage ?? null,
            value: account.userEmail,
            valueIsDescription: true,
          },
          { label: intl.formatMessage({ defaultMessage: 'Organization Name' }), value: organizationName },
          { label: intl.formatMessage({ defaultMessage: 'Organization Domain' }), value: domain },
          { label: intl.formatMessage({ defaultMessage: 'Kisi Emails' }), value: getSwitchText(notifyEnabled) },
        ]}
      />
      <ValueRows
        header={intl.formatMessage({ defaultMessage: 'Access' })}
        rows={[
          {
            label: intl.formatMessage({ defaultMessage: 'Visibility' }),
            value: kisiAccessVisibilityType && getVisibilityLabel(intl, kisiAccessVisibilityType),
          },
          { label: 'Place', value: placeName || intl.formatMessage({ defaultMessage: 'Not Selected' }) },
        ]}
      />
    </>
  );
}
