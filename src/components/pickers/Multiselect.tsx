import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonFull } from '../buttons/ButtonFull';
import { ButtonFullListItem } from '../buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '../buttons/ButtonsRowColumn';
import { useScreenFrame } from '../nav-bars/ScreenFrame';
import { TextUniversalMediumHelper } from '../texts/TextUniversalMedium';
import type { MultiselectProps } from './ModalMultiselectNative';

interface Props extends MultiselectProps {
  isDisabled?: boolean;
  /** Stands there while nothing is chosen. */
  labelEmpty: ReactNode;
  labelSelectNative: string;
  /** Stands over the list on iOS; elsewhere the search field does. */
  labelTitle?: string;
}

/** What has been chosen out of a longer list, and the way to change it. */
export function Multiselect({ isDisabled = false, labelEmpty, labelSelectNative, labelTitle, ...selection }: Props) {
  const { openPicker } = useScreenFrame();
  const { items, itemsIdsSelected } = selection;
  const chosen = items.filter(({ id }) => itemsIdsSelected.includes(id));
  return (
    <View style={styles.field}>
      {chosen.map(({ id, title }) => (
        <ButtonFull isDisabled={isDisabled} isPaddingLeftAndroid isSmallAndroid key={id} label={title} />
      ))}
      <ButtonsRowColumn isPaddingLeftAndroid>
        <ButtonFullListItem
          isDisabled={isDisabled}
          label={labelSelectNative}
          onTap={() => openPicker('ModalMultiselectNative', { ...selection, titleText: labelTitle })}
          typeAndroid="outlined"
        />
      </ButtonsRowColumn>
      {chosen.length === 0 && <TextUniversalMediumHelper isPaddingLeftAndroid>{labelEmpty}</TextUniversalMediumHelper>}
    </View>
  );
}

const styles = StyleSheet.create({ field: { paddingBottom: 8, paddingTop: 4 } });
