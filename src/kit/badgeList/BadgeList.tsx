import { StyleSheet, View } from 'react-native';

import { KsUiBadge, type KsUiBadgeProps } from '@/kit/badge';
import { ksUiTheme } from '@/kit/context';
import { tID } from '@/shared/testId';

const { spacing } = ksUiTheme;

const overlaps = {
  xsmall: spacing['ks-spacing-xxsmall'],
  small: spacing['ks-spacing-xxsmall'],
  medium: spacing['ks-spacing-xsmall'],
  large: spacing['ks-spacing-small'],
};

/** A row of overlapping badges. */
export const BadgeList = ({ badges, testID }: { badges: KsUiBadgeProps[]; testID?: string }) => (
  <View style={styles.row} {...tID('badge-list', { testID })}>
    {badges.map((badge, index) => (
      <View key={index} style={index > 0 && { marginLeft: -overlaps[badge.size ?? 'medium'] }}>
        <KsUiBadge {...badge} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
