/*
 * Makes the sample's shop: categories, products with their options, and a few orders placed some
 * hours before now. createServiceData builds the products once and hands the same objects to the
 * orders, so an order refers to a product in the returned list and not to a double. An order in
 * the sample names just an option, and its product is found through that. The values that products
 * have in common are spread into each of them and can be replaced there.
 */
import type { User } from '@/suite/people/types';
import type { Service, ServiceApplication, ServiceCategory, ServiceOption } from '@/suite/services/types';
import whiteLabel from '../../config/white-label.json';
import { hourMsec } from '../time';

/** Whether the locations offer it, and who sees it there. */
export const serviceFeatures = { servicesEnabled: true, servicesVisibilityType: 'members' } as const;

/**
 * Products and categories get the network's id from the app's own configuration, so both follow
 * when that is changed.
 */
const { networkId: networkRef } = whiteLabel.config;
/**
 * Also the updateDate of each product that doesn't set its own.
 */
const createDate = '2024-03-04T09:00:00.000Z';

/**
 * The pairs are typed as plain lists of strings, hence the defaults while taking them apart. Both
 * pairs are complete, so no default is used.
 */
const createCategories = (): ServiceCategory[] =>
  [
    ['food', 'Food & Drinks'],
    ['useful', 'Good to Have'],
  ].map(([id = '', title = '']) => ({ createDate, id, networkRef, title }));

/**
 * A price left out isn't the same as 0: it switches that way of paying off.
 */
interface Price {
  credits?: number;
  money?: number;
}

/**
 * The flags follow from which prices are given. { money: 9.5 } makes an option with money enabled
 * at 9.5 and credits disabled at 0, so a price of 0 has to be read together with its flag.
 */
const option = (id: string, title: string, { credits, money }: Price, description = ''): ServiceOption => ({
  description,
  id,
  isCreditsEnabled: credits !== undefined,
  isMoneyEnabled: money !== undefined,
  priceCredits: credits ?? 0,
  priceMoney: money ?? 0,
  title,
});

/**
 * Has to be spread before a product's own fields, so that the House Bicycle, for example, can be
 * applied for by email. The empty organizationIds is one array shared by all products here:
 * replace it in a product, don't push to it.
 */
const common = {
  applicationType: 'SERVICE_APPLICATION_TYPE_BY_PURCHASE',
  applyButtonType: 'SERVICE_APPLY_BUTTON_TYPE_APPLY',
  createDate,
  currencyCode: 'EUR',
  isFeatured: false,
  isPrivate: false,
  locale: 'en',
  networkRef,
  organizationIds: [],
  serviceCategoryRef: 'food',
  updateDate: createDate,
  visibilityType: 'members',
} satisfies Partial<Service>;

/**
 * The ids of options have to be unique over all products, because the sample's orders and
 * getServiceOptionOffer look for an option without naming its product. New objects come from each
 * call, so edits in one set of data stay there.
 */
const createServices = (): Service[] => [
  {
    ...common,
    confirmationEmailEnabled: true,
    coverUrl: '/storage/coffee.png',
    description:
      'Filter, espresso or flat white from the bar on the ground floor, on every working day from eight to four.',
    id: 'coffee-pass',
    isFeatured: true,
    options: [
      option('coffee-10', '10 cups', { credits: 8, money: 24 }, 'Enough for two weeks'),
      option('coffee-25', '25 cups', { credits: 18, money: 55 }, 'Oat milk included'),
      option('coffee-month', 'A month', { money: 79 }, 'As many as you like, one at a time'),
    ],
    title: 'Coffee Pass',
  },
  {
    ...common,
    coverUrl: '/storage/massage.png',
    description: 'Twenty minutes for neck and shoulders, on Wednesday afternoons. Bring nothing.',
    id: 'neck-massage',
    isFeatured: true,
    options: [option('massage', 'Twenty minutes', { credits: 6, money: 18 })],
    serviceCategoryRef: 'useful',
    title: 'Neck Massage',
  },
  {
    ...common,
    coverUrl: '/storage/lunch.png',
    description: 'Rice, greens and whatever the market had. Order until ten and find it in the kitchen at noon.',
    id: 'lunch-box',
    options: [option('lunch', 'One box', { money: 9.5 })],
    title: 'Lunch Box',
    updateDate: '2024-05-06T09:00:00.000Z',
  },
  {
    ...common,
    coverUrl: '/storage/soup.png',
    description: 'From the big pot, with bread. There is always one without meat.',
    id: 'daily-soup',
    options: [option('soup', 'A bowl', { money: 7.5 })],
    title: 'Daily Soup',
    updateDate: '2024-04-08T09:00:00.000Z',
  },
  {
    ...common,
    applicationType: 'SERVICE_APPLICATION_TYPE_BY_EMAIL',
    applyButtonType: 'SERVICE_APPLY_BUTTON_TYPE_GET',
    coverUrl: '/storage/bike.png',
    description: 'Two bicycles stand in the yard. Take one for the day; the key hangs behind the bar.',
    id: 'house-bicycle',
    options: [],
    serviceCategoryRef: 'useful',
    title: 'House Bicycle',
    updateDate: '2024-05-06T09:00:00.000Z',
  },
  {
    ...common,
    coverUrl: '/storage/locker.png',
    description: 'Wide enough for a helmet and a pair of boots.',
    id: 'locker',
    options: [
      option('locker-month', 'A month', { credits: 4, money: 12 }),
      option('locker-year', 'A year', { money: 120 }, 'Two months are free'),
    ],
    serviceCategoryRef: 'useful',
    title: 'Locker',
  },
];

/**
 * Together with an amount this has the same fields that chargeOrder writes into an order paid with
 * money.
 */
const visa = { currencyCode: 'EUR', paymentMethodLabel: 'Visa •••• 4242', status: 'APPROVED' };

/** The latest first: so many hours ago, whose and which it was, and what was said or paid. */
const orders: [hoursAgo: number, userRef: string, optionId: string, order: Partial<ServiceApplication>][] = [
  [
    3,
    'clara',
    'lunch',
    {
      comment: 'No nuts, please.',
      paymentType: 'PAYMENT_TYPE_STRIPE',
      transaction: { amount: 19, ...visa },
      quantity: 2,
    },
  ],
  [26, 'amir', 'coffee-25', { paymentType: 'PAYMENT_TYPE_CREDITS_PERSONAL', transaction: { amount: -18 } }],
  [
    50,
    'mei',
    'massage',
    {
      paymentType: 'PAYMENT_TYPE_CREDITS_COMPANY',
      transaction: { amount: -6, company: { title: 'Northlight Studio' } },
    },
  ],
  [
    171,
    'piotr',
    'locker-year',
    { billItem: { currencyCode: 'EUR', grossAmount: 120 }, paymentType: 'PAYMENT_TYPE_USER_BILL' },
  ],
];

/**
 * An entry's own fields are spread last, so Clara's quantity of 2 replaces the 1 set here, and her
 * 19 is two boxes at 9.5. The id joins person and option, as in clara-lunch, so one person can't
 * have two entries for the same option.
 */
const createOrders = (now: Date, users: User[], services: Service[]): ServiceApplication[] =>
  orders.flatMap(([hoursAgo, userRef, optionId, order]) => {
    // The option leads to its product: coffee-25 is found among the options of the Coffee Pass. A
    // product without options can't be ordered this way.
    const service = services.find(({ options }) => options.some(({ id }) => id === optionId));
    // An entry whose option no longer exists drops out, so removing an option from the products
    // also removes its sample orders.
    if (!service) return [];
    // The date goes back by whole hours from now, so the order of the list, latest first, holds
    // whenever the data is made.
    return {
      createDate: new Date(now.getTime() - hoursAgo * hourMsec).toISOString(),
      id: `${userRef}-${optionId}`,
      organizationRef: 'old-brewery',
      quantity: 1,
      service,
      serviceOption: service.options.find(({ id }) => id === optionId),
      serviceOptionRef: optionId,
      serviceRef: service.id,
      user: users.find(({ id }) => id === userRef),
      userRef,
      ...order,
    };
  });

/**
 * The products have to exist before the orders, which search them. A person missing from users
 * leaves the order in place with an undefined user.
 */
export function createServiceData(now: Date, users: User[]) {
  const services = createServices();
  return { serviceApplications: createOrders(now, users, services), serviceCategories: createCategories(), services };
}
