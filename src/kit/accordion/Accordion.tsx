/*
 * Shows a pressable title row above content that slides open and closed. The component keeps no
 * open state of its own: a press only reports the current and the wanted state, and nothing moves
 * until the parent passes a new value for collapsed. That one value drives the chevron, the
 * expanded state for screen readers and the sliding panel, so they can't disagree.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { OffsetShadow } from '@/kit/base/OffsetShadow';
import { Pressable } from '@/kit/base/Pressable';
import { useHyphen } from '@/kit/base/useHyphen';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';

import { Collapsible } from './Collapsible';
import { useAnimatedNumber } from './useAnimatedNumber';

const { colorsRaw, spacing, textStyles, typography } = ksUiTheme;

type Props = {
  title?: string;
  accessibilityLabel?: string;
  /**
   * Leaving this out means open. A press on an open panel calls onPress(false, true).
   */
  collapsed?: boolean;
  /** Receives the panel's current state and the state to set. */
  onPress: (collapsed: boolean, next: boolean) => void;
  /** Rendered after the title. */
  subHeader?: ReactNode;
  /**
   * Stay mounted while the panel is closed, since Collapsible only hides them, so they keep their
   * state and their effects keep running.
   */
  children?: ReactNode;
  modBorder?: boolean;
  /**
   * The shadow is rendered before the box, which puts it behind the white background.
   */
  modShadow?: boolean;
  testID?: string;
};

/** A collapsible panel with a title. */
export function Accordion({ title, collapsed = false, onPress, subHeader, children, ...props }: Props) {
  // The remaining props are not spread onto any element, so a new one has no effect until it is
  // picked out here.
  const { accessibilityLabel, modBorder, modShadow, testID } = props;
  const colors = useKsUiContext().themeAwareColors;
  const { fontBold } = useThemeAwareObject(textStyles);
  const withHyphens = useHyphen();
  return (
    <View style={styles.accordion} {...tID('accordion', { testID })}>
      {modShadow && <OffsetShadow />}
      <View style={[styles.box, modBorder && { borderWidth: 1, borderColor: colors['ks-border-color'] }]}>
        <Pressable
          role="button"
          aria-label={accessibilityLabel}
          aria-expanded={!collapsed}
          onPress={() => onPress(collapsed, !collapsed)}
          style={styles.toggle}
          {...tID('accordion.toggle', { testID })}
        >
          <Chevron isDown={collapsed} {...tID('accordion.toggle.icon', { testID })} />
          <View style={styles.header}>
            <Text style={[fontBold, styles.title, { color: colors['ks-text-color'] }]}>
              {withHyphens(title)}
            </Text>
            {subHeader}
          </View>
        </Pressable>
        <Collapsible collapsed={collapsed}>
          <View style={styles.panel} {...tID('panel', { testID })}>
            {children}
          </View>
        </Collapsible>
      </View>
    </View>
  );
}

/**
 * The icon points up by itself; half a turn around the horizontal axis makes it point down, which
 * is its position while the panel is closed.
 */
function Chevron({ isDown, testID }: { isDown: boolean; testID?: string }) {
  const angle = useAnimatedNumber(isDown ? 180 : 0, 0);
  // The angle is read inside the animated style, so the icon can turn without a render for each
  // frame.
  const turn = useAnimatedStyle(() => ({ transform: [{ rotateX: `${angle.get()}deg` }] }));
  return (
    <Animated.View style={turn}>
      <KsUiIcon
        name="nav-up"
        size={typography['ks-base-font-size']}
        color={useKsUiContext().themeAwareColors['ks-action-color']}
        testID={testID}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  accordion: { flexGrow: 1 },
  box: { flexGrow: 1, paddingBottom: 5, backgroundColor: colorsRaw['ks-white'] },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing['ks-spacing-xsmall'],
    paddingTop: spacing['ks-spacing-small'],
  },
  header: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    marginLeft: spacing['ks-spacing-normal'],
  },
  // The sub-header wraps below the title when it leaves less than half the width.
  title: { flexGrow: 1, flexBasis: '50%', minWidth: 0, fontSize: typography['ks-base-font-size'] },
  panel: {
    paddingHorizontal: spacing['ks-spacing-xsmall'],
    paddingBottom: spacing['ks-spacing-xsmall'],
  },
});
