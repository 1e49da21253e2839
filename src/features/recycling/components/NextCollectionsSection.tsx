import { StyleSheet, View } from 'react-native';

import { KsUiIcon, KsUiLoader, KsUiMark } from '@/components';
import { isFeatureEnabled } from '@/config';
import { useTranslation } from '@/i18n';
import { KsUiInfoTilePressable } from '@/kit/core';
import { Text } from '@/platform/text';
import { useAppNavigation } from '@/routes/navigation';
import { capitalize } from '@/shared/capitalize';
import { FeatureFlags } from '@/shared/enums';
import { useOnFocus } from '@/shared/hooks/useOnFocus';
import { useUser } from '@/store';
import { colors, colorsRaw, spacing, textStyles } from '@/theme';

import { fractionNames, groupCollectionsByDay } from '../collectionDays';
import { type TileStatus, tileStatus } from '../tileStatus';
import { useCachedCollections, useUpcomingCollections } from '../useCollections';

/** The home screen's tile with the next collection day. */
export function NextCollectionsSection() {
  const { t } = useTranslation('recycling');
  const navigation = useAppNavigation();
  const { address } = useUser();
  const isEnabled = isFeatureEnabled(FeatureFlags.RECYCLE);
  const { collections, ...request } = useUpcomingCollections({ skip: !isEnabled });
  const cached = useCachedCollections({ skip: !!collections });
  const [nextDay] = groupCollectionsByDay(collections ?? cached);

  const status = tileStatus({
    ...request,
    hasAddress: !!address?.municipalityId,
    isEnabled,
    nextDay,
  });
  useOnFocus(() => status === 'failed' && request.refetch());

  const text = {
    noAddress: t('infoTile.noAddress'),
    loading: t('common:general.loading'),
    unavailable: t('infoTile.unavailable'),
    failed: t('infoTile.error'),
    empty: t('infoTile.empty'),
    exceptional: t('infoTile.exceptional'),
    usual: nextDay ? fractionNames(nextDay) : '',
  }[status];
  const date = nextDay && capitalize(nextDay.date);

  const openCalendar = () =>
    navigation.navigate('recycling', {
      screen: 'recycling-overview',
      params: {
        backLabel: t('common:general.overview'),
        ...(nextDay && { overviewDate: nextDay.timestamp }),
      },
    });

  return (
    <View style={styles.section}>
      <KsUiInfoTilePressable
        title={date ?? t('infoTile.title.value')}
        titleSize="small"
        accessibilityLabel={`${date ?? t('infoTile.title.a11yLabel')} ${text}`}
        badgeProps={{ variant: 'accent', icon: 'recycle-ophaling', border: false }}
        subSection={<Status status={status} text={text} />}
        modShadow
        onPress={openCalendar}
      />
    </View>
  );
}

function Status({ status, text }: { status: TileStatus; text: string }) {
  if (status === 'loading') return <KsUiLoader modInline />;
  if (status !== 'exceptional') {
    return <Text style={[styles.status, status === 'noAddress' && styles.prompt]}>{text}</Text>;
  }
  return (
    <View style={styles.exception}>
      <KsUiIcon name="alert-triangle" size={20} color={colorsRaw['ks-persimmon']} />
      <KsUiMark variant="warning" textFont="regular" accessibilityLabel={text} style={styles.mark}>
        {text}
      </KsUiMark>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { padding: spacing['ks-spacing-small'] },
  status: { ...textStyles['body-xsmall'], marginTop: 2 },
  prompt: { color: colors['ks-action-color'] },
  exception: { flexDirection: 'row', alignItems: 'center', gap: spacing['ks-spacing-xsmall'], marginTop: 8 },
  mark: { flex: 1 },
});
