/*
 * Keeps the typed text and, once it is filled, looks it up in an index that the caller has built.
 * Nothing is requested here, so results are limited to what the index holds.
 */
import { useState } from 'react';
import { PageBodySearchEmpty } from '@/components/bodies/PageBodySearchNoResults';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { isFilled } from '@/utils/checks';
import type { SearchIndex } from '@/utils/search';
import type { Catalogue } from './catalogue';
import { SearchResults } from './SearchResults';
import type { Offer } from './types';

interface Props<Item extends Offer> extends Pick<Catalogue<Item>, 'getTile'> {
  index: SearchIndex<Item>;
}

/** Android's screen for searching benefits, or products. */
export function CatalogueSearch<Item extends Offer>({ getTile, index }: Props<Item>) {
  const [search, setSearch] = useState('');
  // The results keep taking taps while the keyboard is open; otherwise the first tap would only
  // close it.
  return (
    <>
      <NavBarForModals onSearchValueChange={setSearch} searchAutoFocus searchBar searchValue={search} />
      {isFilled(search) ? (
        <SearchResults getTile={getTile} index={index} keyboardShouldPersistTaps="always" search={search} />
      ) : (
        <PageBodySearchEmpty />
      )}
    </>
  );
}
