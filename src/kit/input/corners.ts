import { StyleSheet } from 'react-native';

export type Joined = {
  /** Rounds only the left corners, for an addon on the right. */
  modBorderLeftRadius?: boolean;
  /** Rounds only the right corners, for an addon on the left. */
  modBorderRightRadius?: boolean;
};

/** Squares the corners where a control joins an addon. */
export const joinedCorners = ({ modBorderLeftRadius, modBorderRightRadius }: Joined) => [
  modBorderLeftRadius && styles.squareRight,
  modBorderRightRadius && styles.squareLeft,
];

const styles = StyleSheet.create({
  squareLeft: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  squareRight: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
});
