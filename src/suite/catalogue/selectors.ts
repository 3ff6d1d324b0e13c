/*
 * Builds the selectors through which pages read offers and their categories from the store. The
 * factory is given a source that says where the items lie, how they name their category and what a
 * search reads, so the same logic serves more than one kind of offer. Offers are first narrowed to
 * the location's network and then go two ways: by access and title for lists, search and access
 * checks, or by visibility and last change for the main page. Shelves join that second list with
 * the location's categories.
 */
import { createAppSelector, type RootState } from '@/store/store';
import {
  getIsAdmin,
  getMembershipByOrganizationIdAndUserId,
  getOrganizationById,
} from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { getSearchIndex } from '@/utils/search';
import { getSortedByTitle, getSortedByUpdate, hasOfferAccess, isOfferVisible } from './rules';
import type { Category, Offer } from './types';

interface Source<Item> {
  getCategories: (state: RootState) => readonly Category[];
  getCategoryRef: (offer: Item) => string | null | undefined;
  getOffers: (state: RootState) => readonly Item[];
  /** What a search looks through. */
  getTexts: (offer: Item) => readonly (string | null | undefined)[];
  /**
   * Decides whether a location has these offers at all; a falsy answer leaves it without
   * categories and therefore without shelves.
   */
  isEnabled: (organization: Organization) => boolean | undefined;
}

/** A category with what of it stands on the main page. */
export interface Shelf<Item> {
  category: Category;
  id: string;
  offers: readonly Item[];
}

/**
 * Keeps the order of the items within each group, so a sorted list stays sorted on its shelves.
 */
function groupBy<Item>(items: readonly Item[], getKey: (item: Item) => string | null | undefined) {
  const groups = new Map<string, Item[]>();
  for (const item of items) {
    // Items without a category share one fallback key, as a Map of strings can't take null or
    // undefined here.
    const key = getKey(item) ?? '';
    const group = groups.get(key);
    if (group) group.push(item);
    else groups.set(key, [item]);
  }
  return groups;
}

/** What the pages of benefits, and those of products, read from the store for a location and whoever looks at it. */
export function createOfferSelectors<Item extends Offer>(source: Source<Item>) {
  const { getCategories, getCategoryRef, getOffers, getTexts, isEnabled } = source;

  // Undefined for somebody without a membership at the location; the rules take that as a visitor
  // who sees only what is open to everyone.
  const getRoleType = (state: RootState, organizationId: string) =>
    getMembershipByOrganizationIdAndUserId(state, organizationId)?.roleType;

  // Categories have no visibility of their own: those of the location's network are all listed,
  // whoever looks. A location that isn't in the store yields an empty list.
  const getCategoriesByOrganizationId = createAppSelector(
    [getCategories, getOrganizationById],
    (categories, organization) =>
      organization && isEnabled(organization)
        ? getSortedByTitle(categories.filter(({ networkRef }) => networkRef === organization.networkRef))
        : [],
  );

  // While the location isn't in the store, the reference compared with is undefined, which no
  // offer has, so the result is empty rather than the offers of all networks.
  const getOffersInNetwork = createAppSelector([getOffers, getOrganizationById], (offers, organization) =>
    offers.filter(({ networkRef }) => networkRef === organization?.networkRef),
  );

  /** All that the person finds there, by title. */
  const getOffersByOrganizationId = createAppSelector(
    [getOffersInNetwork, getRoleType, (_state, organizationId: string) => organizationId],
    (offers, roleType, organizationId) =>
      getSortedByTitle(offers.filter((offer) => hasOfferAccess(offer, { organizationId, roleType }))),
  );

  // Both the featured offers and the shelves are cut from this list and inherit its order, last
  // changed first.
  const getOffersVisible = createAppSelector(
    [getOffersInNetwork, getRoleType, (_state, organizationId: string) => organizationId],
    (offers, roleType, organizationId) =>
      getSortedByUpdate(offers.filter((offer) => isOfferVisible(offer, { organizationId, roleType }))),
  );

  return {
    getCategoriesByOrganizationId,
    // Looks through the categories of all networks, without regard to a location or to whether it
    // has them enabled.
    getCategoryById: (state: RootState, categoryId: string) => getCategories(state).find(({ id }) => id === categoryId),
    /** Whether the person may open an offer at a location. */
    getHasOfferAccess: (state: RootState, organizationId: string, offerId: string) =>
      getOffersByOrganizationId(state, organizationId).some(({ id }) => id === offerId),
    // Doesn't check access, so a page that must know whether the person may open the offer has to
    // ask getHasOfferAccess as well.
    getOfferById: (state: RootState, offerId: string) => getOffers(state).find(({ id }) => id === offerId),
    getOffersByCategoryId: createAppSelector(
      [getOffersByOrganizationId, (_state, _organizationId: string, categoryId: string) => categoryId],
      (offers, categoryId) => offers.filter((offer) => getCategoryRef(offer) === categoryId),
    ),
    getOffersFeatured: createAppSelector([getOffersVisible], (offers) => offers.filter(({ isFeatured }) => isFeatured)),
    getOffersSearchIndex: createAppSelector([getOffersByOrganizationId], (offers) =>
      getSearchIndex(offers, (offer) => getTexts(offer).filter(Boolean).join(' ')),
    ),
    /** Administrators get the empty ones too, to fill them. */
    getShelves: createAppSelector(
      [getCategoriesByOrganizationId, getOffersVisible, getIsAdmin],
      (categories, offers, isAdmin) => {
        // Grouping once spares a pass through all offers for each category. Offers whose category
        // isn't among the location's end up in a group that nobody asks for, and so stand on no
        // shelf.
        const offersByCategory = groupBy(offers, getCategoryRef);
        return categories
          .map(
            (category): Shelf<Item> => ({
              category,
              id: category.id,
              offers: offersByCategory.get(category.id) ?? [],
            }),
          )
          .filter(({ offers: own }) => isAdmin || own.length > 0);
      },
    ),
  };
}
