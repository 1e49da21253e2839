import { useTranslation } from '@/i18n';
import { KsUiTopBarButton } from '@/kit/second';

/** The top bar button that opens a filter sheet. */
export function FilterButton({ onPress, testID }: { onPress: () => void; testID?: string }) {
  const { t } = useTranslation();
  return (
    <KsUiTopBarButton a11yLabel={t('general.filter.title.a11yLabel')} onPress={onPress} testID={testID}>
      {t('general.filter.title.value')}
    </KsUiTopBarButton>
  );
}
