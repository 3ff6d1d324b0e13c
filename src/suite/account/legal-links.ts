import type { RootState } from '@/store/store';
import whiteLabel from '../../../config/white-label.json';

/** Networks name their domain with or without the scheme; those without one have their pages where the app's are. */
function getSite({ appConfigReducers }: RootState) {
  const domain = appConfigReducers.appConfig?.domain || whiteLabel.config.associatedDomain;
  return /^https?:\/\//i.test(domain) ? domain : `https://${domain}`;
}

export const getAppPrivacyUrl = (state: RootState) => `${getSite(state)}/privacy/`;
export const getAppTermsUrl = (state: RootState) => `${getSite(state)}/terms/`;
