import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ItemsRequest } from '@/store/useRequest';
import { useIndent } from '../base/group-icons';
import { useOpening } from '../base/useOpening';
import { ButtonFull } from '../buttons/ButtonFull';
import { ButtonFullListItem } from '../buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '../buttons/ButtonsRowColumn';
import { ListItemRetry } from '../list-items/ListItemRetry';
import { useScreenFrame } from '../nav-bars/ScreenFrame';
import { TextUniversalMediumHelper } from '../texts/TextUniversalMedium';
import type { MultiselectProps } from './ModalMultiselectNative';

interface Props extends MultiselectProps {
  isDisabled?: boolean;
  /** Stands there while nothing is chosen. */
  labelEmpty: ReactNode;
  labelSelectNative: string;
  /** Stands over the list, on Android the search field in its place. */
  labelTitle: string;
  /** What loads the items, where the service has to be asked. */
  request?: ItemsRequest;
}

/** What has been chosen out of a longer list, and the way to change it. */
export function Multiselect({
  isDisabled = false,
  labelEmpty,
  labelSelectNative,
  labelTitle,
  request,
  ...selection
}: Props) {
  const { openPicker } = useScreenFrame();
  // Lines up with the rows of the groups around it, which have icons.
  useIndent({ hasIcon: true });
  const { items, itemsIdsSelected } = selection;
  const open = useOpening(() => openPicker('ModalMultiselectNative', { ...selection, titleText: labelTitle }), request);
  const chosen = items.filter(({ id }) => itemsIdsSelected.includes(id));
  // What is chosen may not have arrived yet.
  const isKnown = !request?.isLoading && !request?.error;
  const isNoneChosen = itemsIdsSelected.length === 0 || (isKnown && chosen.length === 0);
  return (
    <View style={styles.field}>
      {chosen.map(({ id, title }) => (
        <ButtonFull isDisabled={isDisabled} isPaddingLeftAndroid isSmallAndroid key={id} label={title} />
      ))}
      <ButtonsRowColumn isPaddingLeftAndroid>
        <ButtonFullListItem
          isDisabled={isDisabled}
          isLoading={request?.isLoading}
          label={labelSelectNative}
          onTap={open}
          typeAndroid="outlined"
        />
      </ButtonsRowColumn>
      {isNoneChosen && <TextUniversalMediumHelper isPaddingLeftAndroid>{labelEmpty}</TextUniversalMediumHelper>}
      {request && <ListItemRetry request={request} />}
    </View>
  );
}

const styles = StyleSheet.create({ field: { paddingVertical: 8 } });
