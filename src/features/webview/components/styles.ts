import { StyleSheet } from 'react-native';

import { colorsRaw } from '@/theme';

const backgroundColor = colorsRaw['ks-white'];
const cover = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor } as const;

export const styles = StyleSheet.create({
  webview: { flex: 1, backgroundColor },
  loadingContainer: { ...cover, alignItems: 'center', justifyContent: 'center' },
  noDataContainer: cover,
});
