import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  ConnectionAlert,
  KsUiDivider,
  KsUiHeader,
  KsUiLoader,
  KsUiOffline,
  useGetReportsRedirectQuery,
  UnexpectedError,
} from '@/components';
import { isFeatureEnabled } from '@/config';
import { useTranslation } from '@/i18n';
import { KsUiMenuListItem } from '@/kit/core';
import { Text } from '@/platform/text';
import { useReportNavigation } from '@/routes/navigation';
import { FeatureFlags } from '@/shared/enums';
import { openOutside } from '@/shared/openOutside';
import type { CategoryId, ReportCategory } from '@/shared/records/report';
import { tID } from '@/shared/testId';
import { spacing, textStyles } from '@/theme';

import { useGetRdxThemesQuery, useGetReportConfigurationQuery } from '../api';
import { hasChildren, onlyChoice } from '../categories';
import { CategoryList } from '../components/CategoryList';
import { ListPage } from '../components/ListPage';
import { requiresSignIn } from '../contact';
import { useOpenDetail } from '../flow';
import { useReportContext } from '../ReportContext';

export function MainCategoryView() {
  const { t } = useTranslation('report');
  const navigation = useReportNavigation();
  const { setMainCategoryId, setSubCategoryId, setSubSubCategoryId } = useReportContext();
  const openDetail = useOpenDetail();
  const { data: configuration, isError, refetch } = useGetReportConfigurationQuery();
  const themes = useGetRdxThemesQuery();
  const hasRoadReport = isFeatureEnabled(FeatureFlags.REPORT_ROADS_TRAFFIC);
  const hasGeneralReports = isFeatureEnabled(FeatureFlags.REPORT);

  const select = (mainId?: CategoryId, subId?: CategoryId) => {
    setMainCategoryId(mainId);
    setSubCategoryId(subId);
    setSubSubCategoryId(undefined);
  };

  const choose = (category: ReportCategory) => {
    select(category.id);
    if (hasChildren(category)) navigation.navigate('report-sub-category', { category, categoryLevel: 'sub' });
    else openDetail();
  };

  const only = hasRoadReport ? undefined : onlyChoice(configuration?.categories);
  const needsSignIn = requiresSignIn(configuration);
  const skipList = useEffectEvent(() => {
    if (!only || !navigation.isFocused()) return;
    select(only.mainId, only.subId);
    openDetail('replace');
  });
  useEffect(() => skipList(), [only?.mainId, only?.subId, needsSignIn]);

  const header = (
    <>
      <KsUiHeader
        title={t('header.title.value')}
        titleAccessibilityLabel={t('header.title.a11yLabel')}
        titleVariant="h1"
        modColorConfig
      />
      <KsUiOffline />
    </>
  );

  return (
    <ListPage header={header}>
      {!configuration && isError && themes.isError ? (
        <UnexpectedError onRetry={refetch} />
      ) : (
        <>
          {hasRoadReport && (
            <>
              <KsUiMenuListItem
                title={t('roadConditions.menuItem.label')}
                subtitle={t('roadConditions.menuItem.subTitle')}
                accessibilityLabel={t('roadConditions.menuItem.a11yLabel')}
                indent={0}
                onPress={() => navigation.navigate('rdx-location')}
              />
              <KsUiDivider />
            </>
          )}
          {hasGeneralReports && <GeneralReports onChoose={choose} />}
          {!hasRoadReport && !hasGeneralReports && <NoCategories />}
        </>
      )}
    </ListPage>
  );
}

/** The main categories, or the link to the tenant's own report page. */
function GeneralReports({ onChoose }: { onChoose: (category: ReportCategory) => void }) {
  const { t } = useTranslation('report');
  const { data: configuration, isError, refetch } = useGetReportConfigurationQuery();
  const { data: outsidePage, isLoading } = useGetReportsRedirectQuery();

  if (outsidePage) {
    return (
      <KsUiMenuListItem
        title={t('overview.menuItem.label')}
        subtitle={t('externalNotice')}
        accessibilityLabel={t('overview.menuItem.a11yLabel')}
        accessibilityRole="link"
        external
        indent={0}
        onPress={() => openOutside(outsidePage)}
      />
    );
  }
  if (!configuration && isError) {
    return <ConnectionAlert onRetry={refetch} style={styles.alert} {...tID('ebox.error')} />;
  }
  if (!configuration || isLoading) {
    return (
      <View style={styles.notice}>
        <KsUiLoader message={t('common:general.loading')} />
      </View>
    );
  }
  if (configuration.categories.length === 0) return <NoCategories />;
  return <CategoryList categories={configuration.categories} onChoose={onChoose} level="mainCategory" />;
}

function NoCategories() {
  const { t } = useTranslation('report');
  return <Text style={[textStyles.paragraph, styles.notice]}>{t('noCategories')}</Text>;
}

const styles = StyleSheet.create({
  notice: { paddingVertical: spacing['ks-spacing-normal'] },
  alert: { paddingHorizontal: 0 },
});
