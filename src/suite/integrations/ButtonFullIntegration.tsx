/*
 * Draws a row for an outside service, with its mark, the state of the connection and a warning
 * when syncing has failed. The two states are independent: the connection gives the words and the
 * coloured dot, and the sync state only decides about the warning icon. Everything else about the
 * row comes from the caller and is passed on to ButtonFull.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { IconWarning } from '@/components/icons/IconWarning';
import { StatusBadge } from '@/components/icons/StatusBadge';
import type { RowProps } from '@/components/list-items/row-props';
import { type Theme, useTheme } from '@/utils/theme';
import type { IntegrationConnectionStatus, IntegrationSyncStatus } from './types';
import type { Vendor } from './vendors';

/**
 * Holds names of theme colours and not the colours themselves, so the dot follows the current
 * theme. The Record type demands an entry for each status, so a new one doesn't compile until it
 * has a colour.
 */
const statusColors: Record<IntegrationConnectionStatus, keyof Theme['colors']> = {
  INTEGRATION_CONNECTION_STATUS_CONNECTED: 'green',
  INTEGRATION_CONNECTION_STATUS_INCOMPLETE: 'yellow',
  INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED: 'outline',
};

/** A status in words, behind a dot in its colour. */
function IntegrationStatus({ children, status }: { children: ReactNode; status: IntegrationConnectionStatus }) {
  const { colors } = useTheme();
  return <StatusBadge color={colors[statusColors[status]]}>{children}</StatusBadge>;
}

/** Drawings leave room around the mark, which is to be as large as other rows' icons. */
const ROOM = 4 / 3;

/** Marks are drawn for light ground: in the dark they bring it along. */
function VendorMark({ Icon, size }: Pick<Vendor, 'Icon'> & { size: number }) {
  // For a size of 24, light mode draws the mark at 32 to make up for its margin. Dark mode keeps
  // it at 24, within a white square of 24, where the margin serves as padding.
  const { isDark } = useTheme();
  if (!isDark) return <Icon size={size * ROOM} />;
  return (
    <View style={[styles.ground, { height: size, width: size }]}>
      <Icon size={size} />
    </View>
  );
}

/**
 * `renderIconLeft` is left out because the row sets it itself, from `Icon`.
 */
interface Props extends Omit<RowProps, 'renderIconLeft'>, Pick<Vendor, 'Icon'> {
  /**
   * Without it the row shows neither a dot nor a status text.
   */
  connectionStatus?: IntegrationConnectionStatus;
  syncStatus?: IntegrationSyncStatus;
}

/** An outside service, and how the account with it is doing. */
export function ButtonFullIntegration({ connectionStatus, Icon, syncStatus, ...rest }: Props) {
  const intl = useIntl();
  // Built while rendering, since the texts need `intl`. As with the colours, each status must have
  // an entry.
  const labels: Record<IntegrationConnectionStatus, string> = {
    INTEGRATION_CONNECTION_STATUS_CONNECTED: intl.formatMessage({ defaultMessage: 'Connected' }),
    INTEGRATION_CONNECTION_STATUS_INCOMPLETE: intl.formatMessage({ defaultMessage: 'Incomplete' }),
    INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED: intl.formatMessage({ defaultMessage: 'Not connected' }),
  };
  // The props after the spread win over the same ones from the caller. The label passes through
  // `renderValue`, which puts the dot before it; for a connected account that is 'Connected'
  // behind green.
  return (
    <ButtonFull
      {...rest}
      isPaddingLeftAndroid
      renderIconCustom={
        syncStatus === 'INTEGRATION_SYNC_STATUS_ERROR' ? ({ size }) => <IconWarning size={size} /> : undefined
      }
      renderIconLeft={({ size }) => <VendorMark Icon={Icon} size={size} />}
      renderValue={(value) =>
        connectionStatus ? <IntegrationStatus status={connectionStatus}>{value}</IntegrationStatus> : value
      }
      value={connectionStatus && labels[connectionStatus]}
      valueIsDescription
    />
  );
}

/**
 * The ground is a fixed white and not a theme colour, because it is drawn only in the dark, where
 * a theme's background would defeat its purpose.
 */
const styles = StyleSheet.create({
  ground: { alignItems: 'center', backgroundColor: '#ffffff', borderRadius: 6, justifyContent: 'center' },
});
