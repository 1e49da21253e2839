import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import type { Announced } from '@/kit/base/types';
import { useHyphen } from '@/kit/base/useHyphen';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { Skeleton } from '@/kit/skeleton/Skeleton';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';

import { chooseIcon } from './chooseIcon';

const { colorsRaw, spacing, textStyles, typography } = ksUiTheme;

/** An element that gets its size from the row, unless it has its own. */
type Sized<Size> = ReactElement<{ size?: Size; testID?: string }>;

export type MenuListItemProps = Announced & {
  title?: string;
  /** Rendered directly after the title. */
  titleIcon?: IconName;
  subtitle?: string;
  /** Custom content below the texts. */
  subSection?: ReactNode;
  accessibilityLabelSubtitle?: string;
  accessibilityLabelSubSection?: string;
  onPress?: PressableProps['onPress'];
  /** The leading element: a badge, an icon element or an icon name. */
  badgeComponent?: Sized<'medium'>;
  iconComponent?: Sized<number>;
  icon?: IconName;
  /** For a row without an icon, or with one that the kit doesn't have. */
  fallbackIcon?: IconName;
  notificationIconComponent?: Sized<number>;
  /** Rendered before the trailing icon: a count, a mark or a loader. */
  aside?: ReactNode;
  /** The trailing icon; false or "" hides it. */
  chevronIcon?: IconName | false;
  modShowChevron?: boolean;
  /** Marks the row as an external link. */
  external?: boolean;
  /** Indents the texts, even without a leading element. */
  indent?: number;
  /** Replaces the title with a skeleton. */
  showSkeleton?: boolean;
  skeletonWidth?: DimensionValue;
  /** The subtitle's segment of the test id. */
  subtitleIdPart?: string;
  testID?: string;
};

/** A pressable row: an icon, a title with details, and a chevron. */
export function MenuListItem({ title, subtitle, subSection, external, testID, ...props }: MenuListItemProps) {
  const { accessibilityLabel, accessibilityLabelSubtitle = subtitle, accessibilityLabelSubSection } = props;
  const { chevronIcon = 'arrow-right-fat', modShowChevron = true, notificationIconComponent } = props;
  const { subtitleIdPart = 'menu-item.subtitle' } = props;
  const { t } = useTranslation();
  const hyphen = useHyphen(props.badgeComponent || props.iconComponent || props.icon ? 8 : 13);
  const colors = useKsUiContext().themeAwareColors;
  const { fontRegular } = useThemeAwareObject(textStyles);
  const label = [accessibilityLabel ?? title, accessibilityLabelSubtitle, accessibilityLabelSubSection];

  return (
    <Pressable
      // Without `onPress` the row is plain text.
      role={props.onPress ? (props.accessibilityRole ?? 'button') : 'group'}
      tabIndex={props.onPress ? 0 : -1}
      aria-label={label.filter(Boolean).join(' ')}
      hint={external || props.icon === 'external' ? t('general.opensExternal') : props.accessibilityHint}
      onPress={props.onPress}
      style={styles.row}
      {...tID('menu-item', { testID })}
    >
      <View style={{ marginRight: props.indent ?? spacing['ks-spacing-small'] }}>
        <Picture {...props} testID={testID} />
      </View>
      <View style={styles.middle}>
        <View style={styles.texts}>
          {props.showSkeleton ? (
            <Skeleton width={props.skeletonWidth ?? '50%'} height={styles.title.lineHeight} />
          ) : (
            <View style={styles.titleLine}>
              <Text
                style={[fontRegular, styles.title, { color: colors['ks-text-color'] }]}
                {...tID('menu-item.title', { testID })}
              >
                {hyphen(title)}
              </Text>
              {props.titleIcon && <KsUiIcon name={props.titleIcon} size={typography['ks-base-font-size']} />}
            </View>
          )}
          {subtitle && (
            <Text style={[fontRegular, styles.subtitle]} {...tID(subtitleIdPart, { testID })}>
              {subtitle}
            </Text>
          )}
          {!!subSection && <View style={styles.subSection}>{subSection}</View>}
        </View>
        {props.aside}
        {notificationIconComponent &&
          cloneElement(notificationIconComponent, {
            size: 20,
            ...tID('menu-item.notification-icon', { testID }),
          })}
      </View>
      {modShowChevron && chevronIcon && (
        <KsUiIcon
          name={external ? 'external' : chevronIcon}
          size={typography['ks-large-font-size']}
          color={colors['ks-action-color']}
          style={styles.chevron}
          {...tID('menu-item.arrow', { testID })}
        />
      )}
    </Pressable>
  );
}

function Picture({ badgeComponent, iconComponent, icon, fallbackIcon, testID }: MenuListItemProps) {
  const name = chooseIcon(icon, fallbackIcon);
  const colors = useKsUiContext().themeAwareColors;
  if (badgeComponent) {
    return cloneElement(badgeComponent, { size: 'medium', ...tID('menu-item.badge', { testID }) });
  }
  const iconProps = { size: iconComponent?.props.size ?? 32, ...tID('menu-item.icon', { testID }) };
  if (iconComponent) return cloneElement(iconComponent, iconProps);
  return (
    name && (
      <KsUiIcon
        {...iconProps}
        name={name}
        color={colors['ks-bordered-content-border-color']}
        style={styles.icon}
      />
    )
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing['ks-spacing-small'] },
  icon: { marginRight: spacing['ks-spacing-small'] },
  // The aside wraps below the texts when it doesn't fit.
  middle: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  texts: { flexGrow: 1, flexShrink: 1 },
  titleLine: { flexDirection: 'row', alignItems: 'center', columnGap: spacing['ks-spacing-xxsmall'] },
  title: { flexShrink: 1, minWidth: 0, fontSize: typography['ks-large-font-size'], lineHeight: 21.6 },
  subtitle: { fontSize: typography['ks-sm-font-size'], lineHeight: 20, color: colorsRaw['ks-pale-sky'] },
  subSection: { marginTop: spacing['ks-spacing-xxsmall'] },
  chevron: { marginLeft: spacing['ks-spacing-small'] },
});
