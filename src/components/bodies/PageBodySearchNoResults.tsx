import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { KeyboardColumn } from '@/platform/keyboard';
import { PageBodyNoData } from './PageBodyNoData';

/** While nothing has been typed there is nothing to say. */
export function PageBodySearchEmpty() {
  return <View style={styles.fill} />;
}

/** Stands above the keyboard, on which somebody is still typing. */
export function PageBodySearchNoResults() {
  const intl = useIntl();
  return (
    <KeyboardColumn style={styles.fill}>
      <PageBodyNoData
        text={intl.formatMessage({ id: 'utils-search-nothing-found', defaultMessage: 'Nothing found.' })}
      />
    </KeyboardColumn>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
