import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ksUiTheme, useKsUiContext } from '@/kit/context';

const { colorsRaw, spacing } = ksUiTheme;

export type RegionProps = {
  /** With a light grey background. */
  modAlt?: boolean;
  /** Less vertical padding. */
  modMedium?: boolean;
  modNoSpaceTop?: boolean;
  modNoSpaceBottom?: boolean;
  modNoSpaceBordered?: boolean;
  /** The background fades in from the top. */
  modOverlap?: boolean;
  /** With `modOverlap`: puts the content on white, below a border. */
  modChildLayout?: boolean;
  children?: ReactNode;
};

export function Region({ modOverlap, modChildLayout, children, ...mods }: RegionProps) {
  const colors = useKsUiContext().themeAwareColors;
  const paddingVertical = spacing[mods.modMedium ? 'ks-spacing-normal' : 'ks-spacing-medium'];
  return (
    <View
      style={[
        { paddingVertical },
        mods.modAlt && { backgroundColor: colors['ks-alt-region-bg'] },
        mods.modNoSpaceTop && { paddingTop: 0 },
        mods.modNoSpaceBottom && { paddingBottom: 0 },
        mods.modNoSpaceBordered && { borderTopWidth: 1, borderColor: colors['ks-alt-region-bg'] },
        modOverlap && styles.fade,
      ]}
    >
      {modOverlap && modChildLayout ? (
        <View style={[styles.content, { borderColor: colors['ks-border-color'] }]}>{children}</View>
      ) : (
        children
      )}
    </View>
  );
}

const fade = `linear-gradient(transparent, ${colorsRaw['ks-white-lilac']})`;

const styles = StyleSheet.create({
  // The native and the web name of the same style property.
  fade: { experimental_backgroundImage: fade, ...{ backgroundImage: fade } },
  content: { borderTopWidth: 1, paddingVertical: 31.25, backgroundColor: colorsRaw['ks-white'] },
});
