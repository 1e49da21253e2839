import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VideoPlayerProps } from './types';

/** A video with the system's controls; it starts paused and repeats. The library covers the browser too. */
export function VideoPlayer({ url, isInView, style, testID }: VideoPlayerProps) {
  const player = useVideoPlayer(url, (created) => {
    created.loop = true;
  });
  useEffect(() => {
    if (!isInView) player.pause();
  }, [player, isInView]);

  return (
    <View style={style} testID={testID}>
      <VideoView
        player={player}
        nativeControls
        playsInline
        contentFit="cover"
        fullscreenOptions={{ enable: false }}
        style={styles.video}
      />
    </View>
  );
}

const styles = StyleSheet.create({ video: { position: 'absolute', width: '100%', height: '100%' } });
