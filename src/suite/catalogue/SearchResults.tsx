/*
 * Looks up the search text in a ready index and hands the matches to OfferGrid, or shows the page
 * for no results when there are none. The lookup runs again on each render, so a changed index or
 * text needs no state here.
 */
import type { ComponentProps } from 'react';
import { PageBodySearchNoResults } from '@/components/bodies/PageBodySearchNoResults';
import { getSearchResults, type SearchIndex } from '@/utils/search';
import { OfferGrid } from './OfferGrid';
import type { Offer } from './types';

interface Props<Item extends Offer> extends Omit<ComponentProps<typeof OfferGrid<Item>>, 'offers'> {
  index: SearchIndex<Item>;
  search: string;
}

export function SearchResults<Item extends Offer>({ index, search, ...grid }: Props<Item>) {
  const offers = getSearchResults(index, search);
  return offers.length > 0 ? <OfferGrid {...grid} offers={offers} /> : <PageBodySearchNoResults />;
}
