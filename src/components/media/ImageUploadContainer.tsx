/*
 * Shows a photo under a dark shade and, on a tap, asks in a dialog where a new one should come
 * from. The camera and the library are opened through `usePhotoPicker`, which gets the caller's
 * callback; a custom button is reported to that callback directly. While disabled, the shade stays
 * but nothing can be tapped.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import type { PhotoOptions } from '@/platform/photos';
import { Touchable } from '../base/Touchable';
import { openListDialog } from '../feedback/openListDialog';
import { MaterialIcon } from '../icons/MaterialIcon';
import { ACTION_ICON_SIZE_ANDROID } from '../layout/sizes';
import { type PhotoResult, usePhotoPicker } from './usePhotoPicker';

export interface ImagePickerConfig extends PhotoOptions {
  /** More than taking and choosing, such as removing the photo. */
  customButtons?: readonly { name: string; title: string }[];
}

/**
 * Callers tell the two apart by `customButton`, which holds the `name` of the button, not its
 * title.
 */
export type ImageUploadResult = PhotoResult | { customButton: string };

interface Props extends ViewProps {
  imagePickerConfig: ImagePickerConfig;
  isDisabled?: boolean;
  onImageUploadTap: (result: ImageUploadResult) => void;
  /** In place of the camera while disabled. */
  renderIcon?: (props: { style: StyleProp<ViewStyle> }) => ReactNode;
  /**
   * Must apply the `style` it is given: that takes the photo out of the flow and puts it in the
   * corner of the area.
   */
  renderPhoto?: (styleHeight: number, styleWidth: number, style: StyleProp<ImageStyle>) => ReactNode;
  styleHeight: number;
  styleWidth: number;
}

/**
 * These share one list of ids with the names of custom buttons, and are compared first: a custom
 * button of the same name would open the camera or library instead of being reported.
 */
const CAMERA = 'OPEN_CAMERA';
const LIBRARY = 'OPEN_LIBRARY';

/** A photo that a tap replaces. */
export function ImageUploadContainer({
  imagePickerConfig,
  isDisabled = false,
  onImageUploadTap,
  renderIcon,
  renderPhoto,
  style,
  styleHeight,
  styleWidth,
  ...rest
}: Props) {
  const intl = useIntl();
  const { openCamera, openLibrary } = usePhotoPicker();
  // The buttons are for the dialog alone; what remains are the options for the picker.
  const { customButtons = [], ...options } = imagePickerConfig;
  const open = async () => {
    const id = await openListDialog({
      items: [
        { id: CAMERA, label: intl.formatMessage({ defaultMessage: 'Take Photo' }) },
        { id: LIBRARY, label: intl.formatMessage({ defaultMessage: 'Choose Photo' }) },
        ...customButtons.map(({ name, title }) => ({ id: name, label: title })),
      ],
      labelNegative: intl.formatMessage({ defaultMessage: 'Cancel' }),
    });
    // Without a choice `id` is undefined, and the callback isn't called.
    if (id === CAMERA) await openCamera(options, onImageUploadTap);
    else if (id === LIBRARY) await openLibrary(options, onImageUploadTap);
    else if (id !== undefined) onImageUploadTap({ customButton: id });
  };
  // The photo comes first so that the shade lies over it. The caller's `style` comes last and can
  // override even the height and width.
  return (
    <View {...rest} style={[styles.area, { height: styleHeight, width: styleWidth }, style]}>
      {renderPhoto?.(styleHeight, styleWidth, styles.photo)}
      {isDisabled ? (
        <View style={[StyleSheet.absoluteFill, styles.shade]}>{renderIcon?.({ style: undefined })}</View>
      ) : (
        <Touchable
          accessibilityLabel={intl.formatMessage({ defaultMessage: 'Choose Photo' })}
          onTap={open}
          style={[StyleSheet.absoluteFill, styles.shade]}
        >
          <MaterialIcon color="#ffffff" name="photo-camera" size={ACTION_ICON_SIZE_ANDROID} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * `overflow` cuts the photo and the shade to the shape of the area, such as rounded corners from
 * the caller's `style`.
 */
const styles = StyleSheet.create({
  area: { overflow: 'hidden', zIndex: 1 },
  photo: { left: 0, position: 'absolute', top: 0 },
  shade: { alignItems: 'center', backgroundColor: '#00000061', justifyContent: 'center' },
});
