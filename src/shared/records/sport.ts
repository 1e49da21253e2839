export type SportBranch = {
  id: string;
  name: string;
  /** Added by the app to top-level branches. */
  icon?: string;
  subBranches?: SportBranch[];
};

export type SportClub = {
  id: string;
  name: string;
  availableSportBranches?: SportBranch[];
  /** The club welcomes people with a disability. */
  isGSport?: boolean;
};

/** The page indexes of a branch's or a domain's tabs. */
export const DetailTabs = { sportclubs: 0, sportlocations: 1 } as const;
export type DetailTabs = (typeof DetailTabs)[keyof typeof DetailTabs];
