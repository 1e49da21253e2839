import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { KsUiBadgeProps } from '@/kit/badge';
import { BadgeList } from '@/kit/badgeList/BadgeList';
import { Pressable } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { rgba } from '@/theme/colorFunctions';

type Props = {
  onPress?: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** Rendered before the texts. */
  prefix?: ReactNode;
  title?: string;
  body?: ReactNode;
  footer?: ReactNode;
  badgeList?: KsUiBadgeProps[];
  modCompact?: boolean;
  modHideChevron?: boolean;
};

/** A bordered, pressable row. */
export function Card({ title, prefix, body, footer, badgeList, ...props }: Props) {
  const colors = useKsUiContext().themeAwareColors;
  const text = useThemeAwareObject(ksUiTheme.textStyles);
  const border = colors['ks-border-color'];
  const isTextLarge = useFontSizeMultiplier() >= 2;
  return (
    <Pressable
      role="button"
      aria-label={props.accessibilityLabel}
      hint={props.accessibilityHint}
      onPress={props.onPress}
      style={({ pressed }) => [
        styles.card,
        isTextLarge && styles.column,
        { borderColor: pressed ? rgba(border, 0.9) : border },
      ]}
    >
      {({ pressed }) => (
        <>
          {prefix}
          <View
            style={[!isTextLarge && styles.besideOthers, styles.content, props.modCompact && styles.compact]}
          >
            {title && <Text style={[text['body-small'], styles.title]}>{title}</Text>}
            {body}
            {!!footer && <View style={styles.footer}>{footer}</View>}
          </View>
          <View style={styles.end}>
            {badgeList && <BadgeList badges={badgeList} />}
            {!props.modHideChevron && (
              <KsUiIcon
                name="arrow-right-fat"
                size={24}
                color={colors[pressed ? 'ks-action-active-color' : 'ks-action-color']}
              />
            )}
          </View>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 4,
  },
  column: { flexDirection: 'column', alignItems: 'stretch' },
  besideOthers: { flex: 1 },
  content: { gap: 8 },
  compact: { gap: 2 },
  title: { marginBottom: 0 },
  footer: { alignItems: 'flex-start' },
  end: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
});
