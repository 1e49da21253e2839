import { StyleSheet, View } from 'react-native';

import { titleToKey } from '@/shared/lists';
import { tID } from '@/shared/testId';

import { Checkbox, type CheckboxProps } from './Checkbox';

export type CheckboxEntry = Omit<CheckboxProps, 'checkboxStyles' | 'checkStyle' | 'testID'>;

type Props = {
  checkboxes: CheckboxEntry[];
  /** Each checkbox on a line of its own. */
  modBlock?: boolean;
  testID?: string;
};

export function CheckboxGroup({ checkboxes, modBlock, testID }: Props) {
  return (
    <View style={[styles.group, modBlock && styles.block]} {...tID('checkbox-group', { testID })}>
      {checkboxes.map((checkbox, index) => (
        <View key={index} style={styles.entry}>
          <Checkbox
            {...checkbox}
            {...tID(checkbox.label ? titleToKey(checkbox.label) : `checkbox-${index}`, { testID })}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginTop: 4 },
  block: { flexDirection: 'column', flexWrap: 'nowrap' },
  // High enough for a finger to hit one and not its neighbour.
  entry: { justifyContent: 'center', minHeight: 44, paddingVertical: 4, maxWidth: '100%' },
});
