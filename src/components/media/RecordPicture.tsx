import { StyleSheet, View } from 'react-native';
import { PicturePlaceholder, type RecordKind } from '../illustrations/PicturePlaceholder';
import { ImageByUrl } from './ImageByUrl';

interface Props {
  alt?: string;
  /** Each record keeps its own interior. */
  id?: string;
  kind?: RecordKind;
  /** Width by height. */
  styleAspectRatio?: number;
  url?: string | null;
}

/** The photo of a room, an event and the like, or an interior in its place; as a rule twice as wide as high. */
export function RecordPicture({ alt, id, kind, styleAspectRatio = 2, url }: Props) {
  return (
    <View style={[styles.picture, { aspectRatio: styleAspectRatio }]}>
      {url ? (
        <ImageByUrl alt={alt} styleHeight="100%" url={url} />
      ) : (
        <PicturePlaceholder id={id} isSquare={styleAspectRatio === 1} kind={kind} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { overflow: 'hidden', width: '100%' } });
