import { type ReactNode, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { ConnectionAlert, KsUiAlert, KsUiContainer, KsUiLink, KsUiLoader, KsUiOffline } from '@/components';
import { useTranslation } from '@/i18n';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { Text } from '@/platform/text';
import { useConnectionContext } from '@/shared/connection';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import type { ChatMessage } from '@/shared/records/chat';
import { tID } from '@/shared/testId';
import { ChatStatus, ConnectionStatus } from '@/store';
import { colorsRaw, rem, spacing, textStyles } from '@/theme';

import { oldestFirst } from '../messages';
import { getSubtitleByPlaceInQueue } from '../queueSubtitle';
import { Composer } from './Composer';

type Props = {
  /** Scrolls with the conversation, to free up space when the keyboard is open or the text is large. */
  header?: ReactNode;
  messages: ChatMessage[];
  user: ChatMessage['user'];
  status: ConnectionStatus;
  /** The last attempt to connect has failed. */
  isUnreachable: boolean;
  chatStatus: ChatStatus;
  isTyping: boolean;
  placeInQueue?: number;
  onMessageSend: (message: ChatMessage) => void;
  onPressTerminate: () => void;
  leaveQueue: () => void;
  testID?: string;
};

const newMessage = (text: string, user: ChatMessage['user'], now = Date.now()): ChatMessage => ({
  _id: now,
  text,
  createdAt: now,
  user,
});

export function KsUiChat(props: Props) {
  const { user, testID } = props;
  const { t } = useTranslation('contact');
  const list = useRef<ScrollViewInstance>(null);
  const messages = oldestFirst(props.messages);
  const isOwn = (message: ChatMessage) => message.user._id === user._id;
  const canType = props.status === ConnectionStatus.CONNECTED;
  const { offline } = useConnectionContext();
  const latest = props.messages.at(-1);
  useAnnounce(latest && !isOwn(latest) && latest.text);
  const showLatest = () => list.current?.scrollToEnd({ animated: false });

  return (
    <KeyboardAvoidingView style={styles.frame} {...tID('chat-container', { testID })}>
      <ScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={showLatest}
        onLayout={showLatest}
        {...tID('chat-component', { testID })}
      >
        {props.header}
        <KsUiContainer style={styles.conversation}>
          <Text style={[textStyles['body-xsmall'], styles.intro]}>{t('chat.system.intro')}</Text>
          {messages.map((message, index) => (
            // An id is a timestamp, which two messages can share.
            <View
              key={index}
              style={[styles.bubble, isOwn(message) ? styles.own : styles.other]}
              {...tID('chat-message', { testID })}
            >
              <Text selectable style={[textStyles.paragraph, isOwn(message) && styles.ownText]}>
                {message.text}
              </Text>
            </View>
          ))}
          {props.chatStatus === ChatStatus.WAITING && <OnHold {...props} />}
          <View style={styles.footer} {...tID('chat-footer', { testID })}>
            <View>{props.isTyping && <KsUiLoader />}</View>
            {messages.length > 0 && (
              <KsUiLink
                accessibilityRole="button"
                accessibilityLabel={t('chat.endChat.a11yLabel')}
                onPress={props.onPressTerminate}
              >
                {t('chat.endChat.label')}
              </KsUiLink>
            )}
          </View>
        </KsUiContainer>
        <KsUiOffline modNoTopSpacing />
        {props.isUnreachable && !canType && !offline && <ConnectionAlert />}
      </ScrollView>
      <Composer
        isEnabled={canType}
        onSend={(text) => props.onMessageSend(newMessage(text, user))}
        testID={testID}
      />
    </KeyboardAvoidingView>
  );
}

function OnHold({ placeInQueue, leaveQueue }: Pick<Props, 'placeInQueue' | 'leaveQueue'>) {
  const { t } = useTranslation('contact');
  const subtitle = getSubtitleByPlaceInQueue(placeInQueue);
  useAnnounce(subtitle);
  return (
    <View style={styles.onHold}>
      <KsUiAlert
        variant="warning"
        modHideShadow
        title={t('chat.onHold.title')}
        subtitle={subtitle}
        accessibilityLabel={t('chat.onHold.a11yLabel')}
        linkProps={{
          children: t('chat.onHold.link.label'),
          accessibilityLabel: t('chat.onHold.link.a11yLabel'),
          accessibilityRole: 'button',
          onPress: leaveQueue,
        }}
      />
      <KsUiLoader />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: colorsRaw['ks-white'] },
  conversation: { padding: spacing['ks-spacing-small'], gap: spacing['ks-spacing-xsmall'] },
  intro: {
    textAlign: 'center',
    color: colorsRaw['ks-pale-sky'],
    marginBottom: spacing['ks-spacing-xxsmall'],
  },
  bubble: {
    maxWidth: rem(31.5),
    borderRadius: rem(1.5),
    paddingVertical: spacing['ks-spacing-xsmall'],
    paddingHorizontal: spacing['ks-spacing-small'],
  },
  own: {
    alignSelf: 'flex-end',
    marginLeft: spacing['ks-spacing-medium'],
    backgroundColor: colorsRaw['ks-pale-sky'],
  },
  ownText: { color: colorsRaw['ks-white'] },
  other: {
    alignSelf: 'flex-start',
    marginRight: spacing['ks-spacing-medium'],
    backgroundColor: colorsRaw['ks-athens-gray-blue'],
  },
  onHold: { gap: spacing['ks-spacing-small'], marginTop: spacing['ks-spacing-xxsmall'] },
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
});
