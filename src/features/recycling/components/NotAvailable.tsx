/*
 * Renders an empty page whose only button goes back in the navigation history. The title depends
 * on the configured tenant.
 */
import { EmptyPage, KsUiButton, KsUiScrollView, KsUiSpacing } from '@/components';
import { isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { Garbage } from '@/illustrations';
import { useAppNavigation } from '@/routes/navigation';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { tID } from '@/shared/testId';

/** Shown in place of the calendar when there is no waste data. */
export function NotAvailable() {
  const { t } = useTranslation('recycling');
  const navigation = useAppNavigation();
  // Chosen once and used twice: useAnnounce speaks this string and EmptyPage shows it. Keep both
  // on the same constant, or a screen reader user hears something other than the visible title.
  const title = isKestria()
    ? t('address.unavailable.title.value')
    : t('address.unavailable.titleMunicipality.value');
  useAnnounce(title);
  return (
    <KsUiScrollView>
      <EmptyPage illustration={<Garbage />} title={title} body={t('address.unavailable.outro.value')}>
        <KsUiSpacing size="large" />
        <KsUiButton
          modBlock
          modLarge
          accessibilityLabel={t('address.overview.back.a11yLabel')}
          onPress={() => navigation.goBack()}
          {...tID('recycling-address.known')}
        >
          {t('address.overview.back.value')}
        </KsUiButton>
      </EmptyPage>
    </KsUiScrollView>
  );
}
