import whiteLabel from '../../config/white-label.json';

export const device = {
  buildNumber: String(whiteLabel.versionCode),
  bundleId: whiteLabel.config.associatedDomain,
  model: navigator.userAgent,
  version: whiteLabel.version,
};
