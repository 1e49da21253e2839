export type JobFilterItem = { id: string | number; label: string };

export type JobFilterKey =
  'contractTypeIds' | 'jobDomainIds' | 'studyLevelIds' | 'jobSystemIds' | 'jobRegimeIds';

/** The chosen items per filter. Keys and items are in the order in which they were chosen. */
export type JobFilters = { [Key in JobFilterKey]?: JobFilterItem[] };
