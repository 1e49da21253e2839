/*
 * Lists the clubs that the previous screen passed along in the route params, without a request of
 * its own. Each club is paired with openClub and drawn by the shared row renderer.
 */
import { KsUiFlatList, UnexpectedError } from '@/components';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routes/navigation';
import { tID } from '@/shared/testId';

import { renderSportClubItem, withPress } from '../components/lists/rows';
import { SportHeader } from '../components/SportHeader';
import { readParams } from '../routeParams';
import { useSportLinks } from '../useSportLinks';

/** All the clubs of one location. */
export function SportLocationClubOverview({ route }: ScreenProps<'sport-location-clubs'>) {
  const { t } = useTranslation('sport');
  const { backLabel, sportClubs } = readParams(route.params);
  const { openClub } = useSportLinks(backLabel);
  // Only a missing list is an error. An empty array is truthy and would pass, leaving the header
  // without rows.
  if (!sportClubs) return <UnexpectedError />;

  return (
    <KsUiFlatList
      data={withPress(sportClubs, openClub)}
      renderItem={renderSportClubItem}
      ListHeaderComponent={
        <SportHeader
          title={t('sportLocation.title.value')}
          a11yLabel={t('sportLocation.title.a11yLabel')}
          testID="sport-locations-overview"
        />
      }
      bounces={false}
      {...tID('sport-clubs.list')}
    />
  );
}
