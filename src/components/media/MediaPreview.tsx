/*
 * Shows one file in a rounded frame and opens it in the full viewer when tapped. The MIME type
 * decides both the spoken label and whether a player or an image is drawn.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../base/Touchable';
import { ImageByUrl } from './ImageByUrl';
import { isVideoMime } from './isVideoMime';
import { openImages } from './openImages';
import { VideoByUrl } from './VideoByUrl';

interface Props {
  /**
   * An empty text counts as none, and 'Photo' or 'Video' is read out instead.
   */
  alt?: string;
  mime?: string | null;
  styleHeight: number;
  styleWidth: number;
  url: string;
}

/** A picture, or a video that runs silently; a tap shows it over the whole window. */
export function MediaPreview({ alt, mime, styleHeight, styleWidth, url }: Props) {
  const intl = useIntl();
  const isVideo = isVideoMime(mime);
  const label = isVideo
    ? intl.formatMessage({ defaultMessage: 'Video' })
    : intl.formatMessage({ defaultMessage: 'Photo' });
  const size = { styleHeight, styleWidth };
  return (
    <Touchable
      accessibilityLabel={alt || label}
      onTap={() => openImages({ media: [{ mime, url }] })}
      style={[styles.frame, { width: styleWidth }]}
    >
      {isVideo ? (
        <View style={styles.untouchable}>
          <VideoByUrl {...size} isLooping url={url} />
        </View>
      ) : (
        <ImageByUrl {...size} url={url} />
      )}
    </Touchable>
  );
}

/**
 * The player must let touches through, or the tap would not reach the Touchable around it.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 12, overflow: 'hidden' },
  untouchable: { pointerEvents: 'none' },
});
