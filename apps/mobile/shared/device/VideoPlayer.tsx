import { useVideoPlayer, VideoView } from 'expo-video';
import type { StyleProp, ViewStyle } from 'react-native';

interface VideoPlayerProps {
  uri: string;
  label: string;
  style: StyleProp<ViewStyle>;
}

/** Plays when the person wants it, with the system's own controls. Large: load it lazily. */
export default function VideoPlayer({ uri, label, style }: VideoPlayerProps) {
  const player = useVideoPlayer(uri);
  return (
    <VideoView
      player={player}
      nativeControls
      contentFit="cover"
      surfaceType="textureView"
      accessibilityLabel={label}
      style={style}
    />
  );
}
