import { StyleSheet, View } from 'react-native';

import { Button, type ButtonProps } from '@/kit/button/Button';
import { useKsUiContext } from '@/kit/context';
import { tID } from '@/shared/testId';

import { TogglePanel, type ToggleProps } from './TogglePanel';

/** A button between two lines that shows and hides the content above it. */
export function ToggleButton({ active, testID, ...props }: ToggleProps & Pick<ButtonProps, 'textFont'>) {
  const backgroundColor = useKsUiContext().themeAwareColors['ks-border-color'];
  const line = <View style={[styles.line, { backgroundColor }]} />;
  return (
    <View>
      {active && (
        <TogglePanel modGray={props.modGrayContentPanel} {...tID('toggle-button.content', { testID })}>
          {props.children}
        </TogglePanel>
      )}
      <View style={styles.row}>
        {line}
        <Button
          variant="secondary"
          icon={active ? 'arrow-up-fat' : 'arrow-down-fat'}
          accessibilityLabel={props.accessibilityLabel}
          textFont={props.textFont}
          onPress={props.onPress}
          {...tID('toggle-button', { testID })}
        >
          {active ? props.closeText : props.openText}
        </Button>
        {line}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 20 },
  line: { flex: 1, height: 1 },
});
