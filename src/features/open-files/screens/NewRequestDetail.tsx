import { StyleSheet, View } from 'react-native';

import {
  KsUiButton,
  KsUiContainer,
  KsUiDivider,
  KsUiLink,
  KsUiOffline,
  KsUiScrollView,
  KsUiSpacing,
  KsUiTitle,
  KsUiTypography,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { type ScreenProps, useAppNavigation } from '@/routes/navigation';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { colorsRaw, spacing, textStyles } from '@/theme';

import { type ServiceRequest, useGetRequestFormsQuery } from '../api';
import { Loading, Warning } from '../components/notices';
import { styles } from '../components/styles';
import { findRequest, providerName } from '../requestFilter';

export function NewRequestDetail({ route }: ScreenProps<'new-request-detail'>) {
  const params = route.params ?? {};
  const { t } = useTranslation('openFiles');
  const { currentData = [], isFetching } = useGetRequestFormsQuery();
  const request = findRequest(currentData, params);

  function content() {
    if (request) return <Details request={request} municipalityName={params.selectedMunicipalityName} />;
    if (isFetching) return <Loading message={t('common:general.loading')} />;
    return (
      <Warning
        title={t('errorBlock.header.title')}
        accessibilityLabel={t('errorBlock.header.a11yLabel')}
        {...tID('open-files.new-request.detail.error')}
      />
    );
  }

  return (
    <KsUiScrollView {...tID('open-files.new-request.detail')}>
      <KsUiContainer>
        <KsUiOffline />
      </KsUiContainer>
      <View style={styles.panel}>{content()}</View>
    </KsUiScrollView>
  );
}

function Details({ request, municipalityName }: { request: ServiceRequest; municipalityName?: string }) {
  const { t } = useTranslation('openFiles');
  const navigation = useAppNavigation();
  const { embed, fallback, moreInfo } = request.links ?? {};

  function openServiceRequestWebview() {
    if (embed) {
      // The form replaces this screen, so that going back from it returns to the list.
      const backLabel = t('newRequest.title.value');
      navigation.replace('webview-service-request', { serviceRequest: request, backLabel });
    } else if (fallback) void openOutside(fallback);
  }

  return (
    <KsUiContainer style={styles.padded}>
      <KsUiTitle modNoSpaceBottom>{request.title}</KsUiTitle>
      <Text
        style={[textStyles.body, textStyles.fontRegular, newRequestDetailStyles.subtitle]}
        {...tID('open-files.new-request.detail.subtitle')}
      >
        {providerName(request, municipalityName)}
      </Text>
      <KsUiDivider verticalSpacing="small" />
      {!!request.description && <KsUiTypography source={{ html: request.description }} />}
      <KsUiSpacing size="medium" />
      {!!(embed || fallback) && (
        <KsUiButton
          modBlock
          modLarge
          icon={embed ? undefined : 'external'}
          iconPosition="after"
          accessibilityRole={embed ? 'button' : 'link'}
          accessibilityLabel={t('newRequest.requestButton.a11yLabel')}
          accessibilityHint={t('common:general.opensExternal')}
          onPress={openServiceRequestWebview}
        >
          {t('newRequest.requestButton.value')}
        </KsUiButton>
      )}
      {!!moreInfo && (
        <View style={newRequestDetailStyles.moreInfo}>
          <KsUiLink
            icon="external"
            modIconAfter
            accessibilityLabel={t('common:general.moreInfo.a11yLabel')}
            onPress={() => openOutside(moreInfo)}
          >
            {t('common:general.moreInfo.value')}
          </KsUiLink>
        </View>
      )}
    </KsUiContainer>
  );
}

const newRequestDetailStyles = StyleSheet.create({
  subtitle: { marginTop: spacing['ks-spacing-xxsmall'], color: colorsRaw['ks-pale-sky'] },
  moreInfo: { flexDirection: 'row', justifyContent: 'center', marginTop: spacing['ks-spacing-small'] },
});
