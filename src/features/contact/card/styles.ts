import { StyleSheet } from 'react-native';

import { colorsRaw, spacing, textStyles } from '@/theme';

export const cardStyles = StyleSheet.create({
  page: { backgroundColor: colorsRaw['ks-white'] },
  content: { padding: spacing['ks-spacing-small'], gap: spacing['ks-spacing-xsmall'] },
  label: { ...textStyles['body-xsmall'], color: colorsRaw['ks-pale-sky'] },
});
