import { StyleSheet } from 'react-native';

import { titleToKey } from '@/shared/lists';
import { tID } from '@/shared/testId';

/** The test id of a choice in a group comes from its label, or else from its place. */
export const choiceId = (kind: string, index: number, label?: string, group?: { testID?: string }) =>
  tID(label ? titleToKey(label) : `${kind}-${index}`, group);

export const groupStyles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginTop: 4 },
  block: { flexDirection: 'column', flexWrap: 'nowrap' },
  // High enough for a finger to hit one and not its neighbour.
  entry: { justifyContent: 'center', minHeight: 44, maxWidth: '100%' },
});
