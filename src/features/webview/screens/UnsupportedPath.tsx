import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { EmptyPage, KsUiScrollView, KsUiSpacing, KsUiStatusBar } from '@/components';
import config from '@/config';
import { useTranslation } from '@/i18n';
import { PageNotFound } from '@/illustrations';
import { KsUiButton } from '@/kit/core';
import { type ScreenProps, useAppNavigation } from '@/routes/navigation';
import { openUnchecked } from '@/shared/openOutside';
import { colorsRaw } from '@/theme';

import { WebviewLogger } from '../logger';

/** The screen for a link that matches no route. */
export function UnsupportedPath({ route }: ScreenProps<'unsupported-path'>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();

  function openInBrowser() {
    // The slash keeps a path such as "@other.example" from changing the host.
    const url = config.WEB_URL + (route.path?.replace(/^\/?/, '/') ?? '');
    openUnchecked(url).catch((error: unknown) => WebviewLogger.error('Error opening URL', error));
  }

  return (
    <SafeAreaView style={unsupportedPathStyles.container}>
      <KsUiStatusBar variant="dark" />
      <KsUiScrollView>
        <EmptyPage
          illustration={<PageNotFound />}
          title={t('unsupportedPath.title.value')}
          body={t('unsupportedPath.body.value')}
          bodyTestID="unsupportedPath.body"
          testID="unsupportedPath.title"
        >
          <KsUiSpacing size="medium" />
          <KsUiButton
            modBlock
            modLarge
            icon="external"
            iconPosition="after"
            accessibilityRole="link"
            accessibilityLabel={t('unsupportedPath.button.browser.a11yLabel')}
            accessibilityHint={t('general.opensExternal')}
            onPress={openInBrowser}
            testID="unsupportedPath.browser"
          >
            {t('unsupportedPath.button.browser.value')}
          </KsUiButton>
          <KsUiSpacing size="xsmall" />
          <KsUiButton
            variant="secondary"
            modBlock
            modLarge
            accessibilityLabel={t('unsupportedPath.button.back.a11yLabel')}
            onPress={() => navigation.navigate('main-overview')}
            testID="unsupportedPath.back"
          >
            {t('unsupportedPath.button.back.value')}
          </KsUiButton>
        </EmptyPage>
      </KsUiScrollView>
    </SafeAreaView>
  );
}

const unsupportedPathStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colorsRaw['ks-athens-gray-blue'] },
});
