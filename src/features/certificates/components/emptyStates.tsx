import { EmptyPage, KsUiLink } from '@/components';
import { useTranslation } from '@/i18n';
import { Admissions, Attests } from '@/illustrations';
import { Text } from '@/platform/text';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { tID } from '@/shared/testId';
import { textStyles } from '@/theme';

/** `theme` is the name of the theme page that opened the list. */
type Props = { theme?: string; onClear: () => void };

export function NoAdmissions({ theme, onClear }: Props) {
  const { t } = useTranslation('admissions');
  const texts = theme
    ? {
        title: t('overview.emptyState.headerTheme.title', { theme }),
        body: t('overview.emptyState.bodyFiltered.title'),
        link: {
          label: t('overview.emptyState.link.title'),
          onPress: onClear,
          ...tID('admissions-overview.emptyState.link'),
        },
      }
    : { title: t('overview.emptyState.header.title'), body: t('overview.emptyState.body.title') };
  useAnnounce(texts.title);
  return (
    <EmptyPage
      illustration={<Admissions {...tID('admissions-overview')} />}
      {...texts}
      {...tID('admissions-overview.emptyState')}
    />
  );
}

export function NoAttests({ theme, onClear }: Props) {
  const { t } = useTranslation('attests');
  const title = theme
    ? t('overview.emptyState.headerTheme.title', { theme })
    : t('overview.emptyState.header.title');
  const tips = theme ? [] : [t('overview.emptyState.fixOne.title'), t('overview.emptyState.fixTwo.title')];
  const bullet = !theme && <Text aria-hidden>• </Text>;
  useAnnounce(title);
  return (
    <EmptyPage
      illustration={<Attests {...tID('attests-overview')} />}
      title={title}
      {...tID('attests-overview.emptyState')}
    >
      {tips.map((tip) => (
        <Text key={tip} style={textStyles.paragraph}>
          {bullet}
          {tip}
        </Text>
      ))}
      <Text style={textStyles.paragraph}>
        {bullet}
        {t('overview.emptyState.fixThree.title')}
        <KsUiLink
          modInline
          accessibilityRole="button"
          accessibilityLabel={t('common:general.filter.actions.clear.a11yLabel')}
          onPress={onClear}
        >
          {t('common:general.filter.actions.clear.value')}
        </KsUiLink>
      </Text>
    </EmptyPage>
  );
}
