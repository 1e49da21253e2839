import { ScrollView, StyleSheet, View } from 'react-native';

import { useFeatures } from '@/config';
import { useTranslation } from '@/i18n';
import { useColumnInset } from '@/kit/layout/Container';
import { KsUiInfoTilePressable } from '@/kit/second';
import { useAppNavigation } from '@/routes/navigation';
import { CommonRoutes, OverviewRoutes } from '@/routes/routes';
import { tID } from '@/shared/testId';
import { spacing } from '@/theme';

/** Shortcuts to the most used services. */
export function ShortLinks({ testID }: { testID?: string }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const hasAdmissions = !!useFeatures()['cvt-toelatingen'];
  // On a wide screen, aligned with the content column.
  const columnStart = useColumnInset() + spacing['ks-spacing-xsmall'];

  const links = [
    {
      id: 'attests',
      title: t('shortLinks.attests.title'),
      accessibilityLabel: t('shortLinks.attests.a11yLabel'),
      badge: { icon: 'romance-marriage-license' },
      page: CommonRoutes.attestsOverview,
    },
    {
      id: 'request',
      title: t('shortLinks.request.title'),
      accessibilityLabel: t('shortLinks.request.a11yLabel'),
      badge: { icon: 'file-hand' },
      page: CommonRoutes.newRequest,
    },
    {
      id: 'openFiles',
      title: t('shortLinks.openFiles.title'),
      accessibilityLabel: t('shortLinks.openFiles.a11yLabel'),
      badge: { icon: 'folder-open', iconSize: 'small' },
      page: CommonRoutes.openFilesOverview,
    },
    {
      id: 'admissions',
      title: t('shortLinks.admissions.title'),
      accessibilityLabel: t('shortLinks.admissions.a11yLabel'),
      badge: { icon: 'rewards', iconSize: 'medium' },
      page: OverviewRoutes.admissionsOverview,
    },
  ] as const;

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={{ paddingHorizontal: Math.max(spacing['ks-spacing-small'], columnStart) }}
      {...tID('functional-shortlink', { testID })}
    >
      {links
        .filter(({ id }) => id !== 'admissions' || hasAdmissions)
        .map(({ id, badge, page, ...link }) => (
          <View key={id}>
            <KsUiInfoTilePressable
              {...link}
              modNaked
              numberOfLines={2}
              badgeProps={{ variant: 'accent', ...badge }}
              onPress={() => navigation.navigate(page, { backLabel: t('general.overview') })}
              {...tID(`functional-shortlink.${id}`, { testID })}
            />
          </View>
        ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { padding: spacing['ks-spacing-xxsmall'], paddingBottom: 0 },
});
