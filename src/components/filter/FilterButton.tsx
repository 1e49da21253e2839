import { useTranslation } from '@/i18n';
import { KsUiTopBarButton } from '@/kit/second';

type Props = { onPress: () => void; label?: string; a11yLabel?: string; testID?: string };

/** The top bar button that opens a filter sheet. */
export function FilterButton({ onPress, label, a11yLabel, testID }: Props) {
  const { t } = useTranslation();
  return (
    <KsUiTopBarButton
      a11yLabel={a11yLabel ?? t('general.filter.title.a11yLabel')}
      onPress={onPress}
      testID={testID}
    >
      {label ?? t('general.filter.title.value')}
    </KsUiTopBarButton>
  );
}
