import { KsUiInfoTileEmptyState } from '@/components';
import { isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { CultureSport90 } from '@/illustrations';
import { KsUiInfoTile, KsUiLink } from '@/kit/core';
import { useOverviewNavigation } from '@/routes/navigation';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';

/** The tile that opens sport. The regional edition asks for an address first. */
export function EntrypointSport({ backLabel }: { backLabel?: string }) {
  const { t } = useTranslation('sport');
  const { address } = useUser();
  const navigation = useOverviewNavigation();
  const overview = t('common:general.overview');

  if (isKestria() && !address) {
    return (
      <KsUiInfoTileEmptyState
        illustration={<CultureSport90 />}
        title={t('entryPoint.emptyState.title.value')}
        accessibilityLabelTitle={t('entryPoint.emptyState.title.a11yLabel')}
        subtitle={
          <>
            {t('entryPoint.emptyState.subtitle.value')}{' '}
            <KsUiLink modInline size="small">
              {t('entryPoint.emptyState.subtitle.link.value')}
            </KsUiLink>
          </>
        }
        accessibilityLabelSubtitle={`${t('entryPoint.emptyState.subtitle.a11yLabel')} ${t('entryPoint.emptyState.subtitle.link.a11yLabel')}`}
        hasNestedLink
        onSubtitlePress={() => navigation.navigate('overview-address', { backLabel: overview })}
        {...tID('entrypoint.sport.emptystate.no-given-address')}
      />
    );
  }
  return (
    <KsUiInfoTile
      modShadow
      badgeProps={{ variant: 'accent', icon: 'playstreet' }}
      titleSize="xsmall"
      title={t('entryPoint.infoTile.title.value')}
      accessibilityLabel={t('entryPoint.infoTile.title.a11yLabel')}
      onPress={() =>
        navigation.navigate('sport', {
          screen: 'sport-overview',
          params: { backLabel: backLabel ?? overview },
        })
      }
      {...tID('entrypoint.sport')}
    />
  );
}
