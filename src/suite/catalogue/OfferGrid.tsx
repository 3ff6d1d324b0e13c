import { View } from 'react-native';
import { ButtonImageTextLarge, getImageTextLargeHeight } from '@/components/buttons/ButtonImageTextLarge';
import type { PictureTileProps } from '@/components/buttons/ButtonImageTextSmall';
import { FAB_ROOM } from '@/components/buttons/FAB';
import { EDGE } from '@/components/layout/sizes';
import { GridPaged } from '@/components/lists/GridPaged';
import type { ListProps } from '@/components/lists/ListPaged';
import { useFontScale } from '@/utils/fonts';
import type { Offer } from './types';

interface Props<Item>
  extends Pick<ListProps<Item>, 'error' | 'keyboardShouldPersistTaps' | 'onRefresh' | 'onRetry' | 'refreshing'> {
  /** A floating button lies over its end. */
  isManaged?: boolean;
  getTile: (offer: Item) => PictureTileProps;
  offers: readonly Item[];
}

/** All offers of a category or a search, as many side by side as the page has room for. */
export function OfferGrid<Item extends Offer>({ getTile, isManaged = false, offers, ...list }: Props<Item>) {
  const scale = Math.max(1, useFontScale());
  return (
    <GridPaged
      {...list}
      gap={EDGE}
      getCellHeight={(width) => getImageTextLargeHeight(width, scale) / scale}
      items={offers}
      ListFooterComponent={<View style={{ height: isManaged ? FAB_ROOM : EDGE }} />}
      renderCell={(offer) => <ButtonImageTextLarge {...getTile(offer)} />}
    />
  );
}
