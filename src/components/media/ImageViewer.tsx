import { useIntl } from 'react-intl';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fitContainer, Gallery, useImageResolution } from 'react-native-zoom-toolkit';
import { ActionIconAndroid } from '../buttons/ActionIconAndroid';
import { isVideoMime } from './isVideoMime';
import type { ViewedFile } from './openImages';
import { VideoByUrl } from './VideoByUrl';

export interface ImageViewerProps {
  media: readonly ViewedFile[];
  onClose: () => void;
  selectedIndex: number;
}

function Picture({ url }: { url: string }) {
  const window = useWindowDimensions();
  const { resolution } = useImageResolution({ uri: url });
  if (!resolution) return <View style={window} />;
  return <Image source={{ uri: url }} style={fitContainer(resolution.width / resolution.height, window)} />;
}

function Video({ url }: { url: string }) {
  const { height, width } = useWindowDimensions();
  return <VideoByUrl styleHeight={height} styleWidth={width} url={url} />;
}

/** Pictures that can be swiped, pinched, and pulled away. */
export default function ImageViewer({ media, onClose, selectedIndex }: ImageViewerProps) {
  const intl = useIntl();
  const { top } = useSafeAreaInsets();
  return (
    <GestureHandlerRootView style={styles.window}>
      <Gallery
        data={[...media]}
        initialIndex={selectedIndex}
        onVerticalPull={({ released, translateY }) => {
          if (released && Math.abs(translateY) > 100) onClose();
        }}
        renderItem={({ mime, url }) => (isVideoMime(mime) ? <Video url={url} /> : <Picture url={url} />)}
      />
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
  close: { position: 'absolute', start: 8 },
  window: { backgroundColor: '#000000', flex: 1 },
});
