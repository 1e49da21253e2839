import { StyleSheet, View } from 'react-native';

import {
  ConnectionAlert,
  KsUiButton,
  KsUiCarousel,
  KsUiContainer,
  KsUiSkeleton,
  NoMatchesTile,
  PreferencesHeading,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Work } from '@/illustrations';
import { useAppNavigation } from '@/routes/navigation';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { usePreferences } from '@/store';
import { colorsRaw, rem, spacing } from '@/theme';

import { useGetJobsQuery } from '../api';
import { useJobQuery } from '../queries';
import { CARD_HEIGHT, VacancyItem } from './VacancyItem';

const CARD_COUNT = 5;
const textButton = { variant: 'naked', modNarrow: true, modNakedAction: true } as const;

type Props = { onPressEdit?: () => void; editLabel: string; moreLabel: string };

/** The first vacancies that match the stored preferences. */
export function VacanciesCarousel({ onPressEdit, editLabel, moreLabel }: Props) {
  const { t } = useTranslation('jobVacancies');
  const navigation = useAppNavigation();
  const cardHeight = CARD_HEIGHT * useFontSizeMultiplier();
  const query = useJobQuery({ filters: usePreferences().jobPreferences });
  const { data, currentData, isError, refetch } = useGetJobsQuery({ ...query, limit: CARD_COUNT });

  function content() {
    if (currentData?.items.length) {
      return (
        <KsUiCarousel
          items={currentData.items}
          itemRenderer={(item) => <VacancyItem modAlt item={item} />}
          contentStyle={styles.cards}
        />
      );
    }
    if (isError) return <ConnectionAlert onRetry={refetch} style={styles.alert} />;
    if (!currentData) {
      return (
        <View aria-busy style={[styles.inset, styles.skeletons]}>
          <KsUiSkeleton width="90%" height={cardHeight} />
          <KsUiSkeleton width="90%" height={cardHeight} />
        </View>
      );
    }
    return (
      <View style={[styles.inset, styles.empty]}>
        <NoMatchesTile namespace="jobVacancies" illustration={<Work />} onPressEdit={onPressEdit} />
      </View>
    );
  }

  return (
    <KsUiContainer style={styles.block}>
      <PreferencesHeading namespace="jobVacancies">
        {onPressEdit && (
          <KsUiButton {...textButton} icon="edit" accessibilityLabel={editLabel} onPress={onPressEdit}>
            {editLabel}
          </KsUiButton>
        )}
      </PreferencesHeading>
      <View style={styles.content}>{content()}</View>
      {!!data?.items.length && (
        <View style={[styles.inset, styles.footer]}>
          <KsUiButton
            {...textButton}
            accessibilityLabel={moreLabel}
            onPress={() =>
              navigation.navigate('job-preferences', { backLabel: t('personalPreferences.back') })
            }
          >
            {moreLabel}
          </KsUiButton>
        </View>
      )}
    </KsUiContainer>
  );
}

const margin = spacing['ks-spacing-small'];

const styles = StyleSheet.create({
  block: {
    paddingVertical: spacing['ks-spacing-xsmall'],
    borderBottomWidth: rem(1),
    borderBottomColor: colorsRaw['ks-athens-gray-blue'],
    backgroundColor: colorsRaw['ks-white'],
  },
  inset: { paddingHorizontal: margin },
  content: { marginTop: margin },
  cards: { paddingLeft: margin, paddingRight: 0 },
  skeletons: { flexDirection: 'row', gap: margin, overflow: 'hidden' },
  alert: { paddingTop: 0 },
  empty: { paddingBottom: spacing['ks-spacing-xsmall'] },
  footer: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: spacing['ks-spacing-xxsmall'] },
});
