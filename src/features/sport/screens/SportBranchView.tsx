/*
 * Lets the user narrow a sport branch down to one of its sub-branches or take it as a whole. The
 * branch and its sub-branches arrive in the route params, so nothing is fetched here, and the rows
 * navigate through useSportLinks.
 */
import { KsUiContainer, KsUiFlatList, KsUiOffline, UnexpectedError } from '@/components';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routes/navigation';
import { tID } from '@/shared/testId';

import { ListItem } from '../components/lists/rows';
import { SportHeader } from '../components/SportHeader';
import { readParams } from '../routeParams';
import { useSportLinks } from '../useSportLinks';

const testID = 'sport-branch-view';

/** The sub-branches of a branch, under a row for the branch as a whole. */
export function SportBranchView({ route }: ScreenProps<'sport-branch-view'>) {
  const { t } = useTranslation('sport');
  const { id, title, subBranches } = readParams(route.params);
  const { openBranch, openSport } = useSportLinks(title);
  // Must come after the hooks, which React needs to run in the same order on each render. Past
  // this line id is a string and the list has at least one row below the header.
  if (!id || !subBranches?.length) return <UnexpectedError />;

  return (
    <KsUiFlatList
      data={subBranches}
      renderItem={({ item }) => (
        <ListItem title={item.name} onPress={() => openBranch(item)} testID="sports.list" />
      )}
      ListHeaderComponent={
        <>
          <SportHeader title={title} testID={testID} />
          <KsUiContainer>
            <KsUiOffline testID="sport-branch-view-offline" />
          </KsUiContainer>
          <ListItem
            title={t('sports.list.firstItem.value')}
            accessibilityLabel={t('sports.list.firstItem.a11yLabel')}
            onPress={() => openSport({ id, name: title })}
            testID="sports.list"
          />
        </>
      }
      bounces={false}
      {...tID(testID)}
    />
  );
}
