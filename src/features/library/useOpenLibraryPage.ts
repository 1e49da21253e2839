import { useToast } from '@/components';
import { useTranslation } from '@/i18n';
import { openOutside } from '@/shared/openOutside';
import { useRedirectUrlMutation } from '@/store';

/** Opens a page of a library's website through the backend, which gives the URL to use for it. */
export function useOpenLibraryPage() {
  const { t } = useTranslation();
  const toast = useToast();
  const [getRedirect] = useRedirectUrlMutation();
  return async (redirectUrl: string) => {
    const { data } = await getRedirect({ redirectUrl });
    const isOpened = !!data && (await openOutside(data.url));
    if (!isOpened) toast.show(t('general.error'), { type: 'warning' });
  };
}
