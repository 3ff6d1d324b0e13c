/*
 * Tells which build of the app runs and on what device. Where the native side answers null, the
 * white-label configuration, an empty text or undefined takes its place.
 */
import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { modelName, osVersion } from 'expo-device';
import { Platform } from 'react-native';
import whiteLabel from '../../config/white-label.json';

/** A text of digits. */
export const getBuildNumber = () => nativeBuildVersion ?? String(whiteLabel.versionCode);
export const getBundleId = () => applicationId ?? whiteLabel.config.associatedDomain;
export const getModel = () => modelName ?? '';
export const getPlatform = () => Platform.OS;
/**
 * Turns null into undefined, the same absence that the web variant answers.
 */
export const getPlatformVersion = () => osVersion ?? undefined;
export const getVersion = () => nativeApplicationVersion ?? whiteLabel.version;
export const hasMouse = () => false;
