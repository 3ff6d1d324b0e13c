import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { PageBodyNoData } from './PageBodyNoData';

/** While nothing has been typed there is nothing to say. */
export function PageBodySearchEmpty() {
  return <View style={{ flex: 1 }} />;
}

export function PageBodySearchNoResults() {
  const intl = useIntl();
  return (
    <PageBodyNoData text={intl.formatMessage({ id: 'utils-search-nothing-found', defaultMessage: 'Nothing found.' })} />
  );
}
