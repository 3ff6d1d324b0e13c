// Bundlers take a .ts file before the .web.tsx one, so this one ends alike.
import ImageCropPicker, { type ImageOrVideo, type Options } from 'react-native-image-crop-picker';

export interface PickedImage {
  /** The file as a data URL. */
  base64?: string;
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

/** Nothing when the person left; else the files, or why there are none. */
export type PhotoAnswer = 'denied' | 'invalid' | readonly PickedImage[];

/** Of every picked picture, from 0 to 1. */
const IMAGE_QUALITY = 0.8;

function getPickerOptions(options: PhotoOptions, labels: PhotoLabels): Options {
  const common = {
    compressImageMaxHeight: options.imageMaxHeight,
    compressImageMaxWidth: options.imageMaxWidth,
    compressImageQuality: IMAGE_QUALITY,
    cropperCancelText: labels.labelCancel,
    cropperChooseText: labels.labelDone,
    cropperToolbarTitle: labels.titleCrop,
    cropping: options.cropping,
    height: options.cropperPhotoHeight,
    includeBase64: true,
    multiple: options.multiple,
    width: options.cropperPhotoWidth,
  };
  return options.mediaType === 'any' ? { ...common, mediaType: 'any' } : { ...common, mediaType: 'photo' };
}

function toPickedImage(file: ImageOrVideo): PickedImage {
  const data = 'data' in file ? file.data : undefined;
  return {
    base64: data ? `data:${file.mime};base64,${data}` : undefined,
    height: file.height,
    mime: file.mime,
    pathNative: file.path,
    width: file.width,
  };
}

async function pick(open: () => Promise<ImageOrVideo | ImageOrVideo[]>): Promise<PhotoAnswer> {
  try {
    return [await open()].flat().map(toPickedImage);
  } catch (error) {
    const { code, message } = error as { code?: string; message?: string };
    if (code === 'E_NO_CAMERA_PERMISSION' || code === 'E_NO_LIBRARY_PERMISSION') return 'denied';
    return message?.includes('Invalid image selected') ? 'invalid' : [];
  }
}

export function takePhoto(options: PhotoOptions, labels: PhotoLabels): Promise<PhotoAnswer> {
  return pick(() => ImageCropPicker.openCamera(getPickerOptions({ ...options, multiple: false }, labels)));
}

export function choosePhotos(options: PhotoOptions, labels: PhotoLabels): Promise<PhotoAnswer> {
  return pick(() => ImageCropPicker.openPicker(getPickerOptions(options, labels)));
}
