import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  type IconName,
  KsUiContactListItem,
  KsUiContainer,
  KsUiDivider,
  KsUiTitle,
  toIconName,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useContactNavigation } from '@/routes/navigation';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';
import { ChatStatus, useChat7368 } from '@/store';
import { colors, spacing, textStyles } from '@/theme';

import type { Contact, ContactChannel } from '../api';
import { isChatChannel, isEmailChannel, isLinkChannel } from '../channels';
import { channelClosedLabelFn } from '../openingHours';
import { openLink } from '../openLink';
import { KsUiSocials } from './KsUiSocials';
import { contactStyles } from './styles';

const renamedIcons = new Map<string | undefined, IconName>([
  ['call', 'phone'],
  ['chat', 'chat-help'],
  ['screen', 'computer-screen'],
]);

type Props = { data: Contact; onChannelClick?: (type: string) => void; testID?: string };

/** The regional government's contact channels. */
export function KsUiContactKestrian({ data, onChannelClick, testID }: Props) {
  const { t } = useTranslation('contact');
  const navigation = useContactNavigation();
  const now = useNow({ everyMinute: true });
  const { chatStatus, hasSeenEnd } = useChat7368();
  const hasChat = chatStatus !== ChatStatus.NOT_STARTED && !hasSeenEnd;
  const { subject, about, channels, social } = data;
  const id = tID('contact', { testID });

  async function open(channel: ContactChannel) {
    onChannelClick?.(channel.type);
    await openLink(channel.url);
    const params = { backLabel: t('chat.header.back') };
    if (isEmailChannel(channel)) navigation.navigate('contact-form', params);
    if (isChatChannel(channel)) navigation.navigate('chat', params);
  }

  return (
    <View {...tID('contact-container', { testID })}>
      <KsUiContainer style={contactStyles.panels}>
        <View style={contactStyles.panel}>
          <View style={styles.intro}>
            {!!subject && (
              <KsUiTitle variant="h4" modNoSpaceBottom accessibilityLabel={subject} {...id}>
                {subject}
              </KsUiTitle>
            )}
            <Text style={[textStyles['body-small'], styles.about]} {...tID('contact.intro', { testID })}>
              {about}
            </Text>
          </View>
          {channels
            .filter((channel) => !isLinkChannel(channel))
            .map((channel, index) => {
              const { closed, label } = channelClosedLabelFn(channel, now);
              return (
                <Fragment key={index}>
                  <KsUiDivider />
                  <KsUiContactListItem
                    icon={renamedIcons.get(channel.icon) ?? toIconName(channel.icon)}
                    title={channel.name}
                    subtitle={label}
                    isOpenIndicator
                    isOpen={!closed}
                    // Closing time must not cut off a conversation, or its transcript.
                    disabled={closed && !(hasChat && isChatChannel(channel))}
                    a11yRole={channel.url?.startsWith('http') ? 'link' : 'button'}
                    onPress={() => void open(channel)}
                    {...id}
                  />
                </Fragment>
              );
            })}
        </View>
        {social?.description !== undefined && (
          <KsUiSocials title={social.description} socials={social.media} {...id} />
        )}
      </KsUiContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  intro: { paddingTop: spacing['ks-spacing-small'], paddingBottom: spacing['ks-spacing-xsmall'] },
  about: { color: colors['ks-annotation-color'] },
});
