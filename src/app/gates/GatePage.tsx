import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type TextKey, useTranslation } from '@/i18n';
import { Paint } from '@/illustrations';
import { KsUiButton, KsUiTitle } from '@/kit/second';
import { Text } from '@/platform/text';
import { hyphen } from '@/platform/text/hyphen';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { spacing, textStyles } from '@/theme';

type GroupWith<Leaf extends string, Key = TextKey> = Key extends `${infer Group}.${Leaf}` ? Group : never;
type LabelledKey = GroupWith<'value'> & GroupWith<'a11yLabel'>;

type TextProps = { id: LabelledKey; values?: Record<string, unknown> };

/** A text and its accessibility label. */
function useText({ id, values }: TextProps) {
  const { t } = useTranslation();
  return { value: t(`${id}.value`, values), a11yLabel: t(`${id}.a11yLabel`, values) };
}

/** The layout of a gate: an illustration, a title, text and at most one button. */
export function GatePage({ title, children }: { title: LabelledKey; children: ReactNode }) {
  const { value, a11yLabel } = useText({ id: title });
  const insets = useSafeAreaInsets();
  return (
    <ScrollView
      style={{ marginTop: insets.top, marginBottom: insets.bottom }}
      contentContainerStyle={styles.content}
    >
      <Paint />
      <KsUiTitle variant="h4" accessibilityLabel={a11yLabel} modNoSpaceBottom {...tID(title)}>
        {value}
      </KsUiTitle>
      {children}
    </ScrollView>
  );
}

export function GateText(props: TextProps) {
  const { value, a11yLabel } = useText(props);
  return (
    <Text aria-label={a11yLabel} style={textStyles.paragraph} {...tID(props.id)}>
      {/* A word of twenty letters is wider than a phone with large text. */}
      {hyphen(value, 16)}
    </Text>
  );
}

/** A button that opens the download page of the newer app. */
export function GateLink({ id, url, variant }: { id: LabelledKey; url: string; variant?: 'secondary' }) {
  const { value, a11yLabel } = useText({ id });
  return (
    <View style={styles.link}>
      <KsUiButton
        variant={variant}
        accessibilityRole="link"
        accessibilityLabel={a11yLabel}
        modBlock
        modLarge
        onPress={() => void openOutside(url)}
        {...tID(id)}
      >
        {value}
      </KsUiButton>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: spacing['ks-spacing-small'], padding: spacing['ks-spacing-small'] },
  link: { marginTop: spacing['ks-spacing-small'] },
});
