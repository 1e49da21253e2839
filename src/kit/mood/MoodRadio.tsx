import { StyleSheet, View } from 'react-native';

import { choiceId } from '@/kit/base/choiceGroup';
import { FocusRing } from '@/kit/base/FocusRing';
import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { tID } from '@/shared/testId';

import { MoodIndicator, type MoodIndicatorProps } from './MoodIndicator';

type RadioProps = MoodIndicatorProps & {
  onPress?: PressableProps['onPress'];
  accessibilityLabel?: string;
  modDisabled?: boolean;
};

export function MoodRadio(props: RadioProps) {
  const { icon, size, checked = false, testID } = props;
  return (
    <Pressable
      role="radio"
      aria-label={props.accessibilityLabel}
      aria-checked={checked}
      disabled={props.modDisabled}
      onPress={props.onPress}
      {...tID('radiobutton', { testID })}
    >
      {({ pressed }) => (
        <FocusRing isOn={pressed} style={styles.ring} {...tID('radio', { testID })}>
          <MoodIndicator icon={icon} size={size} checked={checked} />
        </FocusRing>
      )}
    </Pressable>
  );
}

type GroupProps = { radios: Omit<RadioProps, 'testID'>[]; testID?: string };

export const MoodRadioGroup = ({ radios, testID }: GroupProps) => (
  <View role="radiogroup" style={styles.group}>
    {radios.map((radio, index) => (
      <MoodRadio key={index} {...radio} {...choiceId('radio', index, undefined, { testID })} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16, marginVertical: 4 },
  ring: { borderRadius: 100 },
});
