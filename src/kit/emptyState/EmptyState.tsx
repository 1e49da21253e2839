import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Button, type ButtonProps } from '@/kit/button/Button';
import { ksUiTheme, useThemeAwareObject } from '@/kit/context';
import { RichText } from '@/kit/richText/RichText';

type Props = {
  /** Shown in a circle. */
  illustration?: ReactNode;
  title?: string;
  body?: string;
  /** The label of the add button. */
  actionText?: string;
  actionAccessibilityLabel?: string;
  onPress?: () => void;
  buttonVariant?: ButtonProps['variant'];
  containerStyle?: StyleProp<ViewStyle>;
  /** Rendered below the button. */
  children?: ReactNode;
};

/** The empty state of a list that the citizen can add to. */
export function EmptyState({ buttonVariant = 'secondary', ...props }: Props) {
  const { illustration, title, body } = props;
  const { fontMedium } = useThemeAwareObject(ksUiTheme.textStyles);
  return (
    <View style={[styles.block, props.containerStyle]}>
      {!!illustration && (
        <View aria-hidden style={styles.illustration}>
          {illustration}
        </View>
      )}
      <View>
        {title && (
          <RichText align="center" style={fontMedium}>
            {title}
          </RichText>
        )}
        {body && <RichText align="center">{body}</RichText>}
      </View>
      <View style={styles.actions}>
        <Button
          variant={buttonVariant}
          icon="plus"
          accessibilityLabel={props.actionAccessibilityLabel}
          onPress={props.onPress}
        >
          {props.actionText}
        </Button>
        {!!props.children && <View style={styles.more}>{props.children}</View>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 24, padding: 16 },
  illustration: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 88,
    height: 88,
    borderRadius: 44,
    overflow: 'hidden',
  },
  actions: { alignItems: 'center', gap: 12 },
  more: { gap: 12 },
});
