import { plain } from '@/store/request';
import type { User } from '@/suite/people/types';
import type { ProductUpdate } from './updates/types';

interface OfNetwork {
  networkId: string;
}

/** Whether the network's domain leads to its web app. */
export const fetchNetworkCustomDomainGet = plain({
  path: '/networks/v1.0/:networkId/custom_domain',
  answer: ({ isConfigured }: { isConfigured: boolean }, _: OfNetwork) => isConfigured,
});

/** Everybody who runs one of the network's locations. */
export const fetchNetworkUserAdminsGet = plain({
  path: '/networks/v1.0/:networkId/admins',
  list: 'users',
  answer: ({ users }: { users: User[] }, _: OfNetwork) => users,
});

interface OauthClient {
  id: string;
  secret: string;
}

/** What the network's own programs sign in with. */
export const fetchNetworkOauthClientGet = plain({
  path: '/networks/v1.0/:networkId/oauth_client',
  answer: ({ oauthClient }: { oauthClient?: OauthClient | null }, _: OfNetwork) => oauthClient ?? null,
});

export const fetchProductUpdatesGet = plain({
  path: '/product_updates/v1.0',
  list: 'productUpdates',
  answer: (page: { productUpdates: ProductUpdate[]; searchQueryNext?: string }, _: { searchQueryNext?: string }) =>
    page,
});

/** A piece of news in another language. */
export const fetchProductUpdateTranslation = plain({
  path: '/product_updates/v1.0/:productUpdateId/translation',
  query: ({ locale }: { locale: string; productUpdateId: number }) => ({ locale }),
  answer: ({ text }: { text: string }) => ({ text }),
});
