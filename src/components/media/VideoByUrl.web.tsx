/*
 * Plays a video with the browser's own element. Looping also mutes it, since browsers tend to
 * refuse to start sound by themselves.
 */
import { View } from 'react-native';
import type { VideoProps } from './VideoByUrl';

export function VideoByUrl({ isLooping = false, styleHeight, styleWidth, url }: VideoProps) {
  return (
    <View style={{ height: styleHeight, width: styleWidth }}>
      <video
        autoPlay={isLooping}
        controls={!isLooping}
        loop={isLooping}
        muted={isLooping}
        playsInline
        src={url}
        style={{ height: '100%', objectFit: 'contain', width: '100%' }}
      />
    </View>
  );
}
