import { type ColorValue, StyleSheet, View } from 'react-native';

import { KsUiContainer, KsUiSearch, useKsUiContext } from '@/kit/core';
import type { SearchProps } from '@/kit/search/Search';
import { colorsRaw, rem, spacing } from '@/theme';

type Props = SearchProps & {
  /** Behind the lower half of the field; grey by default, to join the active filters. */
  backgroundColor?: ColorValue;
};

/** The search field of a list, directly under the page header, whose colour continues behind its upper half. */
export function SearchBar({ backgroundColor = colorsRaw['ks-athens-gray-blue'], ...search }: Props) {
  const accent = useKsUiContext().themeAwareColors['ks-accent-color'];
  return (
    <View style={{ backgroundColor }}>
      <View style={[styles.band, { backgroundColor: accent }]} />
      <KsUiContainer style={styles.field}>
        <KsUiSearch autoCapitalize="none" autoCorrect={false} {...search} />
      </KsUiContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, right: 0, left: 0, height: rem(2.5) },
  field: { paddingHorizontal: spacing['ks-spacing-small'], paddingBottom: spacing['ks-spacing-xsmall'] },
});
