import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiAlert, KsUiContainer, KsUiMark, KsUiScrollView, useToast } from '@/components';
import { useTranslation } from '@/i18n';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import type { ChatMessage } from '@/shared/records/chat';
import { colorsRaw, spacing } from '@/theme';

import { saveTranscript } from '../transcript';

export function ChatEnded({ header, messages }: { header: ReactNode; messages: ChatMessage[] }) {
  const { t } = useTranslation('contact');
  const toast = useToast();
  useAnnounce(t('chat.ended.title.a11yLabel'));

  const download = () =>
    saveTranscript(messages).then(
      () => toast.show(t('chat.ended.downloadSuccess'), { type: 'success' }),
      () => toast.show(t('chat.ended.downloadError'), { type: 'warning' }),
    );
  const mark = {
    variant: 'success',
    textFont: 'regular',
    accessibilityLabel: t('chat.ended.a11ySubtitle'),
  } as const;

  return (
    <KsUiScrollView contentContainerStyle={styles.page} testID="chat-screen.ended">
      {header}
      <KsUiContainer style={styles.content}>
        <KsUiAlert
          variant="success"
          modHideShadow
          title={t('chat.ended.title.value')}
          accessibilityLabel={t('chat.ended.title.a11yLabel')}
          subSection={
            <View style={styles.sentence}>
              <KsUiMark {...mark}>{t('chat.ended.subtitle')}</KsUiMark>
              <KsUiMark {...mark} isLink modHideExternal onPress={download}>
                {` ${t('chat.ended.download')}`}
              </KsUiMark>
            </View>
          }
        />
      </KsUiContainer>
    </KsUiScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorsRaw['ks-white'] },
  content: { padding: spacing['ks-spacing-small'] },
  sentence: { flexDirection: 'row', flexWrap: 'wrap' },
});
