import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PageBodyFlatList } from '@/components/bodies/PageBodyFlatList';
import { ButtonImageTextLarge, getImageTextLargeHeight } from '@/components/buttons/ButtonImageTextLarge';
import type { PictureTileProps } from '@/components/buttons/ButtonImageTextSmall';
import { useCellCount } from '@/components/buttons/ButtonsGridWrapper';
import { FAB_ROOM } from '@/components/buttons/FAB';
import { EDGE } from '@/components/layout/sizes';
import type { ListProps } from '@/components/lists/ListPaged';
import { useFontScale } from '@/utils/fonts';
import type { Offer } from './types';

interface Props<Item>
  extends Pick<ListProps<Item>, 'error' | 'keyboardShouldPersistTaps' | 'onRefresh' | 'refreshing'> {
  /** A floating button lies over its end. */
  isManaged?: boolean;
  getTile: (offer: Item) => PictureTileProps;
  offers: readonly Item[];
}

interface Line<Item> {
  id: string;
  offers: readonly Item[];
}

function getLines<Item extends Offer>(offers: readonly Item[], count: number): Line<Item>[] {
  return Array.from({ length: Math.ceil(offers.length / count) }, (_, index) => {
    const line = offers.slice(index * count, (index + 1) * count);
    return { id: line.map(({ id }) => id).join(' '), offers: line };
  });
}

/** All offers of a category or a search, as many side by side as the page has room for. */
export function OfferGrid<Item extends Offer>({ getTile, isManaged = false, offers, ...list }: Props<Item>) {
  const { width } = useWindowDimensions();
  const scale = Math.max(1, useFontScale());
  const count = useCellCount(width);
  const cardWidth = (width - EDGE) / count - EDGE;
  // The list multiplies its heights by the scale of the texts.
  const lineHeight = (getImageTextLargeHeight(cardWidth, scale) + EDGE) / scale;
  return (
    <PageBodyFlatList
      {...list}
      getRowHeight={() => lineHeight}
      items={getLines(offers, count)}
      ListFooterComponent={<View style={{ height: isManaged ? FAB_ROOM : EDGE }} />}
      renderRow={({ item }) => (
        <View style={styles.line}>
          {item.offers.map((offer) => (
            <View key={offer.id} style={{ width: cardWidth }}>
              <ButtonImageTextLarge {...getTile(offer)} />
            </View>
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  line: { columnGap: EDGE, flexDirection: 'row', paddingHorizontal: EDGE, paddingTop: EDGE / 2 },
});
