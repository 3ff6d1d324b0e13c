import { useVideoPlayer, VideoView } from 'expo-video';
import type { DimensionValue } from 'react-native';

export interface VideoProps {
  /** A moving picture: silent, without controls, from its end on again from its start. */
  isLooping?: boolean;
  styleHeight: DimensionValue;
  styleWidth: DimensionValue;
  url: string;
}

export function VideoByUrl({ isLooping = false, styleHeight, styleWidth, url }: VideoProps) {
  const player = useVideoPlayer(url, (created) => {
    created.loop = isLooping;
    created.muted = isLooping;
    if (isLooping) created.play();
  });
  return (
    <VideoView
      contentFit="contain"
      nativeControls={!isLooping}
      player={player}
      style={{ height: styleHeight, width: styleWidth }}
    />
  );
}
