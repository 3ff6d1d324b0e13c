/*
 * Lays all files side by side in a strip that scrolls sideways and snaps to one file at a time.
 * The scroll position is the sole record of which file is shown: there is no index in the state.
 * An effect sets it from `selectedIndex`, and the arrows move it by one width of the strip.
 */
import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ActionIconAndroid } from '../buttons/ActionIconAndroid';
import type { ImageViewerProps } from './ImageViewer';
import { isVideoMime } from './isVideoMime';

/** The browser itself scrolls from picture to picture, with a finger, a wheel or the arrow keys. */
export default function ImageViewer({ media, onClose, selectedIndex }: ImageViewerProps) {
  const intl = useIntl();
  const strip = useRef<HTMLElement>(null);
  // The strip has to be in the document before it can be measured, scrolled or focused, hence an
  // effect.
  useEffect(() => {
    const { current } = strip;
    if (!current) return;
    // Each file is exactly as wide as the strip: at a width of 800, index 2 begins at 1600.
    current.scrollLeft = current.clientWidth * selectedIndex;
    current.focus();
  }, [selectedIndex]);
  // The browser stops at both ends of the strip, so a turn beyond the first or last file does
  // nothing and the arrows need no disabling.
  const turn = (direction: -1 | 1) =>
    strip.current?.scrollBy({ behavior: 'smooth', left: direction * strip.current.clientWidth });
  return (
    <View style={styles.window}>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll only what has the focus. */}
      <section ref={strip} style={stripStyle} tabIndex={0}>
        {media.map(({ mime, url }) =>
          isVideoMime(mime) ? (
            // biome-ignore lint/a11y/useMediaCaption: people's own videos come without captions.
            <video controls key={url} src={url} style={pictureStyle} />
          ) : (
            <img alt="" key={url} src={url} style={pictureStyle} />
          ),
        )}
      </section>
      <View style={styles.close}>
        <ActionIconAndroid
          color="#ffffff"
          iconNameAndroid="close"
          label={intl.formatMessage({ defaultMessage: 'Close' })}
          onTap={onClose}
        />
      </View>
      {media.length > 1 && (
        <View style={styles.arrows}>
          <ActionIconAndroid
            color="#ffffff"
            iconNameAndroid="chevron-left"
            label={intl.formatMessage({ defaultMessage: 'Previous' })}
            onTap={() => turn(-1)}
          />
          <ActionIconAndroid
            color="#ffffff"
            iconNameAndroid="chevron-right"
            label={intl.formatMessage({ defaultMessage: 'Next' })}
            onTap={() => turn(1)}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Hides the scrollbar, and also the outline that the focused strip would otherwise get.
 */
const stripStyle = {
  display: 'flex',
  height: '100%',
  outline: 'none',
  overflowX: 'auto',
  scrollbarWidth: 'none',
  scrollSnapType: 'x mandatory',
} as const;

/**
 * Without the zero for shrinking, the files would share one width of the strip, and the offsets
 * reckoned from `clientWidth` would be wrong.
 */
const pictureStyle = {
  flex: '0 0 100%',
  height: '100%',
  objectFit: 'contain',
  scrollSnapAlign: 'center',
  width: '100%',
} as const;

const styles = StyleSheet.create({
  arrows: { bottom: 16, flexDirection: 'row', gap: 24, justifyContent: 'center', position: 'absolute', width: '100%' },
  close: { position: 'absolute', start: 8, top: 8 },
  window: { backgroundColor: '#000000', flex: 1 },
});
