// Bundlers take a .ts file before the .web.tsx one, so this one ends alike.
import { isDevice } from 'expo-device';
import ImageCropPicker, { type Image } from 'react-native-image-crop-picker';
import { choosePhotos as chooseWithSystem, IMAGE_QUALITY, takePhoto as takeWithSystem } from './system-picker';

export interface PickedImage {
  /** The picture as a data URL. */
  base64?: string;
  /** In a browser, as it was picked. */
  file?: Blob;
  height: number;
  mime: string;
  pathNative: string;
  width: number;
}

export interface PhotoOptions {
  /** From half the width on the browser shows a round frame. */
  cropperBorderRadiusWeb?: number;
  cropperPhotoHeight?: number;
  cropperPhotoWidth?: number;
  cropping?: boolean;
  imageMaxHeight?: number;
  imageMaxWidth?: number;
  mediaType?: 'any' | 'photo';
  /** Several files from the library. */
  multiple?: boolean;
}

/** What stands on the camera and the cropper. */
export interface PhotoLabels {
  labelCancel: string;
  labelDone: string;
  labelTake: string;
  titleCrop: string;
}

/** Nothing when the person left; else the files, or why there are none. One that can't be read is there by its name. */
export type PhotoAnswer = 'denied' | 'invalid' | readonly (PickedImage | string)[];

/** The only picker that crops to a given shape. It is never asked for more: some videos end it, and so the app. */
const getCropperOptions = (options: PhotoOptions, labels: PhotoLabels) =>
  ({
    compressImageMaxHeight: options.imageMaxHeight,
    compressImageMaxWidth: options.imageMaxWidth,
    compressImageQuality: IMAGE_QUALITY,
    cropperCancelText: labels.labelCancel,
    cropperChooseText: labels.labelDone,
    cropperToolbarTitle: labels.titleCrop,
    cropping: true,
    height: options.cropperPhotoHeight,
    includeBase64: true,
    mediaType: 'photo',
    width: options.cropperPhotoWidth,
  }) as const;

async function crop(picked: Promise<Image>): Promise<PhotoAnswer> {
  try {
    const { data, height, mime, path, width } = await picked;
    return [{ base64: data ? `data:${mime};base64,${data}` : undefined, height, mime, pathNative: path, width }];
  } catch (error) {
    const { code, message } = error as { code?: string; message?: string };
    if (code === 'E_NO_CAMERA_PERMISSION' || code === 'E_NO_LIBRARY_PERMISSION') return 'denied';
    return message?.includes('Invalid image selected') ? 'invalid' : [];
  }
}

export async function takePhoto(options: PhotoOptions, labels: PhotoLabels): Promise<PhotoAnswer> {
  if (options.cropping) return crop(ImageCropPicker.openCamera(getCropperOptions(options, labels)));
  // A simulator has no camera, and ends an app that opens it.
  return isDevice ? takeWithSystem(options) : [];
}

export async function choosePhotos(options: PhotoOptions, labels: PhotoLabels): Promise<PhotoAnswer> {
  if (options.cropping) return crop(ImageCropPicker.openPicker(getCropperOptions(options, labels)));
  return chooseWithSystem(options);
}
