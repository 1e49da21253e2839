/*
 * Stands in for content that is still loading: a list of vacancies and a set of checkbox rows,
 * both built from skeleton bars of uneven width and marked busy for assistive technology.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiContainer, KsUiDivider, KsUiSkeleton } from '@/components';
import { spacing } from '@/theme';

/**
 * The bar widths double as React keys, so two of these bars in one row can't share a width.
 */
export const JobsLoadingPlaceholder = () => (
  <KsUiContainer style={styles.list}>
    {[0, 1, 2, 3].map((row) => (
      <Fragment key={row}>
        {row > 0 && <KsUiDivider verticalSpacing="small" />}
        <View aria-busy style={styles.vacancy}>
          <KsUiSkeleton width="54%" height={20} />
          {(['48%', '23%', '25%', '65%'] as const).map((width) => (
            <KsUiSkeleton key={width} width={width} />
          ))}
        </View>
      </Fragment>
    ))}
  </KsUiContainer>
);

/**
 * Returns a bare array without a wrapper, so the parent's layout applies to each row directly.
 * Here too the widths are the keys.
 */
export const FilterPlaceholder = () =>
  (['56%', '32%', '46%'] as const).map((width) => (
    <View key={width} aria-busy style={styles.checkbox}>
      <KsUiSkeleton width={20} height={20} />
      <KsUiSkeleton width={width} />
    </View>
  ));

const styles = StyleSheet.create({
  list: { padding: spacing['ks-spacing-small'] },
  vacancy: { gap: spacing['ks-spacing-xxsmall'] },
  checkbox: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['ks-spacing-xsmall'],
    marginTop: spacing['ks-spacing-small'],
  },
});
