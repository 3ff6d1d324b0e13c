/** Networks name their domain with or without the scheme. */
const getSite = (domain: string) => (/^https?:\/\//i.test(domain) ? domain : `https://${domain}`);

export const getAppPrivacyUrl = (domain: string) => `${getSite(domain)}/privacy/`;
export const getAppTermsUrl = (domain: string) => `${getSite(domain)}/terms/`;
