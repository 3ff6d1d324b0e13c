import { useIntl } from 'react-intl';
import type { RecordRequest } from '@/store/useRequest';
import { ButtonFull } from '../buttons/ButtonFull';

interface Props {
  /** What loads the list. */
  request: Pick<RecordRequest, 'error' | 'isRefreshing' | 'refresh'>;
}

/** Stands under a choice whose list couldn't be loaded, which would seem complete, and asks for it again. */
export function ListItemRetry({ request: { error, isRefreshing, refresh } }: Props) {
  const intl = useIntl();
  if (!error) return null;
  return (
    <ButtonFull
      iconLeftNameAndroid="refresh"
      isLoading={isRefreshing}
      label={intl.formatMessage({ defaultMessage: 'Retry' })}
      onTap={refresh}
      value={intl.formatMessage({ defaultMessage: "Couldn't load the list." })}
      valueIsDescription
    />
  );
}
