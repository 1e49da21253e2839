/*
 * Defines a flexible page area and a full-cover overlay, both on the same background.
 */
import { StyleSheet } from 'react-native';

import { colorsRaw } from '@/theme';

const backgroundColor = colorsRaw['ks-white'];

export const styles = StyleSheet.create({
  webview: { flex: 1, backgroundColor },
  noDataContainer: { ...StyleSheet.absoluteFill, backgroundColor },
});
