import { View } from 'react-native';

import { KsUiAlert, KsUiAnnotation, KsUiSpacing, KsUiUtilMark } from '@/components';
import { useTranslation } from '@/i18n';
import { composeMail } from '@/shared/openOutside';
import { colorsRaw } from '@/theme';

import { blockStyles } from './styles';

export function SportFooter() {
  const { t } = useTranslation('sport');
  return (
    <View style={blockStyles.padded}>
      <KsUiAnnotation icon="organization-network" a11yLabel={t('footer.collaboration.a11yLabel')}>
        {t('footer.collaboration.value')}
      </KsUiAnnotation>
    </View>
  );
}

/** Invites the citizen to report wrong or missing data by mail. */
export function SportReport(mail: { to: string; subject: string }) {
  const { t } = useTranslation('sport');
  return (
    <>
      <KsUiSpacing size="xsmall" />
      <View style={blockStyles.padded}>
        <KsUiAlert
          variant="accent"
          modNaked
          modHideShadow
          iconProps={{ name: 'info-circle', color: colorsRaw['ks-mine-shaft'] }}
          title={t('report.title.value')}
          accessibilityLabel={t('report.title.a11yLabel')}
          subSection={
            <KsUiUtilMark
              variant="accent"
              textFont="regular"
              accessibilityLabel={t('report.subtitle.a11yLabel')}
              linkProps={{
                icon: 'external',
                iconPosition: 'after',
                accessibilityHint: t('common:general.opensExternal'),
                onPress: () => composeMail(mail),
              }}
            >
              {t('report.subtitle.value')}
            </KsUiUtilMark>
          }
        />
      </View>
    </>
  );
}
