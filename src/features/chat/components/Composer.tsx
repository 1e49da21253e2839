import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiContainer, KsUiIcon, KsUiInputField, Pressable } from '@/components';
import { useTranslation } from '@/i18n';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, rem, spacing } from '@/theme';

type Props = { isEnabled: boolean; onSend: (text: string) => void; testID?: string };

/** The input below the conversation. It keeps its text while it is disabled. */
export function Composer({ isEnabled, onSend, testID }: Props) {
  const { t } = useTranslation('contact');
  const [text, setText] = useState('');
  const isTextLarge = useIsTextLarge();

  function send() {
    if (!isEnabled || !text.trim()) return;
    onSend(text.trim());
    setText('');
  }

  return (
    <View style={styles.toolbar}>
      <KsUiContainer style={styles.row}>
        <View style={styles.input}>
          <KsUiInputField
            value={text}
            onChangeText={setText}
            modDisabled={!isEnabled}
            placeholder={t('chat.system.placeholder')}
            accessibilityLabel={t('chat.system.placeholder')}
            returnKeyType="send"
            submitBehavior="submit"
            onSubmitEditing={send}
            {...tID('chat-composer', { testID })}
          />
        </View>
        <Pressable
          role="button"
          aria-label={t('chat.sendButtonIcon.a11yLabel')}
          disabled={!isEnabled}
          onPress={send}
          style={[styles.send, isTextLarge && styles.narrowSend]}
          {...tID('chat-send', { testID })}
        >
          <KsUiIcon
            name="paperplane"
            size={rem(2.4)}
            color={colors[isEnabled ? 'ks-action-color' : 'ks-disabled-color']}
          />
        </Pressable>
      </KsUiContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  toolbar: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors['ks-border-color'],
    backgroundColor: colorsRaw['ks-athens-gray-blue'],
  },
  row: {
    minHeight: rem(6.5),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing['ks-spacing-small'],
  },
  input: { flex: 1, paddingVertical: spacing['ks-spacing-xsmall'] },
  send: { padding: spacing['ks-spacing-small'] },
  // Leaves the placeholder its room; the icon has grown to the size of a touch target.
  narrowSend: { paddingHorizontal: spacing['ks-spacing-xxsmall'] },
});
