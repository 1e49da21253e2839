import { useSportNavigation } from '@/routes/navigation';
import type { SportBranch, SportClub } from '@/shared/records/sport';

import type { Named } from './records';

/**
 * Opens a record's screen. Clubs, locations and domains lead to each other, so each is pushed: `navigate` would return
 * to an earlier screen of the same route, and the back button would not lead where its label says.
 */
export function useSportLinks(backLabel: string | undefined) {
  const { push } = useSportNavigation();
  const params = ({ id, name }: Named) => ({ backLabel, title: name, id });
  const openSport = (branch: Named) => push('sport-detail', params(branch));

  return {
    openSport,
    openBranch: ({ subBranches, ...branch }: SportBranch) =>
      subBranches?.length ? push('sport-branch-view', { ...params(branch), subBranches }) : openSport(branch),
    openClub: (club: Named) => push('sport-club-detail', params(club)),
    openLocation: (location: Named) => push('sport-location-detail', params(location)),
    openDomain: (domain: Named) => push('sport-domain-detail', params(domain)),
    openClubList: (sportClubs: SportClub[]) => push('sport-location-clubs', { backLabel, sportClubs }),
  };
}
