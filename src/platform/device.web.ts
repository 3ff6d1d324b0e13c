import whiteLabel from '../../config/white-label.json';

export const getBuildNumber = () => String(whiteLabel.versionCode);
export const getBundleId = () => whiteLabel.config.associatedDomain;
export const getModel = () => navigator.userAgent;
export const getPlatform = () => 'web';
/** The model's text tells it. */
export const getPlatformVersion = () => undefined;
export const getVersion = () => whiteLabel.version;
/** Whether the person points with something that can't swipe. */
export const hasMouse = () => matchMedia('(hover: hover) and (pointer: fine)').matches;
