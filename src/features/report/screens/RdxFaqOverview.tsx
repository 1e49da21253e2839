import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { KsUiContainer, KsUiFileList, KsUiLoader, KsUiOffline, UnexpectedError } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useRdxFaqNavigation } from '@/routes/navigation';
import type { RdxQuestion, RdxTheme } from '@/shared/records/report';
import { colorsRaw, spacing, textStyles } from '@/theme';

import { useGetRdxThemesQuery } from '../api';
import { FaqHeader } from '../components/SheetHeader';
import { useContinueRdxReport } from '../flow';

export function RdxFaqOverview() {
  const { t } = useTranslation('report');
  const navigation = useRdxFaqNavigation();
  const continueReport = useContinueRdxReport();
  const { data: themes, isError, refetch } = useGetRdxThemesQuery();
  const featured = themes?.flatMap(({ questions }) => questions.filter((question) => question.featured));

  const open = (entry: RdxTheme | RdxQuestion) => {
    if ('questions' in entry) {
      navigation.navigate('rdx-faq-theme-overview', { title: entry.title, data: entry.questions });
    } else {
      navigation.navigate('rdx-faq-article', { data: entry });
    }
  };

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <FaqHeader onClose={continueReport} />
      <KsUiOffline />
      {!themes && isError ? (
        <UnexpectedError onRetry={refetch} />
      ) : (
        <KsUiContainer style={styles.page}>
          <KsUiFileList<RdxTheme | RdxQuestion>
            data={[
              { title: t('roadConditions.faqOverview.featured.value'), data: featured ?? [] },
              { title: t('roadConditions.faqOverview.allThemes.value'), data: themes ?? [] },
            ]}
            onPress={open}
            modAccentHeader={false}
            containerStyles={styles.page}
            listHeaderComponent={
              <View style={styles.intro}>
                <Text style={textStyles.paragraph}>{t('roadConditions.faqOverview.intro')}</Text>
                {!themes && <KsUiLoader message={t('common:general.loading')} />}
              </View>
            }
          />
        </KsUiContainer>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorsRaw['ks-white'] },
  intro: { gap: spacing['ks-spacing-small'], padding: spacing['ks-spacing-small'] },
});
