/*
 * Shows the files of a post as a row of square tiles that scrolls sideways. A video gets a play
 * icon and any other file its picture; until a file has its `stored` entry, a half-clear layer
 * with a loader lies over the tile. The row keeps no state: removing hands the id to the owner,
 * whose new `items` redraw it.
 */
import { StyleSheet, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { ScrollRow } from '@/components/layout/ScrollRow';
import { EDGE } from '@/components/layout/sizes';
import { ListItemLoader } from '@/components/list-items/ListItemLoader';
import { ImageByUrl } from '@/components/media/ImageByUrl';
import { isVideoMime } from '@/components/media/isVideoMime';
import { useTheme, withOpacity } from '@/utils/theme';
import { ButtonRemove } from '../posts/LinkPreviewCard';
import type { MediaItem } from './useMedia';

interface Props {
  /**
   * Turns off just the remove buttons; the row still scrolls.
   */
  isDisabled: boolean;
  items: readonly MediaItem[];
  onRemove: (id: string) => void;
}

/** The files of a post that is being written. */
export function MediaList({ isDisabled, items, onRemove }: Props) {
  const { colors } = useTheme();
  return (
    <ScrollRow contentContainerStyle={styles.list} showsHorizontalScrollIndicator style={styles.scroller}>
      {items.map(({ id, mime, previewUri, stored }) => (
        <View key={id} style={[styles.item, { backgroundColor: colors.surfaceVariant }]}>
          {isVideoMime(mime) ? (
            <MaterialIcon color={colors.onSurfaceVariant} name="play-circle-filled" size={40} />
          ) : (
            <ImageByUrl styleHeight={SIZE} styleWidth={SIZE} url={previewUri} />
          )}
          {!stored && (
            <View style={[styles.waiting, { backgroundColor: withOpacity(colors.background, 0.6) }]}>
              <ListItemLoader styleHeight={SIZE} />
            </View>
          )}
          <ButtonRemove isDisabled={isDisabled} onTap={() => onRemove(id)} />
        </View>
      ))}
    </ScrollRow>
  );
}

/**
 * The tile, the picture and the loader share this size, so a change here keeps them in step.
 */
const SIZE = 100;

/**
 * `waiting` fills the tile, and the remove button is drawn after it. So the button stays on top,
 * and a file can be taken out before it has arrived.
 */
const styles = StyleSheet.create({
  item: {
    alignItems: 'center',
    borderRadius: 16,
    height: SIZE,
    justifyContent: 'center',
    overflow: 'hidden',
    width: SIZE,
  },
  list: { gap: 8, paddingHorizontal: EDGE, paddingTop: 12 },
  scroller: { flexGrow: 0, flexShrink: 0 },
  waiting: StyleSheet.absoluteFill,
});
