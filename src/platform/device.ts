import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { modelName } from 'expo-device';
import whiteLabel from '../../config/white-label.json';

/** What the device says of the running app and of itself. */
export const device = {
  /** A text of digits. */
  buildNumber: nativeBuildVersion ?? String(whiteLabel.versionCode),
  bundleId: applicationId ?? whiteLabel.config.associatedDomain,
  model: modelName ?? '',
  version: nativeApplicationVersion ?? whiteLabel.version,
};
