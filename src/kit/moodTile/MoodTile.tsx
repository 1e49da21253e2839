import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import type { IconName } from '@/kit/icon';
import { MoodIndicator } from '@/kit/mood/MoodIndicator';
import { Text } from '@/platform/text';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

const { colorsRaw, spacing, textStyles } = ksUiTheme;

type Props = { icon?: IconName; title?: string; subtitle?: string; footer?: ReactNode; testID?: string };

/** A mood indicator with a short description. */
export function MoodTile({ icon, title, subtitle, footer, testID }: Props) {
  const text = useThemeAwareObject(textStyles);
  const color = useKsUiContext().themeAwareColors['ks-action-color'];
  // With large text a single line would be mostly cut off.
  const numberOfLines = useIsTextLarge() ? undefined : 1;
  return (
    <View style={styles.tile} {...tID('checkbox-tile.container', { testID })}>
      <MoodIndicator size="small" icon={icon} />
      <View style={styles.texts}>
        <Text numberOfLines={numberOfLines} style={[text['body-small'], { color }]}>
          {title}
        </Text>
        <Text numberOfLines={numberOfLines} style={text['body-xsmall']}>
          {subtitle}
        </Text>
        {!!footer && <View style={styles.footer}>{footer}</View>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing['ks-spacing-small'],
    padding: spacing['ks-spacing-small'],
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colorsRaw['ks-mischka'],
    backgroundColor: colorsRaw['ks-white'],
  },
  texts: { flex: 1 },
  footer: { marginTop: spacing['ks-spacing-small'] },
});
