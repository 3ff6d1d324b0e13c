/*
 * Lays out the main page of a catalogue as a vertical list whose rows hold horizontal carousels.
 * useMeasures derives the widths and heights from the window and the font scale; the list needs
 * the row heights in advance, so they have to agree with what renderShelf and renderFeatured draw.
 * The featured row is a marker object put before the shelves, and isShelf tells the two kinds
 * apart. A shelf without offers shows ShelfEmpty in a box of the same height, so its row keeps its
 * size.
 */
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PageBodyFlatList } from '@/components/bodies/PageBodyFlatList';
import { ButtonBigSecondary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonImageTextLarge, getImageTextLargeHeight } from '@/components/buttons/ButtonImageTextLarge';
import { ButtonImageTextSmall, getImageTextSmallHeight } from '@/components/buttons/ButtonImageTextSmall';
import { ButtonTextSmall } from '@/components/buttons/ButtonTextSmall';
import { FAB_ROOM } from '@/components/buttons/FAB';
import { EDGE, getScreenMobileMaxWidth } from '@/components/layout/sizes';
import { ListItemEmpty } from '@/components/list-items/ListItemEmpty';
import { ListItemLoader } from '@/components/list-items/ListItemLoader';
import { useFullWidth } from '@/components/nav-bars/LargeTitle';
import { SectionHeader } from '@/components/sections/SectionHeader';
import { SectionPlaceholderWrapper } from '@/components/sections/SectionPlaceholderWrapper';
import { SectionSeparator } from '@/components/sections/SectionSeparator';
import type { useRequest } from '@/store/useRequest';
import { useFontScale } from '@/utils/fonts';
import { CAROUSEL_INSET, Carousel, type CarouselPositions } from './Carousel';
import type { Catalogue } from './catalogue';
import type { Shelf } from './selectors';
import type { Offer } from './types';

export type OffersRequest = Pick<ReturnType<typeof useRequest>, 'error' | 'isLoading' | 'isRefreshing' | 'refresh'>;

/** Of a featured card's width, so that the next tile shows too. */
const TILE_SHARE = 0.75;
const CARD_WIDTH_WIDE = 400;
/**
 * Kept apart because only the text grows with the font: at a scale of 1.5 the header takes 32 + 32
 * * 1.5 = 80.
 */
const HEADER_HEIGHT = { margins: 24 + 8, text: 32 };
const SEPARATOR_HEIGHT = 1;
/** Between neighbours. */
const GAP = 2 * (EDGE - CAROUSEL_INSET);

interface Props<Item extends Offer> {
  catalogue: Catalogue<Item>;
  featured: readonly Item[];
  request: OffersRequest;
  shelves: readonly Shelf<Item>[];
}

/** How wide cards and tiles are, with the distance to their neighbours, and how high the rows that hold them. */
function useMeasures() {
  useFullWidth();
  const { width } = useWindowDimensions();
  // Never below 1, so a font setting smaller than normal doesn't shrink the rows: 0.85 counts as
  // 1.
  const scale = Math.max(1, useFontScale());
  const isPhoneWide = width <= getScreenMobileMaxWidth();
  const cardWidth = isPhoneWide ? width - 2 * CAROUSEL_INSET : CARD_WIDTH_WIDE;
  // In wide windows this is 0.75 * 400 = 300; on phones it follows the window.
  const tileWidth = TILE_SHARE * cardWidth;
  // An item's width includes the gap to its neighbours, so the picture is narrower than the item.
  // On phones the insets cancel out: (width - 2 * CAROUSEL_INSET) - 2 * (EDGE - CAROUSEL_INSET)
  // leaves width - 2 * EDGE.
  const cardHeight = getImageTextLargeHeight(cardWidth - GAP, scale);
  const tileHeight = getImageTextSmallHeight(tileWidth - GAP, scale);
  // The sums in rowHeights repeat the layout below: the featured row has the padding and gap of
  // styles.featured, a shelf has its header and a box of tileHeight + EDGE, and both end with a
  // separator. A change to one of those spacings has to be made here too, or rows and their
  // reserved heights drift apart.
  return {
    cardWidth,
    /** Where a card fills the page, a swipe stops at each. */
    isPhoneWide,
    // The list multiplies its heights by the scale of the texts.
    rowHeights: {
      featured: (EDGE / 2 + cardHeight + EDGE + SEPARATOR_HEIGHT) / scale,
      shelf: (HEADER_HEIGHT.margins + HEADER_HEIGHT.text * scale + tileHeight + EDGE + SEPARATOR_HEIGHT) / scale,
    },
    tileHeight,
    tileWidth,
  };
}

const featuredRow = { id: 'featured' };

/**
 * The key 'category' decides, since both kinds of row have an id.
 */
const isShelf = <Item,>(row: Shelf<Item> | typeof featuredRow): row is Shelf<Item> => 'category' in row;

/** The main page's body: what is featured, then a row of tiles for each category. */
export function Shelves<Item extends Offer>({ catalogue, featured, request, shelves }: Props<Item>) {
  const { cardWidth, isPhoneWide, rowHeights, tileHeight, tileWidth } = useMeasures();
  // One map for all carousels of the page, each of which gets it with its own id. A ref keeps the
  // same map between renders, and changing it causes no new render.
  const positions: CarouselPositions = useRef(new Map());
  const { getTile } = catalogue;
  const renderShelf = ({ category, id, offers }: Shelf<Item>) => (
    <>
      <ShelfHeader catalogue={catalogue} category={category} />
      <View style={{ height: tileHeight + EDGE }}>
        {offers.length > 0 ? (
          <Carousel
            id={id}
            items={offers}
            itemWidth={tileWidth}
            positions={positions}
            renderItem={(offer) => <ButtonImageTextSmall {...getTile(offer)} />}
          />
        ) : (
          <ShelfEmpty catalogue={catalogue} categoryId={id} request={request} />
        )}
      </View>
      <SectionSeparator />
    </>
  );
  const renderFeatured = () => (
    <View style={styles.featured}>
      <Carousel
        id={featuredRow.id}
        isSnapping={isPhoneWide}
        items={featured}
        itemWidth={cardWidth}
        positions={positions}
        renderItem={(offer) => <ButtonImageTextLarge {...getTile(offer)} />}
      />
      <SectionSeparator styleInsetHorizontal={0} />
    </View>
  );
  // The featured row is added only when something is featured, so no blank row of its height
  // stands at the top. The footer gives administrators room to scroll the last shelf clear of the
  // floating button.
  return (
    <PageBodyFlatList
      error={request.error}
      getRowHeight={(row) => (isShelf(row) ? rowHeights.shelf : rowHeights.featured)}
      ListFooterComponent={catalogue.isAdmin && <View style={{ height: FAB_ROOM }} />}
      items={featured.length > 0 ? [featuredRow, ...shelves] : shelves}
      onRefresh={request.refresh}
      refreshing={request.isRefreshing}
      renderRow={({ item }) => (isShelf<Item>(item) ? renderShelf(item) : renderFeatured())}
    />
  );
}

interface HeaderProps<Item extends Offer> extends Pick<Props<Item>, 'catalogue'> {
  category: Shelf<Item>['category'];
}

function ShelfHeader<Item extends Offer>({ catalogue, category }: HeaderProps<Item>) {
  const intl = useIntl();
  return (
    <SectionHeader
      buttonRight={
        <ButtonTextSmall
          href={catalogue.getCategoryHref(category.id)}
          label={intl.formatMessage({ defaultMessage: 'See All' })}
          onTap={() => catalogue.openCategory(category)}
        />
      }
      label={category.title}
    />
  );
}

interface EmptyProps<Item extends Offer> extends Pick<Props<Item>, 'catalogue' | 'request'> {
  categoryId: string;
}

/** Only administrators meet an empty category. */
function ShelfEmpty<Item extends Offer>({ catalogue, categoryId, request }: EmptyProps<Item>) {
  const intl = useIntl();
  const { addOffer, texts } = catalogue;
  // The order matters: loading comes before an error, and the button to add an offer appears only
  // once neither applies, because until then an empty list doesn't prove that the category is
  // empty.
  const renderContent = () => {
    if (request.isLoading) return <ListItemLoader />;
    if (request.error) return <ListItemEmpty text={intl.formatMessage(texts.offersFailed)} />;
    return (
      <ListItemEmpty
        button={
          <ButtonBigSecondary
            iconLeftNameAndroid="add"
            label={intl.formatMessage(texts.addOffer)}
            onTap={() => addOffer(categoryId)}
          />
        }
        text={intl.formatMessage(texts.noOffers)}
      />
    );
  };
  return <SectionPlaceholderWrapper>{renderContent()}</SectionPlaceholderWrapper>;
}

const styles = StyleSheet.create({ featured: { gap: EDGE, paddingTop: EDGE / 2 } });
