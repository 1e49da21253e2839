import { translate } from '@/i18n';
import { UiLogger } from '@/kit/base/UiLogger';
import { useToast } from '@/kit/toast';

type RequestError = { status: unknown; error?: string; data?: unknown };

const isRequestError = (error: unknown): error is RequestError =>
  typeof error === 'object' && error !== null && 'status' in error;

/** Tells the citizen that a request failed. Anything but an error of the request cache is ignored. */
export function useErrorHandlingRedux() {
  const toast = useToast();
  return {
    handleError(error: unknown, context: string) {
      if (!isRequestError(error)) return;
      UiLogger.error('Error fetching:', context, error.error ?? error.data);
      toast.show(translate('unexpectedError.subTitle'), { type: 'error', closeable: true });
    },
  };
}
