import { StyleSheet, View, type ViewProps } from 'react-native';

import type { PressableProps } from '@/kit/base/Pressable';
import { useKsUiContext } from '@/kit/context';

export type ToggleProps = Pick<ViewProps, 'children' | 'testID'> & {
  /** Whether the content is shown. */
  active?: boolean;
  openText?: string;
  closeText?: string;
  accessibilityLabel?: string;
  onPress?: PressableProps['onPress'];
  modGrayContentPanel?: boolean;
};

export function TogglePanel({ modGray, ...props }: ViewProps & { modGray?: boolean }) {
  const backgroundColor = useKsUiContext().themeAwareColors['ks-alt-region-bg'];
  return <View {...props} style={[styles.panel, modGray && [styles.gray, { backgroundColor }]]} />;
}

const styles = StyleSheet.create({ panel: { padding: 10 }, gray: { marginTop: 10 } });
