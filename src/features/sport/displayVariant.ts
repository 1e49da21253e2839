export type DisplayVariant = 'loading' | 'error' | 'data';

export type Query<Data> = {
  currentData?: Data;
  isError: boolean;
  isFetching: boolean;
  isUninitialized: boolean;
};

/** Loaded data stays in view when a refetch fails. A query that was skipped for lack of an id is an error. */
export function displayVariant({
  currentData,
  isError,
  isFetching,
  isUninitialized,
}: Query<unknown>): DisplayVariant {
  if (currentData) return 'data';
  return (isError && !isFetching) || isUninitialized ? 'error' : 'loading';
}
