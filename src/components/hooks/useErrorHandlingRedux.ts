import { UiLogger } from '@/kit/base/UiLogger';

import { useFailureToast } from './useFailureToast';

type RequestError = { status: unknown };

const isRequestError = (error: unknown): error is RequestError =>
  typeof error === 'object' && error !== null && 'status' in error;

/** Reports a failed request to the citizen. Errors that don't come from the request cache are ignored. */
export function useErrorHandlingRedux() {
  const showFailure = useFailureToast();
  return {
    handleError(error: unknown, context: string) {
      if (!isRequestError(error)) return;
      // Log lines reach crash reports, and an error body may hold personal data.
      UiLogger.error('Error fetching:', context, error.status);
      showFailure();
    },
  };
}
