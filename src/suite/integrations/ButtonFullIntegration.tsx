import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { ButtonFull } from '../../components/buttons/ButtonFull';
import { IconWarning } from '../../components/icons/IconWarning';
import { StatusBadge } from '../../components/icons/StatusBadge';
import type { RowProps } from '../../components/list-items/row-props';
import { type Theme, useTheme } from '../../utils/theme';
import type { IntegrationConnectionStatus, IntegrationSyncStatus } from './types';

const statusColors: Record<IntegrationConnectionStatus, keyof Theme['colors']> = {
  INTEGRATION_CONNECTION_STATUS_CONNECTED: 'green',
  INTEGRATION_CONNECTION_STATUS_INCOMPLETE: 'yellow',
  INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED: 'outline',
};

/** A status in words, behind a dot in its colour. */
export function IntegrationStatus({ children, status }: { children: ReactNode; status: IntegrationConnectionStatus }) {
  const { colors } = useTheme();
  return <StatusBadge color={colors[statusColors[status]]}>{children}</StatusBadge>;
}

interface Props extends RowProps {
  connectionStatus?: IntegrationConnectionStatus;
  syncStatus?: IntegrationSyncStatus;
}

/** An outside service, and how the account with it is doing. */
export function ButtonFullIntegration({ connectionStatus, syncStatus, ...rest }: Props) {
  const intl = useIntl();
  const labels: Record<IntegrationConnectionStatus, string> = {
    INTEGRATION_CONNECTION_STATUS_CONNECTED: intl.formatMessage({ defaultMessage: 'Connected' }),
    INTEGRATION_CONNECTION_STATUS_INCOMPLETE: intl.formatMessage({ defaultMessage: 'Incomplete' }),
    INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED: intl.formatMessage({ defaultMessage: 'Not connected' }),
  };
  return (
    <ButtonFull
      {...rest}
      isPaddingLeftAndroid
      renderIconCustom={
        syncStatus === 'INTEGRATION_SYNC_STATUS_ERROR' ? ({ size }) => <IconWarning size={size} /> : undefined
      }
      renderValue={(value) =>
        connectionStatus ? <IntegrationStatus status={connectionStatus}>{value}</IntegrationStatus> : value
      }
      value={connectionStatus && labels[connectionStatus]}
      valueIsDescription
    />
  );
}
