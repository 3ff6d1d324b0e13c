import { StyleSheet, View } from 'react-native';
import { PicturePlaceholder, type RecordKind } from '../illustrations/PicturePlaceholder';
import { ImageByUrl } from './ImageByUrl';

interface Props {
  alt?: string;
  /** Each record keeps its own interior. */
  id?: string;
  /** Takes all of its box, which is about as wide as high. */
  isFilling?: boolean;
  kind?: RecordKind;
  url?: string | null;
}

/** The photo of a room, an event and the like, or an interior in its place; else twice as wide as high. */
export function RecordPicture({ alt, id, isFilling = false, kind, url }: Props) {
  return (
    <View style={[styles.picture, isFilling ? StyleSheet.absoluteFill : styles.wide]}>
      {url ? (
        <ImageByUrl alt={alt} styleHeight="100%" url={url} />
      ) : (
        <PicturePlaceholder id={id} isSquare={isFilling} kind={kind} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { overflow: 'hidden' },
  wide: { aspectRatio: 2, width: '100%' },
});
