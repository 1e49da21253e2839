/*
 * Fills the shared teaser with texts for the vacancy lists: one variant leads to the external jobs
 * site, the other hands its press to the caller.
 */
import { PreferencesTeaser } from '@/components';
import { useTranslation } from '@/i18n';

import { openJobraSite } from '../links';

export function JobraTeaser() {
  const { t } = useTranslation('jobVacancies');
  return (
    <PreferencesTeaser
      modHideDivider
      title={t('nothingFound.title.value')}
      bodyLink={{
        title: t('nothingFound.link.value'),
        accessibilityLabel: t('nothingFound.link.a11yLabel'),
        external: true,
        onPress: openJobraSite,
      }}
    />
  );
}

/**
 * The caller decides what a press opens. The link has the button role, unlike the one in
 * `JobraTeaser`, which is marked as external.
 */
export function InvitationTeaser({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('jobVacancies');
  return (
    <PreferencesTeaser
      modHideDivider
      title={t('personalPreferences.teaser.title')}
      bodyText={t('personalPreferences.teaser.body')}
      bodyLink={{
        title: t('personalPreferences.teaser.link.value'),
        accessibilityLabel: t('personalPreferences.teaser.link.a11yLabel'),
        accessibilityRole: 'button',
        onPress,
      }}
    />
  );
}
