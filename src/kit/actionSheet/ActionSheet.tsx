import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Button } from '@/kit/button/Button';
import { ksUiTheme, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';

type Props = {
  intro?: string;
  /** Default: true. */
  modPadding?: boolean;
  primaryButtonLabel?: string;
  primaryButtonA11yLabel?: string;
  onPressPrimaryButton?: () => void;
  secondaryButtonLabel?: string;
  secondaryButtonA11yLabel?: string;
  onPressSecondaryButton?: () => void;
  maxFontSizeMultiplier?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A question with two buttons, for use in a modal. */
export function ActionSheet({ modPadding = true, maxFontSizeMultiplier, ...props }: Props) {
  const text = useThemeAwareObject(ksUiTheme.textStyles);
  const textProps = { maxFontSizeMultiplier };
  return (
    <View style={[styles.block, modPadding && styles.padded, props.containerStyle]}>
      {props.intro && (
        <Text {...textProps} style={[text['body-xsmall'], styles.intro]}>
          {props.intro}
        </Text>
      )}
      <Button
        modLarge
        modBlock
        textProps={textProps}
        accessibilityLabel={props.primaryButtonA11yLabel}
        onPress={props.onPressPrimaryButton}
      >
        {props.primaryButtonLabel}
      </Button>
      <Button
        variant="naked"
        modNakedAction
        modLarge
        modBlock
        textProps={textProps}
        accessibilityLabel={props.secondaryButtonA11yLabel}
        onPress={props.onPressSecondaryButton}
      >
        {props.secondaryButtonLabel}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  padded: { padding: 16 },
  intro: { marginBottom: 4 },
});
