/*
 * Shows the files of a message as a row of square tiles that scrolls sideways. A tile is a
 * picture, or an icon for a video, with the state of its upload laid over it. The component keeps
 * no state: the parent owns the items, and removing or retrying merely hands it the item's id.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useTheme, withOpacity } from '@/utils/theme';
import { Touchable } from '../base/Touchable';
import { ButtonRemove } from '../buttons/ButtonRemove';
import { MaterialIcon } from '../icons/MaterialIcon';
import { ScrollRow } from '../layout/ScrollRow';
import { EDGE } from '../layout/sizes';
import { ListItemLoader } from '../list-items/ListItemLoader';
import { StyledText } from '../texts/StyledText';
import { ImageByUrl } from './ImageByUrl';
import { isVideoMime } from './isVideoMime';

/** A photo or video that somebody is about to send. */
export interface MediaItem {
  /**
   * Has to be unique in the list: it is the tile's key and what both callbacks receive.
   */
  id: string;
  /**
   * Without it the file counts as a picture.
   */
  mime?: string | null;
  /**
   * Not loaded for a video, which gets an icon instead.
   */
  previewUri: string;
  /** Absent once it has arrived. */
  upload?: 'failed' | 'running';
}

interface Props {
  /**
   * Blocks removing and retrying alike.
   */
  isDisabled?: boolean;
  items: readonly MediaItem[];
  onRemove: (id: string) => void;
  /**
   * Can be reached just from an item whose upload is 'failed'.
   */
  onRetry: (id: string) => void;
}

/** Files on their way. One that couldn't be sent stays: nobody can take the same photo twice. */
export function MediaList({ isDisabled = false, items, onRemove, onRetry }: Props) {
  const { colors } = useTheme();
  // Later children lie above earlier ones. The button for removing comes last, so that neither the
  // loader nor the retry button, which both cover the whole tile, hides it.
  return (
    <ScrollRow contentContainerStyle={styles.list} showsHorizontalScrollIndicator style={styles.scroller}>
      {items.map(({ id, mime, previewUri, upload }) => (
        <View key={id} style={[styles.item, { backgroundColor: colors.surfaceVariant }]}>
          {isVideoMime(mime) ? (
            <MaterialIcon color={colors.onSurfaceVariant} name="play-circle-filled" size={40} />
          ) : (
            <ImageByUrl styleHeight={SIZE} styleWidth={SIZE} url={previewUri} />
          )}
          {upload === 'running' && (
            <View style={[styles.cover, { backgroundColor: withOpacity(colors.background, 0.6) }]}>
              <ListItemLoader styleHeight={SIZE} />
            </View>
          )}
          {upload === 'failed' && <ButtonRetry isDisabled={isDisabled} onTap={() => onRetry(id)} />}
          <ButtonRemove isDisabled={isDisabled} onTap={() => onRemove(id)} />
        </View>
      ))}
    </ScrollRow>
  );
}

/**
 * Makes the whole tile the target of the tap. The same text is shown and read out.
 */
function ButtonRetry(props: { isDisabled: boolean; onTap: () => void }) {
  const intl = useIntl();
  const { colors } = useTheme();
  const label = intl.formatMessage({ defaultMessage: 'Retry' });
  return (
    <Touchable
      {...props}
      accessibilityLabel={label}
      style={[styles.cover, styles.retry, { backgroundColor: withOpacity(colors.background, 0.8) }]}
    >
      <MaterialIcon color={colors.error} name="refresh" />
      <StyledText material="textAppearanceLabelLarge" styleColor={colors.error}>
        {label}
      </StyledText>
    </Touchable>
  );
}

const RADIUS = 16;
/**
 * Edge of the square tile. Picture and loader take it as well, so that they fill the tile exactly.
 */
const SIZE = 100;

/**
 * The row neither grows nor shrinks along its parent's main axis, whatever else competes for the
 * room there.
 */
const styles = StyleSheet.create({
  cover: StyleSheet.absoluteFill,
  item: {
    alignItems: 'center',
    borderRadius: RADIUS,
    height: SIZE,
    justifyContent: 'center',
    overflow: 'hidden',
    width: SIZE,
  },
  list: { gap: 8, paddingHorizontal: EDGE, paddingTop: 12 },
  retry: { alignItems: 'center', borderRadius: RADIUS, justifyContent: 'center' },
  scroller: { flexGrow: 0, flexShrink: 0 },
});
