import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStore } from 'react-redux';

import { KsUiHeader, useFailureToast } from '@/components';
import { useTranslation } from '@/i18n';
import { useValue } from '@/platform/observable';
import { useContactNavigation } from '@/routes/navigation';
import { useIsForeground } from '@/shared/hooks/useIsForeground';
import {
  ChatStatus,
  endChat7368,
  resetChat7368,
  type RootState,
  seeEndOfChat7368,
  useChat7368,
} from '@/store';

import { ChatEnded } from '../components/ChatEnded';
import { KsUiChat } from '../components/KsUiChat';
import { chatConnection } from '../connection';
import { citizen } from '../messages';

export function Chat() {
  const { t } = useTranslation('contact');
  const showFailure = useFailureToast();
  const navigation = useContactNavigation();
  const isFocused = useIsFocused();
  const isForeground = useIsForeground();
  const store = useStore<RootState>();
  const connection = chatConnection(store);
  const isUnreachable = useValue(connection.isUnreachable);
  const chat = useChat7368();
  const hasEnded = chat.chatStatus === ChatStatus.ENDED;

  // No dependencies: any change of the chat may have closed the socket.
  useEffect(() => {
    if (!isFocused) return;
    return connection.open(showFailure);
  });

  useEffect(() => {
    if (isFocused && isForeground && hasEnded) store.dispatch(seeEndOfChat7368());
  }, [isFocused, isForeground, hasEnded, store]);

  function leaveQueue() {
    store.dispatch(resetChat7368());
    navigation.goBack();
  }

  const header = (
    <KsUiHeader
      title={t('chat.header.title')}
      titleAccessibilityLabel={t('chat.header.a11yTitle')}
      titleVariant="h1"
      modBackButton
      modColorConfig
      testID="chat-screen"
    />
  );

  if (hasEnded) return <ChatEnded header={header} messages={chat.messages} />;
  return (
    <KsUiChat
      {...chat}
      isUnreachable={isUnreachable}
      header={header}
      user={citizen}
      onMessageSend={connection.send}
      onPressTerminate={() => store.dispatch(endChat7368())}
      leaveQueue={leaveQueue}
      testID="chat-screen"
    />
  );
}
