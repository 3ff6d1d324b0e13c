import whiteLabel from '../../config/white-label.json';
import type { Data } from '../data';
import { openRoute, Refusal } from '../router';

const oldestVersionCode = 1;

/** The page of a location that a short link of each type opens. */
const linkedPages: Record<string, string> = {
  benefit: 'benefits/benefit/:benefitRef',
  event: 'events/:eventRef/details',
  room: 'rooms/:roomRef',
  service: 'shop/product/:serviceRef',
  streamActivity: 'stream/activities/:activityRef',
};

function getLinkedPath(query: URLSearchParams): string {
  const page = linkedPages[query.get('type') ?? ''];
  if (!page) return '/suite';
  return `/suite/organizations/:organizationRef/${page}`.replace(/:(\w+)/g, (_, name) => query.get(name) ?? '');
}

/** Whether the domain that the network has chosen leads to the service. */
export const isDomainReady = ({ customDomain }: Data['network']) => customDomain === whiteLabel.config.associatedDomain;

export const settingsRoutes = [
  openRoute('GET', '/settings/v1.0/app_config', ({ data, query }) => {
    const networkRef = query.get('networkRef');
    if (networkRef && networkRef !== data.network.id) throw new Refusal('EXCEPTION_NETWORK_NOT_FOUND', 404);
    const { customDomain, ...network } = data.network;
    // A domain that leads nowhere yet isn't handed out.
    return { ...network, domain: isDomainReady(data.network) ? customDomain : undefined };
  }),
  openRoute('GET', '/settings/v1.0/dynamic_link', ({ query, url }) => ({
    dynamicLink: { shortLink: `${url.origin}${getLinkedPath(query)}` },
  })),
  openRoute('GET', '/settings/v1.0/versioncodeinfo/:versionCode', ({ params }) => {
    if (Number(params.versionCode) < oldestVersionCode) throw new Refusal('EXCEPTION_DEPRECATED_APP_VERSION', 410);
  }),
];
