/*
 * Lays out the files of a post as a small grid. getMediaRows chooses which files show and splits
 * them into rows, each file gets a cell, and the last cell carries the number of those left out. A
 * tap hands openImages the full list with the place of the tapped file, so the files left out go
 * along too.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { CardWrapper } from '@/components/layout/CardWrapper';
import { EDGE, RADIUS } from '@/components/layout/sizes';
import { ImageByUrl } from '@/components/media/ImageByUrl';
import { isVideoMime } from '@/components/media/isVideoMime';
import { openImages } from '@/components/media/openImages';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme, withOpacity } from '@/utils/theme';
import { getMediaRows, type PostFile } from './media-rows';

interface Props {
  /** On the post's own page they stand in from the edge. */
  isInset: boolean;
  /**
   * The urls should differ within a post, since they are the React keys of the cells and, through
   * its first file, of each row.
   */
  media: readonly PostFile[];
}

/** A post's photos and videos: one is wide, two are squares. A tap shows them over the whole window. */
export function PostMedia({ isInset, media }: Props) {
  // Three files give rows of 1 and 2, four give 2 and 2. Five also give 2 and 2, as no more than
  // four are shown.
  const rows = getMediaRows(media);
  // Of 7 files 4 show, so this is 3 and the last cell reads "+3". Up to four files it is 0 and
  // nothing is covered.
  const hidden = media.length - rows.flat().length;
  return (
    <View style={[styles.rows, isInset && styles.inset]}>
      {rows.map((row) => (
        <View key={row[0]?.url} style={styles.row}>
          {row.map((file) => (
            <View key={file.url} style={[styles.cell, { aspectRatio: row.length > 1 ? 1 : 16 / 9 }]}>
              <Picture file={file} onTap={() => openImages({ media, selectedIndex: media.indexOf(file) })} />
              {hidden > 0 && file === rows.at(-1)?.at(-1) && <More count={hidden} />}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

function Picture({ file: { mime, url }, onTap }: { file: PostFile; onTap: () => void }) {
  const intl = useIntl();
  const { colors } = useTheme();
  // A video is drawn as an icon, without loading its url as an image.
  const isVideo = isVideoMime(mime);
  const label = isVideo
    ? intl.formatMessage({ defaultMessage: 'Video' })
    : intl.formatMessage({ defaultMessage: 'Photo' });
  return (
    <CardWrapper accessibilityLabel={label} onTap={onTap} style={styles.picture}>
      {isVideo ? (
        <MaterialIcon color={colors.onSurfaceVariant} name="play-circle-filled" size={56} />
      ) : (
        <ImageByUrl styleHeight="100%" url={url} />
      )}
    </CardWrapper>
  );
}

/** How many more there are than show. */
function More({ count }: { count: number }) {
  // The layer covers the picture but takes no touches, so a tap on the number opens the file
  // beneath it.
  const intl = useIntl();
  const { colors } = useTheme();
  return (
    <View style={[styles.more, { backgroundColor: withOpacity(colors.inverseSurface, 0.6) }]}>
      <StyledText material="textAppearanceHeadlineSmall" styleColor={colors.inverseOnSurface}>
        {`+${intl.formatNumber(count)}`}
      </StyledText>
    </View>
  );
}

const GAP = 4;

const styles = StyleSheet.create({
  cell: { flex: 1 },
  inset: { borderRadius: RADIUS, marginHorizontal: EDGE, overflow: 'hidden' },
  more: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  picture: { ...StyleSheet.absoluteFill, alignItems: 'center', borderRadius: 0, justifyContent: 'center' },
  row: { flexDirection: 'row', gap: GAP },
  rows: { gap: GAP },
});
