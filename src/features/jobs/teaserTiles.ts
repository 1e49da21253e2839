type Situation = {
  isRegional: boolean;
  hasAddress: boolean;
  /** The tenant links to a job page of its own. */
  hasLocalJobs: boolean;
  /** Undefined until a response has arrived. */
  count?: number;
  hasFailed: boolean;
};

export type TeaserTile = 'loading' | 'failed' | 'noJobs' | 'noAddress' | 'jobra' | 'localJobs';

/** The tiles of the jobs teaser. The link to the municipality's page shows even when the count request failed. */
export function teaserTiles({
  isRegional,
  hasAddress,
  hasLocalJobs,
  count,
  hasFailed,
}: Situation): TeaserTile[] {
  const local: TeaserTile[] = hasLocalJobs && !isRegional ? ['localJobs'] : [];
  if (count === undefined) return hasFailed ? ['failed', ...local] : ['loading'];
  if (count <= 0) return local.length > 0 ? local : ['noJobs'];
  return isRegional && !hasAddress ? ['noAddress'] : ['jobra', ...local];
}
