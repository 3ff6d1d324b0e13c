import { useIntl } from 'react-intl';
import { ButtonTextSmall } from '../buttons/ButtonTextSmall';
import { ListItemEmpty } from '../list-items/ListItemEmpty';
import { ListFooterLoader } from './ListFooterLoader';

interface Props {
  isLoading: boolean;
  onRetry: () => void;
  /** Says that the next part couldn't be loaded: without it the list would seem to end here. */
  textFailed: string | undefined;
}

/** Stands at the end of a list that goes on. */
export function ListFooter({ isLoading, onRetry, textFailed }: Props) {
  const intl = useIntl();
  if (isLoading) return <ListFooterLoader />;
  if (!textFailed) return null;
  return (
    <ListItemEmpty
      button={<ButtonTextSmall label={intl.formatMessage({ defaultMessage: 'Retry' })} onTap={() => onRetry()} />}
      text={textFailed}
    />
  );
}
