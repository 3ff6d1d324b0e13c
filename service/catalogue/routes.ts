/*
 * Builds the full set of routes for one kind of offer and its categories from a small description
 * of that kind. The kind's name shapes the paths, the JSON keys and the notification field, while
 * its getters reach the lists in the shared data, which the handlers change in place. Creating an
 * offer also creates notifications, and deleting one removes those that refer to it. Deleting a
 * category takes its offers along.
 */
import { randomUUID } from 'node:crypto';
import type { Category, Offer } from '@/suite/catalogue/types';
import type { Notification } from '@/suite/notifications/types';
import type { User } from '@/suite/people/types';
import type { Data } from '../data';
import { findById, removeById, removeWhere } from '../lists';
import { getOfferNotifications } from '../notifications/sample';
import { adminRoute } from '../rights';
import { type ErrorType, openRoute, Refusal, route } from '../router';

/**
 * The getters must hand out the lists kept in data and not copies, because the routes push to them
 * and remove from them directly.
 */
interface Catalogue<Item extends Offer> {
  getCategories: (data: Data) => Category[];
  getCategoryRef: (offer: Item) => string | null | undefined;
  getOffers: (data: Data) => Item[];
  /** What a notification of a new one names. */
  getSubject: (id: string) => Pick<Notification, 'benefitRef' | 'serviceRef' | 'type'>;
  missing: ErrorType;
  /**
   * Goes into paths and keys alike: "benefit" leads to /benefits/v1.0, benefitCategory,
   * benefitCategories and benefitRef.
   */
  name: 'benefit' | 'service';
  /** Adds what depends on who asks. */
  present?: (data: Data, offer: Item, user: User | undefined) => Item;
}

/** An uploaded cover is named by its key; null takes it away. */
const getCover = ({ coverUrl, imageKey }: Offer) =>
  imageKey ? `/storage/${imageKey}` : imageKey === null ? null : coverUrl;

/** Benefits and products are listed, found and changed alike. */
export function createCatalogueRoutes<Item extends Offer>(catalogue: Catalogue<Item>) {
  const {
    getCategories,
    getCategoryRef,
    getOffers,
    getSubject,
    missing,
    name,
    present = (_, offer) => offer,
  } = catalogue;
  const path = `/${name}s/v1.0` as const;
  const categoryPath = `/${name}_categories/v1.0` as const;
  const [list, category, categories] = [`${name}s`, `${name}Category`, `${name}Categories`];
  // Used for new and changed offers alike, so both get a fresh updateDate. Without an imageKey the
  // coverUrl stays as sent.
  const save = (offer: Item): Item => ({ ...offer, coverUrl: getCover(offer), updateDate: new Date().toISOString() });
  return [
    openRoute('GET', path, ({ data, query, user }) => {
      const networkRef = query.get('networkRef');
      const categoryRef = query.get(`${category}Ref`);
      // A networkRef takes precedence, and the category is then ignored. With neither in the
      // query, categoryRef is null, so just the offers whose category is exactly null match, and
      // no category does.
      const isAskedFor = (offer: Item) =>
        networkRef ? offer.networkRef === networkRef : getCategoryRef(offer) === categoryRef;
      return {
        [categories]: getCategories(data).filter((each) =>
          networkRef ? each.networkRef === networkRef : each.id === categoryRef,
        ),
        [list]: getOffers(data)
          .filter(isAskedFor)
          .map((offer) => present(data, offer, user)),
      };
    }),
    openRoute('GET', `${path}/:id`, ({ data, params, user }) => {
      const offer = findById(getOffers(data), params.id, missing);
      // A plain find, unlike the lookup above: an offer without a category is still answered, with
      // the category left undefined.
      const ownCategory = getCategories(data).find(({ id }) => id === getCategoryRef(offer));
      return { [category]: ownCategory, [name]: present(data, offer, user) };
    }),
    adminRoute('POST', path, ({ body, data, user }) => {
      // The offer sits under the kind's own name, so a benefit arrives as the benefit key of the
      // body.
      const { [name]: draft } = body<Record<string, Item>>();
      if (!draft) throw new Refusal('EXCEPTION_INVALID_PARAMS');
      // These fields follow the draft so that an id, creation date or network sent along can't
      // replace the ones set here.
      const offer = save({
        ...draft,
        createDate: new Date().toISOString(),
        id: randomUUID(),
        networkRef: data.network.id,
      });
      getOffers(data).push(offer);
      // Notifications are made after the offer has its id, since getSubject needs it to refer to
      // the offer.
      data.notifications.push(...getOfferNotifications(data.memberships, offer, getSubject(offer.id), user.id));
      return { [name]: present(data, offer, user) };
    }),
    adminRoute('PUT', `${path}/:id`, ({ body, data, params, user }) => {
      const { [name]: offer } = body<Record<string, Item>>();
      if (!offer) throw new Refusal('EXCEPTION_INVALID_PARAMS');
      // The stored offer itself is changed, so it keeps its place in the list. It is looked up
      // before the new fields are prepared, and an unknown id ends the request with nothing
      // changed.
      return { [name]: present(data, Object.assign(findById(getOffers(data), params.id, missing), save(offer)), user) };
    }),
    adminRoute('DELETE', `${path}/:id`, ({ data, params }) => {
      // The lookup is there for its refusal: an unknown id is answered with the kind's own error
      // before anything is removed.
      removeById(getOffers(data), findById(getOffers(data), params.id, missing).id);
      // Notifications of the other kind carry their reference in another field and stay.
      removeWhere(data.notifications, (notification) => notification[`${name}Ref`] === params.id);
    }),
    route('GET', `${path}/:id/translation`, ({ data, params, query }) => ({
      text: `[${query.get('locale')}] ${findById(getOffers(data), params.id, missing).description}`,
    })),
    openRoute('GET', categoryPath, ({ data, query }) => ({
      [categories]: getCategories(data).filter(({ networkRef }) => networkRef === query.get('networkRef')),
    })),
    adminRoute('POST', categoryPath, ({ body, data }) => {
      const { [category]: draft } = body<Record<string, Category>>();
      if (!draft) throw new Refusal('EXCEPTION_INVALID_PARAMS');
      // Id and date replace whatever the draft holds for them; the networkRef by which categories
      // are listed comes from the draft.
      const created = { ...draft, createDate: new Date().toISOString(), id: randomUUID() };
      getCategories(data).push(created);
      return { [category]: created };
    }),
    adminRoute('PUT', `${categoryPath}/:id`, ({ body, data, params }) => {
      // A body without the category falls back to no changes and gets the stored one back.
      const { [category]: changed = {} } = body<Record<string, Partial<Category>>>();
      return { [category]: Object.assign(findById(getCategories(data), params.id, missing), changed) };
    }),
    adminRoute('DELETE', `${categoryPath}/:id`, ({ data, params }) => {
      removeById(getCategories(data), params.id);
      // Offers go by the same category reference the list is filtered with, so none is left
      // pointing to a category that no longer exists.
      removeWhere(getOffers(data), (offer) => getCategoryRef(offer) === params.id);
    }),
  ];
}
