import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { modelName } from 'expo-device';
import whiteLabel from '../../config/white-label.json';

/** A text of digits. */
export const getBuildNumber = () => nativeBuildVersion ?? String(whiteLabel.versionCode);
export const getBundleId = () => applicationId ?? whiteLabel.config.associatedDomain;
export const getModel = () => modelName ?? '';
export const getVersion = () => nativeApplicationVersion ?? whiteLabel.version;
