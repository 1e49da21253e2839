import { StyleSheet } from 'react-native';

import { colors, colorsRaw, spacing } from '@/theme';

const background = colorsRaw['ks-athens-gray-blue'];
const padding = spacing['ks-spacing-small'];

export const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: background },
  viewer: { flex: 1, backgroundColor: background },
  loader: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  buttonContainer: {
    padding,
    backgroundColor: colorsRaw['ks-white'],
    borderTopWidth: 1,
    borderTopColor: colors['ks-skeleton-bg-color'],
  },
  deleteButtonContainer: { padding, backgroundColor: background },
});
