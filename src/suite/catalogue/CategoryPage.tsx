/*
 * Shows one category's offers and lets administrators add to it, edit it or delete it. Category,
 * offers and request arrive separately and may be out of step, so the body weighs them in a fixed
 * order before it says that something is empty or missing. Offers at hand are shown even when the
 * last request failed, unless the error says that the record is gone.
 */
import { useIntl } from 'react-intl';
import { PageBodyError, PageBodyErrorNotFound } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { FAB } from '@/components/buttons/FAB';
import { deleteInMenu, editInMenu, iconButton, notOnAndroid } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { useScreen } from '@/navigation/useScreen';
import { isRecordMissing } from '@/store/errors';
import { useRecordDeletion } from '@/suite/organizations/useRecordDeletion';
import type { Catalogue } from './catalogue';
import { OfferGrid } from './OfferGrid';
import type { OffersRequest } from './Shelves';
import type { Category, Offer } from './types';

interface Props<Item extends Offer> {
  buttonIds: Record<'add' | 'delete' | 'edit', string>;
  catalogue: Catalogue<Item>;
  /** Absent until it has loaded, and where there is none. */
  category: Category | undefined;
  categoryId: string;
  offers: readonly Item[];
  onDelete: () => Promise<unknown>;
  onEdit: (category: Category) => void;
  request: OffersRequest;
}

/** All offers of one category. */
export function CategoryPage<Item extends Offer>({
  buttonIds,
  catalogue,
  category,
  categoryId,
  offers,
  onDelete,
  onEdit,
  request,
}: Props<Item>) {
  const intl = useIntl();
  const { close } = useScreen();
  const { addOffer, getTile, isAdmin, texts } = catalogue;
  const { error, isLoading, isRefreshing, refresh } = request;
  const deletion = useRecordDeletion(
    { text: intl.formatMessage(texts.categoryDeleteText), title: intl.formatMessage(texts.categoryDeleteTitle) },
    onDelete,
  );
  // Passes this page's category along, so that the new offer starts in it. The bar, the floating
  // button and the empty page share it.
  const add = () => addOffer(categoryId);

  const renderMissing = () => (
    <PageBodyErrorNotFound onReturnToHomeTap={close} text={intl.formatMessage(texts.categoryMissing)} />
  );
  const renderBody = () => {
    // A running deletion comes first: the category and its offers may vanish from the props
    // meanwhile, and the page would call them missing. Loading counts only without offers, so a
    // refresh leaves the grid in place.
    if (deletion.isRunning || (offers.length === 0 && (isLoading || isRefreshing))) return <PageBodyLoader />;
    // Before the offers, as some may still be held for a category that no longer exists.
    if (isRecordMissing(error)) return renderMissing();
    // Any other error goes into the grid together with the retry, and the offers stay visible.
    if (offers.length > 0) {
      return (
        <OfferGrid
          error={error}
          getTile={getTile}
          isManaged={isAdmin}
          offers={offers}
          onRetry={refresh}
          refreshing={isRefreshing}
        />
      );
    }
    // Before anything is said of a category that may only not have arrived.
    if (error) return <PageBodyError onRetry={refresh} text={intl.formatMessage(texts.offersFailed)} />;
    // Nothing is loading and nothing has failed, so an absent category really isn't there. One
    // that is present but has no offers goes on to the empty page.
    if (!category) return renderMissing();
    return (
      <PageBodyNoData
        button={
          isAdmin && (
            <ButtonsBigWrapper>
              <ButtonBigPrimary iconLeftNameAndroid="add" label={intl.formatMessage(texts.addOffer)} onTap={add} />
            </ButtonsBigWrapper>
          )
        }
        text={intl.formatMessage(isAdmin ? texts.emptyForAdmins : texts.emptyForMembers)}
        title={intl.formatMessage(texts.noOffers)}
      />
    );
  };
  // Without a category there is nothing to edit, delete or add to. The check also narrows the
  // type, which is why `onEdit` can be given `category` below.
  const isManaged = isAdmin && category !== undefined;
  // Bar and floating button stand outside `renderBody`, so they don't depend on which body is
  // shown.
  return (
    <>
      <NavBarForPages
        rightButtons={
          isManaged && [
            deleteInMenu(buttonIds.delete, deletion.ask),
            editInMenu(buttonIds.edit, () => onEdit(category)),
            notOnAndroid(iconButton(buttonIds.add, 'add', texts.addOffer, add)),
          ]
        }
        titleText={category?.title}
      />
      {renderBody()}
      <FAB icon="add" onPress={add} visible={isManaged} />
    </>
  );
}
