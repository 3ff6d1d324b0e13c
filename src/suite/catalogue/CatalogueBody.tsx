/*
 * Chooses the one body that fits the state of a catalogue: no access, loader, error, search
 * results, shelves or an invitation to begin. The checks run from top to bottom and the first
 * match wins, so their order is part of the behaviour. Shelves that are already held outrank a
 * running or failed request, which is then passed down to be shown beside them.
 */
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { NoAccess } from '@/suite/account/NoAccess';
import { isFilled } from '@/utils/checks';
import type { SearchIndex } from '@/utils/search';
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
  search: string;
  searchIndex: SearchIndex<Item>;
  shelves: readonly Shelf<Item>[];
}

/** What the location offers, or what of it a search finds. */
export function CatalogueBody<Item extends Offer>({
  catalogue,
  featured,
  hasAccess,
  request,
  search,
  searchIndex,
  shelves,
}: Props<Item>) {
  const intl = useIntl();
  const { addCategory, getTile, isAdmin, texts } = catalogue;
  const { error, isLoading, isRefreshing, refresh } = request;
  const isEmpty = shelves.length === 0;

  if (!hasAccess) return <NoAccess />;
  // Before the error, so that a retry on an empty page shows the loader even if the last error is
  // still set.
  if (isEmpty && (isLoading || isRefreshing)) return <PageBodyLoader />;
  if (isEmpty && error) return <PageBodyError onRetry={refresh} text={intl.formatMessage(texts.categoriesFailed)} />;
  // After the checks for an empty catalogue, so that a search typed during the first load doesn't
  // claim to have found nothing. Once an empty catalogue has loaded, a search still leads here and
  // not to the page without data.
  if (isFilled(search)) {
    return (
      <SearchResults
        error={error}
        getTile={getTile}
        index={searchIndex}
        isManaged={isAdmin}
        onRefresh={refresh}
        refreshing={isRefreshing}
        search={search}
      />
    );
  }
  if (!isEmpty) return <Shelves catalogue={catalogue} featured={featured} request={request} shelves={shelves} />;
  // Loaded without an error, and still no shelf: administrators get a button for the first
  // category, members only the text.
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
}
