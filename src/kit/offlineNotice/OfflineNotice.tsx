import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Alert } from '@/kit/alert/Alert';
import { ksUiTheme } from '@/kit/context';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { tID } from '@/shared/testId';

const { colorsRaw, spacing } = ksUiTheme;

export type OfflineNoticeProps = {
  /** Nothing renders unless this is true. */
  offline?: boolean;
  title?: string;
  subtitle?: string;
  accessibilityLabel?: string;
  modNoTopSpacing?: boolean;
  modNoBottomSpacing?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The offline notice at the top of a page. */
export function OfflineNotice({ offline, style, testID, ...props }: OfflineNoticeProps) {
  const spoken = props.accessibilityLabel ?? [props.title, props.subtitle].filter(Boolean).join(' ');
  useAnnounce(offline && spoken, { isInLiveRegion: true });
  if (!offline) return null;
  const id = tID('offline-tile', { testID });
  return (
    <View
      role="alert"
      aria-live="polite"
      style={[
        styles.band,
        props.modNoTopSpacing && { paddingTop: 0 },
        props.modNoBottomSpacing && { paddingBottom: spacing['ks-spacing-xxsmall'] },
        style,
      ]}
      {...id}
    >
      <Alert
        variant="warning"
        title={props.title}
        subtitle={props.subtitle}
        accessibilityLabel={props.accessibilityLabel}
        {...id}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { padding: spacing['ks-spacing-small'], backgroundColor: colorsRaw['ks-athens-gray-blue'] },
});
