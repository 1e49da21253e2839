import { StyleSheet, View } from 'react-native';

import { FocusRing } from '@/kit/base/FocusRing';
import { Pressable } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';

import { TogglePanel, type ToggleProps } from './TogglePanel';

const fontSize = ksUiTheme.typography['ks-base-font-size'];

const icons = {
  caret: { open: 'arrow-down-fat', close: 'arrow-up-fat' },
  sign: { open: 'plus', close: 'minus' },
} as const;

type Props = ToggleProps & { toggleIcon?: keyof typeof icons };

/** A line of text that shows and hides the content below it. */
export function Toggle({ active = false, toggleIcon = 'sign', testID, ...props }: Props) {
  const color = useKsUiContext().themeAwareColors['ks-action-color'];
  const { fontMedium } = useThemeAwareObject(ksUiTheme.textStyles);
  return (
    <View>
      <Pressable
        role="button"
        aria-label={props.accessibilityLabel}
        aria-expanded={active}
        onPress={props.onPress}
        style={styles.line}
        {...tID('toggle', { testID })}
      >
        {({ pressed }) => (
          <FocusRing isOn={pressed} style={styles.ring}>
            <KsUiIcon name={icons[toggleIcon][active ? 'close' : 'open']} size={fontSize} color={color} />
            <Text style={[fontMedium, styles.text, { color }]} {...tID('toggle.label', { testID })}>
              {active ? props.closeText : props.openText}
            </Text>
          </FocusRing>
        )}
      </Pressable>
      {active && (
        <TogglePanel modGray={props.modGrayContentPanel} {...tID('toggle.content', { testID })}>
          {props.children}
        </TogglePanel>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { alignSelf: 'flex-start', maxWidth: '100%' },
  ring: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, minWidth: 0, marginLeft: 4, fontSize },
});
