import { useState } from 'react';
import { View } from 'react-native';

import { KsUiAlert, KsUiButton, KsUiContainer, KsUiMark } from '@/components';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/routes/navigation';
import { useAnnounce } from '@/shared/hooks/useAnnounce';

import { PdfLogger } from '../logger';
import { styles } from './styles';

export function SaveBar({ onSave }: { onSave: () => Promise<void> }) {
  const { t } = useTranslation('wallet');
  const navigation = useAppNavigation();
  const [status, setStatus] = useState<'default' | 'loading' | 'success' | 'error'>('default');
  useAnnounce(status === 'success' && t('pdf.alert.success.a11yLabel'));
  useAnnounce(status === 'error' && t('common:badConnection.subTitle'));

  function save() {
    if (status === 'loading') return;
    setStatus('loading');
    onSave().then(
      () => setStatus('success'),
      (error: unknown) => {
        PdfLogger.error('Could not save the document:', error);
        setStatus('error');
      },
    );
  }

  return (
    <View style={styles.buttonContainer}>
      <KsUiContainer>
        {status === 'success' ? (
          <KsUiAlert
            variant="success"
            modHideShadow
            title={t('pdf.alert.success.value')}
            accessibilityLabel={t('pdf.alert.success.a11yLabel')}
            subSection={
              <KsUiMark
                variant="success"
                textFont="regular"
                isLink
                modHideExternal
                accessibilityRole="button"
                accessibilityLabel={t('pdf.alert.success.link.a11yLabel')}
                onPress={() => navigation.navigate('wallet', { screen: 'wallet-overview' })}
                testID="pdf.success.link"
              >
                {t('pdf.alert.success.link.value')}
              </KsUiMark>
            }
            testID="pdf.success"
          />
        ) : (
          <KsUiButton
            modBlock
            modLarge
            status={status}
            accessibilityLabel={t('pdf.button.save.a11yLabel')}
            onPress={save}
            testID="pdf.save"
          >
            {t('pdf.button.save.value')}
          </KsUiButton>
        )}
      </KsUiContainer>
    </View>
  );
}
