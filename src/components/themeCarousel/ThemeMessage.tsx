/*
 * Shows the tenant's message about the themes with an icon and, if its action is complete, a link
 * inside the sentence. The text is prepared twice: once for the screen, with a marker where the
 * link goes, and once as a spoken label, with the link's own label filled in. Without a message it
 * renders nothing.
 */
import { StyleSheet, View } from 'react-native';

import { useMessageAction } from '@/components/hooks';
import { useTranslation } from '@/i18n';
import { KsUiIcon } from '@/kit/core';
import { KsUiLink, KsUiMark } from '@/kit/second';
import { MessageActionType } from '@/shared/enums';
import { useMessages } from '@/store';
import { colors, spacing } from '@/theme';

/** Matches the link placeholder in a message, with the adjacent punctuation. */
const linkPlace = /(\S*)\{action\}(\S*)/;

/** The tenant's message about the themes. */
export function ThemeMessage() {
  const { t } = useTranslation();
  const { themeInfoMessage } = useMessages();
  const carryOut = useMessageAction();
  const { message, action } = themeInfoMessage ?? {};
  if (!message) return null;

  const hasLink = !!action?.label && !!action.url;
  // A link without a place goes at the end: "Er zijn verkiezingen." becomes "Er zijn verkiezingen.
  // {action}".
  const text = hasLink && !message.includes('{action}') ? `${message} {action}` : message;
  // For "Zie {action}." before is empty and after is ".". Both are rendered together with the
  // link, so the full stop stays attached to it.
  const [, before = '', after = ''] = linkPlace.exec(text) ?? [];
  const isExternal = action?.type === MessageActionType.EXTERNAL;
  const link = hasLink && (
    <>
      {before}
      <KsUiLink
        modInline
        accessibilityRole={isExternal ? 'link' : 'button'}
        accessibilityLabel={action.label}
        accessibilityHint={isExternal ? t('general.opensExternal') : undefined}
        onPress={() => carryOut(action)}
      >
        {action.label}
      </KsUiLink>
      {after}
    </>
  );

  // The replacements are functions, so that a $ in a label or message is not read as a replacement
  // pattern. Without a usable link the placeholder disappears and the punctuation around it stays.
  return (
    <View style={styles.row}>
      <KsUiIcon name="info-circle" size={20} color={colors['ks-alt-text-color']} />
      <KsUiMark
        variant="naked"
        textFont="regular"
        accessibilityLabel={text.replace('{action}', () => (hasLink ? action.label! : ''))}
        inlineLink={link}
        style={styles.text}
      >
        {text.replace(linkPlace, () => (hasLink ? '{{link}}' : before + after))}
      </KsUiMark>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spacing['ks-spacing-small'],
    marginTop: spacing['ks-spacing-small'],
    paddingHorizontal: spacing['ks-spacing-small'],
  },
  text: { flex: 1 },
});
