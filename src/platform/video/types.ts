import type { StyleProp, ViewStyle } from 'react-native';

export type VideoPlayerProps = {
  /** The URL of a video file. */
  url: string;
  /** False pauses the video, for a screen that stays mounted out of view. True doesn't start it. */
  isInView: boolean;
  /** Gives the player its size; the video fills it. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
