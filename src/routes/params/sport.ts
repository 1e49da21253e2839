import type { DetailTabs, SportBranch, SportClub } from '@/shared/records/sport';

/** `title` is the record's name, which shows while the record loads. */
type Subject = { title: string; id: string };

export type SportRouteParams = {
  'sport-overview': undefined;
  'sports-overview': undefined;
  'sport-branch-view': Subject & { subBranches: SportBranch[] };
  'sport-detail': Subject & { activeTab?: DetailTabs };
  'sport-clubs-overview': undefined;
  'sport-club-detail': Subject;
  'sport-locations-overview': undefined;
  'sport-location-detail': Subject;
  'sport-location-clubs': { sportClubs: SportClub[] };
  'sport-domain-detail': Subject & { activeTab?: DetailTabs };
};
