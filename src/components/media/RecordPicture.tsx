import { StyleSheet, View } from 'react-native';
import { PicturePlaceholder } from '../illustrations/PicturePlaceholder';
import { ImageByUrl } from './ImageByUrl';

interface Props {
  alt?: string;
  /** Each record keeps its own interior. */
  id?: string;
  url?: string | null;
}

/** The photo of a room, an event and the like, or an interior in its place; twice as wide as high. */
export function RecordPicture({ alt, id, url }: Props) {
  return (
    <View style={styles.picture}>
      {url ? <ImageByUrl alt={alt} styleHeight="100%" url={url} /> : <PicturePlaceholder id={id} />}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { aspectRatio: 2, overflow: 'hidden', width: '100%' } });
