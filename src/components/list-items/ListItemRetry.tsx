import { useIntl } from 'react-intl';
import type { RecordRequest } from '@/store/useRequest';
import { ButtonFull } from '../buttons/ButtonFull';
import type { RowProps } from './row-props';

interface Props extends Pick<RowProps, 'isBorderBottom'> {
  /** What loads the list. */
  request: Pick<RecordRequest, 'error' | 'isRefreshing' | 'refresh'>;
}

/** Stands under a choice whose list couldn't be loaded, which would seem complete, and asks for it again. */
export function ListItemRetry({ isBorderBottom, request: { error, isRefreshing, refresh } }: Props) {
  const intl = useIntl();
  if (!error) return null;
  return (
    <ButtonFull
      iconLeftNameAndroid="refresh"
      isBorderBottom={isBorderBottom}
      isLoading={isRefreshing}
      label={intl.formatMessage({ defaultMessage: 'Retry' })}
      onTap={refresh}
      value={intl.formatMessage({ defaultMessage: "Couldn't load the list." })}
      valueIsDescription
    />
  );
}
