import { View } from 'react-native';

import { choiceId, groupStyles } from '@/kit/base/choiceGroup';
import { tID } from '@/shared/testId';

import { Checkbox, type CheckboxProps } from './Checkbox';

type CheckboxEntry = Omit<CheckboxProps, 'checkboxStyles' | 'checkStyle' | 'testID'>;

type Props = {
  checkboxes: CheckboxEntry[];
  /** One checkbox per line. */
  modBlock?: boolean;
  testID?: string;
};

export const CheckboxGroup = ({ checkboxes, modBlock, testID }: Props) => (
  <View style={[groupStyles.group, modBlock && groupStyles.block]} {...tID('checkbox-group', { testID })}>
    {checkboxes.map((checkbox, index) => (
      <View key={index} style={groupStyles.entry}>
        <Checkbox {...checkbox} {...choiceId('checkbox', index, checkbox.label, { testID })} />
      </View>
    ))}
  </View>
);
