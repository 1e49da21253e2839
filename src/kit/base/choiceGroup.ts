import { StyleSheet } from 'react-native';

import { titleToKey } from '@/shared/lists';
import { tID } from '@/shared/testId';

/** A choice's test id is derived from its label, or else from its index. */
export const choiceId = (kind: string, index: number, label?: string, group?: { testID?: string }) =>
  tID(label ? titleToKey(label) : `${kind}-${index}`, group);

export const groupStyles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginTop: 4 },
  block: { flexDirection: 'column', flexWrap: 'nowrap' },
  // Keeps the touch targets from overlapping.
  entry: { justifyContent: 'center', minHeight: 44, paddingVertical: 5, maxWidth: '100%' },
});
