import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KsUiButton, KsUiContainer, KsUiDivider } from '@/components';
import { spacing } from '@/theme';

type Props = { children: string; accessibilityLabel?: string; onPress: () => void; testID?: string };

/** The button at the bottom of a sheet. */
export function StepFooter(button: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ paddingBottom: Math.max(bottom, spacing['ks-spacing-small']) }}>
      <KsUiDivider />
      <KsUiContainer style={styles.bar}>
        <KsUiButton modBlock modLarge {...button} />
      </KsUiContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: spacing['ks-spacing-xsmall'], paddingHorizontal: spacing['ks-spacing-small'] },
});
