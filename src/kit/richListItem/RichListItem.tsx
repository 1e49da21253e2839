import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

const { colorsRaw, spacing, textStyles } = ksUiTheme;

export type RichListItemProps = Pick<PressableProps, 'onPress' | 'disabled'> & {
  title?: string;
  subtitle?: ReactNode;
  /** A third line, after a dot that shows whether the place is open. */
  localInfo?: string;
  icon?: IconName;
  /** The icon in the text colour. */
  iconDark?: boolean;
  /** The same dot on the icon. */
  isOpenIndicator?: boolean;
  isOpen?: boolean;
  /** Marks the row as an external link. */
  external?: boolean;
  /** Shows the chevron or the external-link icon. Default: true. */
  showNavigationIcon?: boolean;
  alignItems?: ViewStyle['alignItems'];
  /** Read before the other lines. Defaults to the title. */
  a11yLabel?: string;
  a11yHint?: string;
  /** The hint of a row with the icon "external". */
  a11yHintIcon?: string;
  a11yRole?: PressableProps['role'];
  /** The border radius of the dot on the icon. */
  indicatorRadius?: number;
  testID?: string;
};

/** A row for a location or a contact method. */
export function RichListItem(props: RichListItemProps) {
  const { title, subtitle, localInfo, icon, external, disabled, showNavigationIcon = true } = props;
  const colors = useKsUiContext().themeAwareColors;
  const text = useThemeAwareObject(textStyles);
  const multiplier = useFontSizeMultiplier();
  const quiet = { color: colors['ks-annotation-color'] };
  const openColor = { backgroundColor: colors[props.isOpen ? 'ks-success-color' : 'ks-error-color'] };
  const circle = (size: number, borderRadius?: number) => ({
    width: size * multiplier,
    height: size * multiplier,
    borderRadius: (borderRadius ?? size / 2) * multiplier,
  });
  const id = (part = '') => tID(`contact-list-item${part}`, props);
  const lines = [props.a11yLabel ?? title, subtitle, localInfo];

  return (
    <Pressable
      role={props.a11yRole ?? 'button'}
      aria-label={lines.filter((line) => line && typeof line === 'string').join(' ')}
      hint={props.a11yHint ?? (icon === 'external' ? props.a11yHintIcon : undefined)}
      disabled={disabled}
      onPress={props.onPress}
      style={({ pressed }) => [
        styles.row,
        { alignItems: props.alignItems ?? 'center' },
        pressed && styles.pressed,
      ]}
      {...id()}
    >
      {icon && (
        <View style={{ width: 24 * multiplier + 14 }}>
          <KsUiIcon
            name={icon}
            size={24}
            color={
              disabled
                ? colors['ks-annotation-color']
                : colors[props.iconDark ? 'ks-text-color' : 'ks-action-color']
            }
            {...id('.icon')}
          />
          {props.isOpenIndicator && (
            <View
              style={[styles.indicator, circle(10, props.indicatorRadius), openColor]}
              {...id('.indicator')}
            />
          )}
        </View>
      )}
      <View style={styles.content}>
        <View style={styles.line}>
          <Text style={[text['body-small'], styles.title, disabled && quiet]} {...id('.title')}>
            {title}
          </Text>
          {external && showNavigationIcon && <KsUiIcon name="external" size={14} style={styles.external} />}
        </View>
        {!!subtitle && (
          <View style={styles.subtitle}>
            {typeof subtitle === 'string' ? (
              <Text style={[text['body-xsmall'], quiet]} {...id('.subtitle')}>
                {subtitle}
              </Text>
            ) : (
              subtitle
            )}
          </View>
        )}
        {localInfo && (
          <View style={[styles.line, styles.localInfo]}>
            <View style={[styles.dot, circle(6), openColor]} />
            <Text style={[text['body-xsmall'], styles.text]} {...id('.local-info')}>
              {localInfo}
            </Text>
          </View>
        )}
      </View>
      {!external && showNavigationIcon && (
        <View style={styles.arrow}>
          <KsUiIcon name="nav-right" size={16} color={colors['ks-action-color']} {...id('.arrow')} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: spacing['ks-spacing-small'] },
  pressed: { opacity: 0.8 },
  indicator: {
    position: 'absolute',
    right: 10,
    bottom: -4,
    borderWidth: 2,
    borderColor: colorsRaw['ks-white'],
  },
  content: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
  title: { flexShrink: 1, minWidth: 0, marginBottom: 0 },
  external: { marginLeft: spacing['ks-spacing-xxsmall'] },
  subtitle: { marginTop: spacing['ks-spacing-xxsmall'] },
  localInfo: { paddingTop: 8 },
  dot: { marginRight: spacing['ks-spacing-xxsmall'] },
  arrow: { alignSelf: 'center', paddingLeft: spacing['ks-spacing-xsmall'] },
});
