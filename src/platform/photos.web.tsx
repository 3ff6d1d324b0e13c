/*
 * Picks or takes pictures in a browser and readies them one by one: each file is read, cropped if
 * asked, and scaled. Whatever needs the person, cropper or webcam, is a dialog wrapped in a
 * promise by `ask`, which gives undefined when they leave. Both exported functions end in
 * `prepareAll`, so picked and taken files get the same treatment.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useTheme } from '@/utils/theme';
import { openDialog } from './dialog';
import { type Later, later, useLater } from './later';
import { type Area, editPicture, readFile } from './photo-editing.web';
import type { PhotoAnswer, PhotoLabels, PhotoOptions, PickedImage } from './photos';
import { prepareEach } from './picked-files';
import { ScriptAbsent } from './ScriptAbsent';

/**
 * Their scripts load only on demand, so `LateDialog` has to cover the wait and a script that can't
 * be had.
 */
const cropper = later(() => import('./PhotoCropper.web'));
const webcam = later(() => import('./Webcam.web'));

function chooseFiles({ mediaType, multiple = false }: PhotoOptions, isCamera = false): Promise<File[]> {
  const input = document.createElement('input');
  input.accept = mediaType === 'any' ? 'image/*,video/*' : 'image/*';
  input.multiple = multiple;
  input.type = 'file';
  if (isCamera) input.setAttribute('capture', 'environment');
  // Safari forgets a field that isn't in the page while somebody is still choosing, and what they choose with it.
  input.hidden = true;
  document.body.append(input);
  return new Promise<File[]>((resolve) => {
    // Leaving the file chooser counts as choosing nothing, so the promise still settles and the
    // field is removed.
    input.addEventListener('cancel', () => resolve([]));
    input.addEventListener('change', () => resolve([...(input.files ?? [])]));
    input.click();
  }).finally(() => input.remove());
}

interface LateDialogProps<Module extends object> {
  children: (module: Module) => ReactNode;
  onCancel: () => void;
  part: Later<Module>;
}

/**
 * Shows the dialog once its script is there, a way out if it is missing, and a spinner until
 * either is known.
 */
function LateDialog<Module extends object>({ children, onCancel, part }: LateDialogProps<Module>) {
  const { colors } = useTheme();
  const { missing, module } = useLater(part);
  if (module) return children(module);
  if (missing) return <ScriptAbsent missing={missing} onCancel={onCancel} />;
  return <ActivityIndicator color={colors.primary} size={40} style={styles.spinner} />;
}

/** Shows a dialog until it answers; nothing when the person leaves. */
function ask<Module extends object, Answer>(
  part: Later<Module>,
  render: (module: Module, onEnd: (answer?: Answer) => void) => ReactNode,
): Promise<Answer | undefined> {
  return new Promise((resolve) => {
    openDialog((close) => {
      // Closes the dialog before the answer goes out, so a next one, such as the cropper for the
      // next file, never opens over it.
      const end = (answer?: Answer) => {
        close();
        resolve(answer);
      };
      return (
        <LateDialog onCancel={() => end()} part={part}>
          {(module) => render(module, end)}
        </LateDialog>
      );
    });
  });
}

/** The part of the picture that the person keeps; nothing when they leave. */
function askArea(url: string, options: PhotoOptions, labels: PhotoLabels): Promise<Area | undefined> {
  // A width of 200 and a height of 100 give a ratio of 2, and a radius from 100 on a round frame.
  // With the defaults the frame is square: 0 is less than 0.5.
  const { cropperBorderRadiusWeb = 0, cropperPhotoHeight = 1, cropperPhotoWidth = 1 } = options;
  return ask(cropper, ({ default: PhotoCropper }, onEnd: (area?: Area) => void) => (
    <PhotoCropper
      aspectRatio={cropperPhotoWidth / cropperPhotoHeight}
      isRound={cropperBorderRadiusWeb >= cropperPhotoWidth / 2}
      labels={labels}
      onEnd={onEnd}
      url={url}
    />
  ));
}

/**
 * Videos skip both cropping and scaling, which work on still pictures.
 */
async function prepare(file: File, options: PhotoOptions, labels: PhotoLabels): Promise<PickedImage | undefined> {
  const picked = await readFile(file);
  if (file.type.startsWith('video/')) return picked;
  const area = options.cropping ? await askArea(picked.pathNative, options, labels) : undefined;
  // Cropping without an area means that the person gave this file up; undefined makes
  // `prepareEach` drop it and go on with the others.
  return options.cropping && !area ? undefined : editPicture(picked, options, area);
}

const prepareAll = (files: readonly File[], options: PhotoOptions, labels: PhotoLabels) =>
  prepareEach(
    files,
    ({ name }) => name,
    (file) => prepare(file, options, labels),
  );

export async function choosePhotos(options: PhotoOptions, labels: PhotoLabels): Promise<PhotoAnswer> {
  return prepareAll(await chooseFiles(options), options, labels);
}

/** Phones open their own camera from a file field; on other devices the page shows what the camera sees. */
export async function takePhoto(options: PhotoOptions, labels: PhotoLabels): Promise<PhotoAnswer> {
  // Without `mediaDevices` the page can't show a camera, so the file field has to do there as
  // well.
  const hasOwnCamera = matchMedia('(pointer: coarse)').matches || !navigator.mediaDevices;
  const photo = hasOwnCamera
    ? 'missing'
    : await ask(webcam, ({ default: Webcam }, onEnd: (photo?: File | 'denied' | 'missing') => void) => (
        <Webcam labels={labels} onEnd={onEnd} />
      ));
  if (photo === 'denied') return photo;
  // A webcam found missing falls back to the file field. Otherwise a photo becomes a list of one,
  // and leaving the dialog an empty list: `[[]].flat()` is `[]`.
  const files = photo === 'missing' ? await chooseFiles({ ...options, multiple: false }, true) : [photo ?? []].flat();
  return prepareAll(files, options, labels);
}

const styles = StyleSheet.create({ spinner: { margin: 40 } });
