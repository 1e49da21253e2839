import { View } from 'react-native';

import { choiceId, groupStyles } from '@/kit/base/choiceGroup';

import { Radio, type RadioProps } from './Radio';

type RadioEntry = Omit<RadioProps, 'testID'>;

type Props = {
  radios: RadioEntry[];
  /** One radio per line. */
  modBlock?: boolean;
  accessibilityLabel?: string;
  testID?: string;
};

export const RadioGroup = ({ radios, modBlock, accessibilityLabel, testID }: Props) => (
  <View
    role="radiogroup"
    aria-label={accessibilityLabel}
    style={[groupStyles.group, modBlock && groupStyles.block]}
  >
    {radios.map((radio, index) => (
      <View key={index} style={groupStyles.entry}>
        <Radio {...radio} {...choiceId('radio', index, radio.label, { testID })} />
      </View>
    ))}
  </View>
);
