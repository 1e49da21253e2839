import { StyleSheet } from 'react-native';

export type Joined = {
  /** Only the left corners are round: a neighbour stands at the right. */
  modBorderLeftRadius?: boolean;
  /** Only the right corners are round: a neighbour stands at the left. */
  modBorderRightRadius?: boolean;
};

/** Makes the corners square where a control meets its neighbour. */
export const joinedCorners = ({ modBorderLeftRadius, modBorderRightRadius }: Joined) => [
  modBorderLeftRadius && styles.squareRight,
  modBorderRightRadius && styles.squareLeft,
];

const styles = StyleSheet.create({
  squareLeft: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  squareRight: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
});
