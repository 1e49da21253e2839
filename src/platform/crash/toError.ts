/** For a value that is no `Error`, only its message is reported: the rest may hold personal data. */
export function toError(problem: unknown) {
  if (problem instanceof Error) return problem;
  const message = typeof problem === 'object' && problem && 'message' in problem ? problem.message : problem;
  return new Error(typeof message === 'string' ? message : 'Unknown error');
}
