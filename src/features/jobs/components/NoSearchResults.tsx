import { BulletList, EmptyPage, KsUiAlert, KsUiDivider, KsUiLink } from '@/components';
import { useTranslation } from '@/i18n';
import { Work } from '@/illustrations';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { colors } from '@/theme';

import { openJobraSite } from '../links';

type Props = {
  onPressClear: () => void;
  /** For the personal list, whose link opens the preferences. */
  preferences?: boolean;
  testID?: string;
};

export function NoSearchResults({ onPressClear, preferences, testID }: Props) {
  const { t } = useTranslation('jobVacancies');
  const title = preferences
    ? t('personalPreferences.carousel.empty.body.value')
    : t('overview.empty.title.value');
  useAnnounce(title);
  const page = { illustration: <Work width={130} height={130} />, title, testID };

  if (preferences) {
    const label = t('personalPreferences.carousel.empty.link.value');
    return <EmptyPage {...page} link={{ label, onPress: onPressClear }} />;
  }
  return (
    <EmptyPage {...page}>
      <BulletList
        items={[
          t('overview.empty.points.0'),
          t('overview.empty.points.1'),
          <>
            {t('overview.empty.points.2')}
            <KsUiLink
              modInline
              accessibilityRole="button"
              accessibilityLabel={t('overview.empty.link.a11yLabel')}
              onPress={onPressClear}
              testID={testID}
            >
              {t('overview.empty.link.value')}
            </KsUiLink>
          </>,
        ]}
      />
      <KsUiDivider verticalSpacing="small" />
      <KsUiAlert
        modNaked
        modHideShadow
        variant="info"
        iconProps={{ name: 'hand-hint', color: colors['ks-text-color'] }}
        title={t('nothingFound.title.value')}
        accessibilityLabel={t('nothingFound.title.a11yLabel')}
        subSection={
          <KsUiLink
            icon="external"
            modIconAfter
            accessibilityLabel={t('nothingFound.link.a11yLabel')}
            onPress={openJobraSite}
          >
            {t('nothingFound.link.value')}
          </KsUiLink>
        }
        testID={testID}
      />
    </EmptyPage>
  );
}
