import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorScreen, KsUiHeader } from '@/components';
import config from '@/config';
import { useTranslation } from '@/i18n';
import { device } from '@/platform/device';
import { AppLogger } from '@/platform/log';
import { useAppNavigation } from '@/routes/navigation';
import { useOnReconnect } from '@/shared/connection';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { colorsRaw } from '@/theme';

import { mapUrl } from '../smartMap/mapPage';
import { MapView } from '../smartMap/MapView';

/** The tenant's web map of local information. */
export function SlimMapOverview() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [hasFailed, failure] = useBoolean();
  const url = mapUrl(config.slimMapUrl, device.system);
  const title = t('general.functionalTile.slimMap.value');
  const showsMap = !!url && !hasFailed;
  useAnnounce(showsMap ? undefined : t('unexpectedError.title'));
  useOnReconnect(failure.off);

  useEffect(() => {
    if (!url) AppLogger.info('The smart map is enabled without a URL');
  }, [url]);

  return (
    <View style={styles.screen}>
      <KsUiHeader
        title={title}
        titleAccessibilityLabel={t('general.functionalTile.slimMap.a11yLabel')}
        titleVariant="h1"
        modColorConfig
      />
      {showsMap ? (
        <MapView url={url} title={title} onClose={() => navigation.goBack()} onError={failure.on} />
      ) : (
        <ErrorScreen
          title={t('unexpectedError.title')}
          subTitle={t('unexpectedError.subTitle')}
          ctaLabel={t('unexpectedError.cta.value')}
          ctaA11yLabel={t('unexpectedError.cta.a11yLabel')}
          callback={failure.off}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colorsRaw['ks-white'] } });
