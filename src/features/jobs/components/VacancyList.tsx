/*
 * Puts vacancies in a paged list, with dividers between the rows and a teaser slotted in after a
 * fixed number of them. Paging, header and empty state are left to `PagedList`, which receives the
 * remaining props. The teaser is drawn as part of a row, so it doesn't shift the item indexes.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiContainer, KsUiDivider, PagedList } from '@/components';
import type { Paged } from '@/store';
import { spacing } from '@/theme';

import type { JobVacancy } from '../api';
import { JobsLoadingPlaceholder } from './placeholders';
import { VacancyItem } from './VacancyItem';

type Props = {
  list: Paged<JobVacancy>;
  headerTitle: string;
  headerComponent: ReactElement;
  stickyComponent?: ReactElement;
  ListHeaderComponent?: ReactElement | null;
  empty: ReactElement;
  teaser: ReactElement;
  /** The number of rows above the teaser. A shorter list has none. */
  teaserAfter: number;
  testID?: string;
};

/**
 * With `teaserAfter` 3 the teaser follows the row with index 2, so a list of two rows doesn't
 * reach it. The index in the key keeps keys distinct when the same url occurs twice.
 */
export function VacancyList({ teaser, teaserAfter, ...props }: Props) {
  return (
    <PagedList
      {...props}
      headerA11yLabel={props.headerTitle}
      skeleton={<JobsLoadingPlaceholder />}
      contentContainerStyle={styles.content}
      keyExtractor={({ url }, index) => `${index} ${url}`}
      renderItem={({ item, index }) => (
        <KsUiContainer>
          {index > 0 && <Divider />}
          <VacancyItem item={item} testID={props.testID} />
          {index === teaserAfter - 1 && (
            <>
              <Divider />
              <View style={styles.teaser}>{teaser}</View>
            </>
          )}
        </KsUiContainer>
      )}
    />
  );
}

const Divider = () => (
  <View style={styles.divider}>
    <KsUiDivider />
  </View>
);

const styles = StyleSheet.create({
  content: { paddingTop: 0, paddingBottom: spacing['ks-spacing-medium'] },
  divider: { paddingHorizontal: spacing['ks-spacing-small'] },
  teaser: { padding: spacing['ks-spacing-small'] },
});
