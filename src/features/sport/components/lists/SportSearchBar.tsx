/*
 * Wraps the shared search bar for lists, filling one topic into both the placeholder and the
 * accessibility label, while the caller owns the text.
 */
import { SearchBar } from '@/components';
import { useTranslation } from '@/i18n';

type Props = { topic: string; value: string; onChangeText: (text: string) => void; testID?: string };

export function SportSearchBar({ topic, ...field }: Props) {
  const { t } = useTranslation();
  return (
    <SearchBar
      {...field}
      placeholder={t('general.search.placeholder.value', { topic })}
      aria-label={t('general.search.placeholder.a11yLabel', { topic })}
    />
  );
}
