import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyError } from '../../components/bodies/PageBodyError';
import { PageBodyLoader } from '../../components/bodies/PageBodyLoader';
import { PageBodyNoData } from '../../components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '../../components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '../../components/buttons/ButtonsBigWrapper';
import { FAB } from '../../components/buttons/FAB';
import { NavBarForPages } from '../../components/nav-bars/NavBarForPages';
import type { BarButtonIf } from '../../components/nav-bars/ScreenFrame';
import { isFilled } from '../../utils/checks';
import type { SearchIndex } from '../../utils/search';
import { NoAccess } from '../account/NoAccess';
import type { Catalogue } from './catalogue';
import { SearchResults } from './SearchResults';
import { type OffersRequest, Shelves } from './Shelves';
import type { Shelf } from './selectors';
import type { Offer } from './types';

interface Props<Item extends Offer> {
  catalogue: Catalogue<Item>;
  featured: readonly Item[];
  hasAccess: boolean;
  request: OffersRequest;
  rightButtons: readonly BarButtonIf[] | false;
  searchIndex: SearchIndex<Item>;
  shelves: readonly Shelf<Item>[];
}

/** The main page of a location's benefits, and that of its shop. */
export function CatalogueMain<Item extends Offer>({
  catalogue,
  featured,
  hasAccess,
  request,
  rightButtons,
  searchIndex,
  shelves,
}: Props<Item>) {
  const intl = useIntl();
  const [search, setSearch] = useState('');
  const { addCategory, addOffer, getTile, icon, isAdmin, texts } = catalogue;
  const { error, isLoading, isRefreshing, refresh } = request;
  const isEmpty = shelves.length === 0;

  const renderBody = () => {
    if (!hasAccess) return <NoAccess />;
    if (isEmpty && (isLoading || isRefreshing)) return <PageBodyLoader />;
    if (isEmpty && error) return <PageBodyError onRetry={refresh} text={intl.formatMessage(texts.categoriesFailed)} />;
    if (isFilled(search)) {
      return (
        <SearchResults
          getTile={getTile}
          index={searchIndex}
          isManaged={isAdmin}
          keyboardDismissMode="on-drag"
          onRefresh={refresh}
          refreshing={isRefreshing}
          search={search}
        />
      );
    }
    if (!isEmpty) return <Shelves catalogue={catalogue} featured={featured} request={request} shelves={shelves} />;
    return (
      <PageBodyNoData
        button={
          isAdmin && (
            <ButtonsBigWrapper>
              <ButtonBigPrimary label={intl.formatMessage(texts.addFirstCategory)} onTap={addCategory} />
            </ButtonsBigWrapper>
          )
        }
        text={intl.formatMessage(isAdmin ? texts.emptyForAdmins : texts.emptyForMembers)}
        title={intl.formatMessage(isAdmin ? texts.noCategories : texts.noOffers)}
      />
    );
  };
  return (
    <>
      <NavBarForPages
        onSearchValueChange={setSearch}
        rightButtons={rightButtons}
        searchBar={hasAccess}
        searchBarHideOnScroll
        searchValue={search}
      />
      {renderBody()}
      <FAB
        actions={[
          { icon, isDisabled: isEmpty, label: intl.formatMessage(texts.addOffer), onPress: () => addOffer() },
          { icon: 'category', label: intl.formatMessage(texts.addCategory), onPress: addCategory },
        ]}
        icon="add"
        visible={isAdmin && hasAccess}
      />
    </>
  );
}
