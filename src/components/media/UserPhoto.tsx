/*
 * Chooses between a person's photo, clipped to a circle, and a disc with the first letter. The
 * remaining view props go to whichever of the two is the outer box.
 */
import { type ImageProps, StyleSheet, type ViewProps } from 'react-native';
import { Touchable } from '../base/Touchable';
import { ImageByUrl } from './ImageByUrl';
import { PhotoPlaceholder } from './PhotoPlaceholder';
import { getPhotoDiameter } from './photo-colors';
import { UserPhotoWrapper } from './UserPhotoWrapper';

interface Props extends ViewProps {
  diameter?: number;
  /** The person's name. */
  label?: string;
  /** Only a photo can be tapped, not its placeholder. */
  onPhotoTap?: () => void;
  resizeMode?: ImageProps['resizeMode'];
  /**
   * Null, undefined and an empty text all lead to the placeholder, where `onPhotoTap` and
   * `resizeMode` have no effect.
   */
  url?: string | null;
}

/** A person's photo, or the first letter of the name. */
export function UserPhoto({ diameter = getPhotoDiameter(), label, onPhotoTap, resizeMode, url, ...rest }: Props) {
  if (!url) return <PhotoPlaceholder {...rest} diameter={diameter} label={label} />;
  const photo = (
    <ImageByUrl alt={label} resizeMode={resizeMode} styleHeight={diameter} styleWidth={diameter} url={url} />
  );
  return (
    <UserPhotoWrapper {...rest} diameter={diameter}>
      {onPhotoTap ? (
        <Touchable accessibilityLabel={label} onTap={onPhotoTap} style={{ borderRadius: diameter / 2 }}>
          {photo}
        </Touchable>
      ) : (
        photo
      )}
    </UserPhotoWrapper>
  );
}

export function UserPhotoWithMarginVertical(props: Props) {
  // The props come after the margin, so a `style` from the caller replaces it instead of adding to
  // it.
  return <UserPhoto style={styles.margin} {...props} />;
}

const styles = StyleSheet.create({ margin: { marginVertical: 8 } });
