/*
 * Holds the text blocks that the library screens and dialogs share: a link out of the app, the
 * privacy sentence and a bullet list. Their wording comes from the `culture` translations, while
 * the addresses of the privacy links come from the settings.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { BulletList, KsUiLink } from '@/components';
import { sites } from '@/config/settings';
import { type TextKey, Trans, useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { textStyles } from '@/theme';

type LinkProps = { label: string; onPress: () => unknown; fontSize?: number; children?: ReactNode };

/** An inline link that leaves the app. Inside `Trans` it gets its text from there. */
export const OutsideLink = ({
  label,
  onPress,
  fontSize = textStyles.paragraph.fontSize,
  children,
}: LinkProps) => (
  <KsUiLink
    modInline
    icon="external"
    modIconAfter
    iconSize={fontSize}
    textStyle={{ fontSize }}
    accessibilityLabel={label}
    onPress={onPress}
  >
    {children}
  </KsUiLink>
);

export function PrivacyPolicy({ style, testID }: { style: StyleProp<TextStyle>; testID?: string }) {
  const { t } = useTranslation('culture');
  // The links are made without children, because `Trans` fills in their text. It matches them to
  // the tags in the sentence by position, so their order in the array must follow the translation.
  // The icon takes its size from the flattened style; a style without a font size gives undefined,
  // and the link then falls back to the paragraph size.
  const link = (label: string, site: string) => (
    <OutsideLink
      label={label}
      fontSize={StyleSheet.flatten(style)?.fontSize}
      onPress={() => openOutside(`https://${site}`)}
    />
  );
  return (
    <Text style={style} {...tID('privacy-policy', { testID })}>
      <Trans
        i18nKey="culture:privacy.value"
        components={[
          link(t('privacy.cultureConnect'), sites.libraryNetwork),
          link(t('privacy.privacyPolicy'), sites.libraryPrivacy),
        ]}
      />
    </Text>
  );
}

/** A bullet list from the catalogue, whose length a tenant can override. */
export function Bullets({ textKey, testID }: { textKey: TextKey<'culture'>; testID?: string }) {
  const { t } = useTranslation('culture');
  // While the app shows text keys, this is the key.
  const entries = t<{ value: string }[] | string>(textKey, { returnObjects: true });
  // A plain string becomes a list of one item, so the component can render either result.
  return (
    <BulletList
      items={Array.isArray(entries) ? entries.map(({ value }) => value) : [entries]}
      testID={testID}
    />
  );
}
