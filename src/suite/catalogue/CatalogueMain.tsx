/*
 * Joins the bar, the body and the floating button of a catalogue's main page. The request fills
 * the store, and the selectors read shelves, featured offers and the search index back from it by
 * organization. The search text lives here because the bar writes it and the body reads it. What
 * differs between the two features comes in through the props, so this component holds no texts or
 * routes of its own.
 */
import { useState } from 'react';
import { type TypedMessageDescriptor, useIntl } from 'react-intl';
import { FAB } from '@/components/buttons/FAB';
import { iconButton, menuButton, notOnAndroid, searchOnAndroid } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { useAppSelector } from '@/store/store';
import { type Operation, useRequest } from '@/store/useRequest';
import { getHasFeatureAccess } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { CatalogueBody } from './CatalogueBody';
import type { Catalogue } from './catalogue';
import type { createOfferSelectors } from './selectors';
import type { Offer } from './types';

interface Props<Item extends Offer> {
  buttonIds: Record<'addCategory' | 'addOffer' | 'records' | 'search', string>;
  catalogue: Catalogue<Item>;
  feature: 'benefits' | 'services';
  /**
   * Its answer is typed as unknown because the page doesn't use it: offers are read through
   * `selectors`.
   */
  fetchOffers: Operation<{ networkRef: string }, unknown>;
  /** Administrators have the top bar's buttons also while the location doesn't offer the feature. */
  hasButtonsWhileOff?: boolean;
  /** What members have got. */
  onRecordsTap: () => void;
  /**
   * For the button made by `searchOnAndroid`; typing into the bar's own field goes to `setSearch`
   * instead.
   */
  onSearchTap: () => void;
  organizationId: string;
  recordsTitle: TypedMessageDescriptor;
  /**
   * The type of what `createOfferSelectors` returns for this very `Item`, so that tiles and
   * selectors can't be mixed between features.
   */
  selectors: ReturnType<typeof createOfferSelectors<Item>>;
}

/** The main page of a location's benefits, and that of its shop. */
export function CatalogueMain<Item extends Offer>(props: Props<Item>) {
  const { buttonIds, catalogue, feature, fetchOffers, organizationId, selectors } = props;
  const intl = useIntl();
  const [search, setSearch] = useState('');
  // The request goes by network, while the selectors go by organization.
  const { networkRef } = useOrganization(organizationId);
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, feature));
  const shelves = useAppSelector((state) => selectors.getShelves(state, organizationId));
  // Without access there are no parameters, and the body shows its notice before it looks at the
  // request.
  const request = useRequest(fetchOffers, hasAccess ? { networkRef } : undefined);
  const { addCategory, addOffer, icon, isAdmin, texts } = catalogue;
  // An offer needs a category to go into, so both ways of adding one are disabled until there is a
  // shelf. Adding a category stays possible.
  const isEmpty = shelves.length === 0;
  // Two of the selectors are called inside the markup. They are hooks like those above, so no
  // early return may come before this point. The bar's buttons need an administrator plus either
  // access or `hasButtonsWhileOff`; the floating button needs access in both cases.
  return (
    <>
      <NavBarForPages
        onSearchValueChange={setSearch}
        rightButtons={
          isAdmin &&
          (hasAccess || props.hasButtonsWhileOff === true) && [
            searchOnAndroid(buttonIds.search, props.onSearchTap),
            notOnAndroid(menuButton(buttonIds.addCategory, texts.addCategory, addCategory)),
            notOnAndroid(menuButton(buttonIds.addOffer, texts.addOffer, addOffer, !isEmpty)),
            iconButton(buttonIds.records, 'list', props.recordsTitle, props.onRecordsTap),
          ]
        }
        searchBar={hasAccess}
        searchBarHideOnScroll
        searchValue={search}
      />
      <CatalogueBody
        catalogue={catalogue}
        featured={useAppSelector((state) => selectors.getOffersFeatured(state, organizationId))}
        hasAccess={hasAccess}
        request={request}
        search={search}
        searchIndex={useAppSelector((state) => selectors.getOffersSearchIndex(state, organizationId))}
        shelves={shelves}
      />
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
