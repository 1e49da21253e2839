import { useToast } from '@/components';
import { useTranslation } from '@/i18n';
import { useLibraryNavigation } from '@/routes/navigation';
import { openOutside } from '@/shared/openOutside';
import { useRedirectUrlMutation } from '@/store';

/** Opens a page of a library's website through the backend, which gives the URL to use for it. */
export function useOpenLibraryPage() {
  const { t } = useTranslation();
  const toast = useToast();
  const { isFocused } = useLibraryNavigation();
  const [getRedirect] = useRedirectUrlMutation();
  return async (redirectUrl: string) => {
    const { data } = await getRedirect({ redirectUrl });
    if (!isFocused()) return;
    const isOpened = !!data && (await openOutside(data.url));
    if (!isOpened) toast.show(t('general.error'), { type: 'warning' });
  };
}
