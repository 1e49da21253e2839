import { translate } from '@/i18n';
import { useToast } from '@/kit/toast';

/** Returns a function that shows "Er liep iets mis", for a failure that has no text of its own. */
export function useFailureToast() {
  const toast = useToast();
  return () => void toast.show(translate('unexpectedError.subTitle'), { type: 'error', closeable: true });
}
