import { StyleSheet, View } from 'react-native';

import { KsUiImage, KsUiTitle } from '@/components';
import config, { isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { closeWindowsThen } from '@/platform/windows';
import { navigationRef, openRoute } from '@/routes/openRoute';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { tID } from '@/shared/testId';
import { spacing, textStyles } from '@/theme';

import { ButtonPair } from '../components/ButtonPair';
import { Page, pageStyles } from '../components/Page';
import { PageButton } from '../components/PageButton';

const picture: number = isKestria()
  ? require('../../../../assets/images/service-vouchers-kestrian.png')
  : require('../../../../assets/images/service-vouchers-local.png');

/** Offers the service vouchers, in the onboarding or later in a gate. */
export function ServiceVouchers({ onComplete }: { onComplete: () => void }) {
  const { t } = useTranslation('onboarding');
  const isLandscape = useIsLandscape();
  const isTextLarge = useIsTextLarge();
  const testId = tID('onboarding-service-vouchers');

  const discover = () => {
    const openPage = openRoute('webview-embed-sdk', {
      url: `${config.WEB_URL}/app/themas/u-en-uw-gezin/dienstencheques?token={token}`,
      ssoName: 'cvt-webview',
      backLabel: t('serviceVouchers.backLabel'),
    });
    onComplete();
    // By then the tabs have replaced this screen, whose own navigation object is gone with it.
    requestAnimationFrame(() => closeWindowsThen(() => navigationRef.dispatch(openPage)));
  };

  return (
    <Page
      isFooterPinned
      footer={
        <ButtonPair isRow={isLandscape}>
          <PageButton
            accessibilityLabel={t('serviceVouchers.buttonPrimary.a11yLabel')}
            onPress={discover}
            {...testId}
          >
            {t('serviceVouchers.buttonPrimary.label')}
          </PageButton>
          <PageButton
            variant="secondary"
            accessibilityLabel={t('serviceVouchers.buttonSecondary.a11yLabel')}
            onPress={() => onComplete()}
            {...testId}
          >
            {t('serviceVouchers.buttonSecondary.label')}
          </PageButton>
        </ButtonPair>
      }
    >
      <View
        style={[pageStyles.centered, styles.picture, (isLandscape || isTextLarge) && styles.smallPicture]}
      >
        <KsUiImage source={picture} contentFit="contain" />
      </View>
      <KsUiTitle accessibilityLabel={t('serviceVouchers.title.a11yLabel')} {...testId}>
        {t('serviceVouchers.title.value')}
      </KsUiTitle>
      <Text style={textStyles.paragraph} {...testId}>
        {t('serviceVouchers.body')}
      </Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  picture: { width: 240, height: 240, marginBottom: spacing['ks-spacing-small'] },
  smallPicture: { width: 120, height: 120 },
});
