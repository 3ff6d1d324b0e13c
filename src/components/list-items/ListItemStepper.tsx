import { StyleSheet, View } from 'react-native';
import { Row } from '../base/Row';
import { ButtonFullListItem } from '../buttons/ButtonFullListItem';
import type { RowProps } from './row-props';

interface Props extends Omit<RowProps, 'onTap' | 'value'> {
  onMinusTap?: () => void;
  onPlusTap?: () => void;
  value: number | string;
  valueMin?: number;
}

export function ListItemStepper({ isDisabled = false, onMinusTap, onPlusTap, value, valueMin = 0, ...rest }: Props) {
  return (
    <Row
      {...rest}
      isDisabled={isDisabled}
      renderIconCustom={() => (
        <View style={styles.buttons}>
          <ButtonFullListItem
            isDisabled={isDisabled || Number(value) <= valueMin}
            label="-"
            onTap={() => onMinusTap?.()}
            typeAndroid="outlined"
          />
          <ButtonFullListItem isDisabled={isDisabled} label="+" onTap={() => onPlusTap?.()} typeAndroid="outlined" />
        </View>
      )}
      value={value}
    />
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', flexWrap: 'wrap' } });
