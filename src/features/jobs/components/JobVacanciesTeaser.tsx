import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { ConnectionAlert, LoaderBox } from '@/components';
import config, { isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { useUser } from '@/store';
import { rem, spacing } from '@/theme';

import { useGetJobsCountQuery } from '../api';
import { type TeaserTile, teaserTiles } from '../teaserTiles';
import { JobraTile, LocalJobsTile, NoAddressTile, NoJobsTile } from './tiles';

/** The tile that opens the vacancies, on home or, with `modTheme`, on a theme page. It has no margins. */
export function JobVacanciesTeaser({ modTheme }: { modTheme?: boolean }) {
  const { t } = useTranslation();
  const { address } = useUser();
  const isTextLarge = useIsTextLarge();
  const { currentData, isError, refetch } = useGetJobsCountQuery({ postalCode: address?.postalCode });
  const shown = teaserTiles({
    isRegional: isKestria(),
    hasAddress: !!address,
    hasLocalJobs: !!config.localJobs.url,
    count: currentData?.count,
    hasFailed: isError,
  });
  const isPair = shown.includes('jobra') && shown.includes('localJobs');

  const tiles: Record<TeaserTile, ReactElement> = {
    loading: <LoaderBox height={rem(10)} />,
    failed: (
      <ConnectionAlert
        subject={t('jobVacanciesSection.title.value')}
        onRetry={refetch}
        style={styles.alert}
      />
    ),
    noJobs: <NoJobsTile />,
    noAddress: <NoAddressTile />,
    jobra: (
      <JobraTile count={currentData?.count ?? 0} modCentered={isPair} modAlt={!isKestria() || !!modTheme} />
    ),
    localJobs: <LocalJobsTile modCentered={isPair} />,
  };
  const isRow = isPair && !isTextLarge;
  return (
    <View style={[styles.tiles, isRow && styles.row]}>
      {shown.map((name) => (
        <View key={name} style={isRow && styles.column}>
          {tiles[name]}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { gap: spacing['ks-spacing-xsmall'] },
  row: { flexDirection: 'row' },
  column: { flex: 1 },
  alert: { padding: 0 },
});
