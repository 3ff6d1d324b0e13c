import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerControllerQualityType,
  VideoExportPreset,
} from 'expo-image-picker';
import type { PhotoAnswer, PhotoOptions, PickedImage } from './photos';
import { prepareEach } from './picked-files';

/** Of every picked picture, from 0 to 1. */
export const IMAGE_QUALITY = 0.8;

function getPickerOptions(options: PhotoOptions): ImagePickerOptions {
  const { cropperPhotoHeight = 1, cropperPhotoWidth = 1, cropping = false, mediaType, multiple = false } = options;
  return {
    allowsEditing: cropping,
    allowsMultipleSelection: multiple,
    aspect: [cropperPhotoWidth, cropperPhotoHeight],
    mediaTypes: mediaType === 'any' ? ['images', 'videos'] : ['images'],
    orderedSelection: true,
    // What iPhones record themselves is large, and most browsers can't show it.
    videoExportPreset: VideoExportPreset.MediumQuality,
    videoQuality: UIImagePickerControllerQualityType.Medium,
  };
}

/** Makes a photo small, and a JPEG. What can move stays as it is, and what can be see-through keeps its kind. */
async function shrink(asset: ImagePickerAsset, options: PhotoOptions): Promise<PickedImage> {
  const { height, mimeType: mime = 'image/jpeg', uri, width } = asset;
  const maxHeight = (options.cropping ? options.cropperPhotoHeight : options.imageMaxHeight) ?? height;
  const maxWidth = (options.cropping ? options.cropperPhotoWidth : options.imageMaxWidth) ?? width;
  const scale = Math.min(1, maxHeight / height, maxWidth / width);
  const isSeeThrough = /png|webp/.test(mime);
  if (/gif|video/.test(mime) || (isSeeThrough && scale === 1)) return { height, mime, pathNative: uri, width };
  const edited = ImageManipulator.manipulate(uri).resize({ width: Math.round(width * scale) });
  const picture = await edited.renderAsync();
  const format = isSeeThrough ? SaveFormat.PNG : SaveFormat.JPEG;
  const saved = await picture.saveAsync({ compress: IMAGE_QUALITY, format });
  // Each holds the whole picture in memory.
  picture.release();
  edited.release();
  return { height: saved.height, mime: `image/${format}`, pathNative: saved.uri, width: saved.width };
}

/** Why nothing came: a picture may lie in the person's cloud, out of reach. */
function getFailure({ code = '' }: { code?: string }): PhotoAnswer {
  if (code === 'ERR_USER_REJECTED_PERMISSIONS') return 'denied';
  return /^ERR_(FAILED|UNEXPECTED|UNSUPPORTED)/.test(code) ? 'invalid' : [];
}

const getName = ({ fileName, uri }: ImagePickerAsset) => fileName ?? uri.replace(/.*\//, '');

async function prepare(picked: Promise<ImagePickerResult>, options: PhotoOptions): Promise<PhotoAnswer> {
  try {
    const { assets } = await picked;
    return prepareEach(assets ?? [], getName, (asset) => shrink(asset, options));
  } catch (error) {
    return getFailure(error as { code?: string });
  }
}

export async function takePhoto(options: PhotoOptions): Promise<PhotoAnswer> {
  // Only Android would ask by itself.
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) return 'denied';
  return prepare(launchCameraAsync(getPickerOptions({ ...options, multiple: false })), options);
}

export const choosePhotos = (options: PhotoOptions) =>
  prepare(launchImageLibraryAsync(getPickerOptions(options)), options);
