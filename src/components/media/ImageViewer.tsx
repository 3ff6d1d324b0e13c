/*
 * Fills the window with a gallery of pictures and videos that is turned page by page. The gallery
 * holds the position and reports each change to the state `index`, from which the current file is
 * looked up. For a video the gallery's own page stays empty and the player is laid over it, with
 * arrows that move the gallery through its ref. The close button and a long enough vertical pull
 * both end in `onClose`.
 */
import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { fitContainer, Gallery, type GalleryRefType, useImageResolution } from 'react-native-zoom-toolkit';
import { ActionIconAndroid } from '../buttons/ActionIconAndroid';
import { isVideoMime } from './isVideoMime';
import type { ViewedFile } from './openImages';
import { VideoByUrl } from './VideoByUrl';

export interface ImageViewerProps {
  media: readonly ViewedFile[];
  onClose: () => void;
  selectedIndex: number;
}

/**
 * The pull has to go beyond this, up or down: 100 doesn't close, 101 and -101 do.
 */
const CLOSING_DISTANCE = 100;
/**
 * Kept free above a video for the close button, on top of the inset: with an inset of 24 the
 * player begins at 80.
 */
const CLOSE_ROOM = 56;

function Picture({ url }: { url: string }) {
  const window = useWindowDimensions();
  const { resolution } = useImageResolution({ uri: url });
  // As long as the size is unknown, an empty box as large as the window stands in for the picture.
  if (!resolution) return <View style={window} />;
  // A picture of 4000 by 2000 has the ratio 2, so a window of 400 by 800 shows it at 400 by 200,
  // uncropped.
  return <Image source={{ uri: url }} style={fitContainer(resolution.width / resolution.height, window)} />;
}

interface VideoProps {
  /** To another file, if there is one in that direction. */
  onTurn: { next?: () => void; previous?: () => void };
  /**
   * Serves as the player's key too, so that turning from one video to another mounts a new player.
   */
  url: string;
}

/** Lies over the gallery, which would take every touch from the video's controls. */
function Video({ onTurn: { next, previous }, url }: VideoProps) {
  const intl = useIntl();
  const { bottom, top } = useSafeAreaInsets();
  // With a single file there is no neighbour and the arrows are left out. Otherwise both stay, and
  // the one that leads nowhere is disabled.
  return (
    <View style={[StyleSheet.absoluteFill, styles.window, { paddingBottom: bottom, paddingTop: top + CLOSE_ROOM }]}>
      <View style={styles.video}>
        <VideoByUrl key={url} styleHeight="100%" styleWidth="100%" url={url} />
      </View>
      {(next || previous) && (
        <View style={styles.arrows}>
          <ActionIconAndroid
            color="#ffffff"
            iconNameAndroid="chevron-left"
            isDisabled={!previous}
            label={intl.formatMessage({ defaultMessage: 'Previous' })}
            onTap={previous}
          />
          <ActionIconAndroid
            color="#ffffff"
            iconNameAndroid="chevron-right"
            isDisabled={!next}
            label={intl.formatMessage({ defaultMessage: 'Next' })}
            onTap={next}
          />
        </View>
      )}
    </View>
  );
}

/** Pictures that can be swiped, pinched, and pulled away, and videos among them. */
export default function ImageViewer({ media, onClose, selectedIndex }: ImageViewerProps) {
  const intl = useIntl();
  const { top } = useSafeAreaInsets();
  const gallery = useRef<GalleryRefType>(null);
  // The prop gives just the start; afterwards the gallery's reports decide.
  const [index, setIndex] = useState(selectedIndex);
  const shown = media[index];
  // Past either end `media[next]` is undefined, and so is the result, which disables the arrow. At
  // index 0 of three files, -1 gives undefined and 1 a function.
  const turnTo = (next: number) => (media[next] ? () => gallery.current?.setIndex(next) : undefined);
  return (
    <GestureHandlerRootView style={styles.window}>
      <Gallery
        data={[...media]}
        initialIndex={selectedIndex}
        onIndexChange={setIndex}
        onVerticalPull={({ released, translateY }) => {
          'worklet';
          // The worklet runs on the UI thread, while `onClose` belongs to the JavaScript thread
          // and has to be scheduled there.
          if (released && Math.abs(translateY) > CLOSING_DISTANCE) scheduleOnRN(onClose);
        }}
        ref={gallery}
        renderItem={({ mime, url }) => (isVideoMime(mime) ? <View /> : <Picture url={url} />)}
      />
      {shown && isVideoMime(shown.mime) && (
        <Video onTurn={{ next: turnTo(index + 1), previous: turnTo(index - 1) }} url={shown.url} />
      )}
      <View style={[styles.close, { top }]}>
        <ActionIconAndroid
          color="#ffffff"
          iconNameAndroid="close"
          label={intl.formatMessage({ defaultMessage: 'Close' })}
          onTap={onClose}
        />
      </View>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  arrows: { flexDirection: 'row', gap: 24, justifyContent: 'center' },
  close: { position: 'absolute', start: 8 },
  video: { flex: 1 },
  window: { backgroundColor: '#000000', flex: 1 },
});
