/*
 * Builds the white groups of the menu and their rows. toArray and the filter drop children such as
 * false or null before the dividers are placed, so a hidden first row leaves no divider on top:
 * false plus two rows gives one divider.
 */
import { Children, type ComponentProps, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiContainer, KsUiDivider } from '@/components';
import { KsUiMenuListItem } from '@/kit/core';
import { colorsRaw, spacing } from '@/theme';

/** A white group with a divider between its rows. */
export const MenuGroup = ({ children }: { children: ReactNode }) => (
  <View style={styles.group}>
    <KsUiContainer>
      {Children.toArray(children)
        .filter(isValidElement)
        .map((row, index) => (
          <Fragment key={row.key}>
            {index > 0 && <KsUiDivider />}
            {row}
          </Fragment>
        ))}
    </KsUiContainer>
  </View>
);

/**
 * The indent comes before the spread, so a caller can override it.
 */
export const MenuRow = (props: ComponentProps<typeof KsUiMenuListItem>) => (
  <KsUiMenuListItem indent={0} {...props} />
);

const styles = StyleSheet.create({
  group: { paddingHorizontal: spacing['ks-spacing-small'], backgroundColor: colorsRaw['ks-white'] },
});
