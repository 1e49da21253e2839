/*
 * Asks for confirmation in a full-screen modal and then revokes the consent for the eBox. The
 * state of the mutation drives everything: it selects the intro or the alert, the label of the
 * single footer button and what a press on it does. The owner decides on visibility, and closing
 * also clears the mutation.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  BulletList,
  HeaderLink,
  KsUiAlertFilled,
  KsUiButton,
  KsUiContainer,
  KsUiModalFullScreen,
  KsUiModalHeader,
  KsUiTitle,
} from '@/components';
import { useRevokeConsentMutation } from '@/features/inbox';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { spacing, textStyles } from '@/theme';

export function DisconnectEboxModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { t } = useTranslation('profile');
  const { bottom } = useSafeAreaInsets();
  const [revoke, { isLoading, isError, isSuccess, reset }] = useRevokeConsentMutation();
  // The outcome serves both as the alert's variant and as the end of a translation key: 'error'
  // gives eBox.disconnect.error. It is undefined before and during a request, so a retry brings
  // the intro back until the new result is in.
  const outcome = isError ? 'error' : isSuccess ? 'success' : undefined;
  const result = outcome && t(`eBox.disconnect.${outcome}`);
  useAnnounce(result);

  // The parent keeps this component mounted while it is hidden. Without the reset, the next
  // opening would start with the previous result.
  function close() {
    onClose();
    reset();
  }

  // After success the button closes, and otherwise it starts or retries. A press during a running
  // request is ignored, so no second one starts. The promise can be dropped because the result
  // arrives through the hook.
  function press() {
    if (isSuccess) close();
    else if (!isLoading) void revoke();
  }

  // Used only once there is an outcome, so closeButton here stands for success.
  const button = isError ? 'retryButton' : 'closeButton';
  return (
    <KsUiModalFullScreen
      visible={visible}
      onRequestClose={close}
      accessibilityLabel={t('eBox.disconnect.title.a11yLabel')}
    >
      <KsUiModalHeader
        headerRight={
          <HeaderLink
            label={t('common:general.cancel.title')}
            a11yLabel={t('common:general.cancel.a11yLabel')}
            onPress={close}
          />
        }
      />
      <ScrollView tabIndex={0}>
        <KsUiContainer style={styles.content}>
          <KsUiTitle variant="h2" modNoSpaceBottom accessibilityLabel={t('eBox.disconnect.title.a11yLabel')}>
            {t('eBox.disconnect.title.value')}
          </KsUiTitle>
          {outcome ? (
            <KsUiAlertFilled variant={outcome}>{result}</KsUiAlertFilled>
          ) : (
            <>
              <Text style={textStyles.paragraph}>{t('eBox.disconnect.intro')}</Text>
              <BulletList items={[t('eBox.disconnect.listItems.0'), t('eBox.disconnect.listItems.1')]} />
              <Text style={textStyles.paragraph}>{t('eBox.disconnect.outro')}</Text>
            </>
          )}
        </KsUiContainer>
      </ScrollView>
      <KsUiContainer style={[styles.footer, { paddingBottom: bottom || spacing['ks-spacing-small'] }]}>
        <KsUiButton
          modBlock
          modLarge
          status={isLoading ? 'loading' : undefined}
          accessibilityLabel={t(`eBox.disconnect.${outcome ? button : 'button'}.a11yLabel`)}
          onPress={press}
        >
          {outcome ? t(`eBox.disconnect.${button}.label`) : t('eBox.disconnect.button.value')}
        </KsUiButton>
      </KsUiContainer>
    </KsUiModalFullScreen>
  );
}

const styles = StyleSheet.create({
  content: { padding: spacing['ks-spacing-normal'], gap: spacing['ks-spacing-small'] },
  footer: { paddingHorizontal: spacing['ks-spacing-normal'], paddingTop: spacing['ks-spacing-xsmall'] },
});
