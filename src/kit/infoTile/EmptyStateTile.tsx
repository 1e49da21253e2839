import type { ReactNode } from 'react';
import { type Role, StyleSheet, View } from 'react-native';

import { Pressable } from '@/kit/base/Pressable';
import { SpokenText } from '@/kit/base/SpokenText';
import { ksUiTheme, useThemeAwareObject } from '@/kit/context';
import { Link, type LinkProps } from '@/kit/link/Link';
import { Text } from '@/platform/text';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

const { colorsRaw, spacing, textStyles } = ksUiTheme;

export type EmptyStateTileProps = SubtitleProps & {
  title?: string;
  accessibilityLabelTitle?: string;
  illustration?: ReactNode;
  /** Overlays the illustration's top right corner. */
  illustrationAddon?: ReactNode;
  /** Custom content below the texts. */
  subSection?: ReactNode;
  /** The picture beside the texts, or above them. */
  orientation?: 'horizontal' | 'vertical';
};

/** The empty state of a list, as a tile. */
export function EmptyStateTile(props: EmptyStateTileProps) {
  const { title, illustration, illustrationAddon, subSection, orientation, testID, ...subtitle } = props;
  const text = useThemeAwareObject(textStyles);
  const isVertical = orientation === 'vertical';
  // With large text, long words don't fit beside the picture.
  const isTextLarge = useIsTextLarge();
  return (
    <View
      style={[styles.box, isTextLarge && styles.stacked, isVertical && styles.vertical]}
      {...tID('info-tile.empty', { testID })}
    >
      {!!illustration && (
        <View aria-hidden style={[styles.illustration, (isVertical || isTextLarge) && styles.above]}>
          {illustration}
          {!!illustrationAddon && (
            <View style={styles.addon} {...tID('info-tile.illustration', { testID })}>
              {illustrationAddon}
            </View>
          )}
        </View>
      )}
      <View style={isTextLarge && !isVertical ? undefined : styles.texts}>
        {title && (
          <SpokenText
            label={props.accessibilityLabelTitle}
            style={text['body-small']}
            {...tID('info-tile.title', { testID })}
          >
            {title}
          </SpokenText>
        )}
        <Subtitle {...subtitle} testID={testID} />
        {subSection}
      </View>
    </View>
  );
}

type SubtitleProps = {
  /** A string, or text nodes with inline links. */
  subtitle?: ReactNode;
  accessibilityLabelSubtitle?: string;
  onSubtitlePress?: () => void;
  /** The subtitle contains a part styled as a link, and is pressable as a whole. */
  hasNestedLink?: boolean;
  accessibilityRole?: Role;
  linkLook?: Pick<LinkProps, 'modTextDecoration' | 'textStyle'>;
  testID?: string;
};

function Subtitle({ subtitle, accessibilityLabelSubtitle: label, onSubtitlePress, ...props }: SubtitleProps) {
  const { hasNestedLink, accessibilityRole, linkLook, testID } = props;
  const textStyle = [useThemeAwareObject(textStyles)['body-xsmall'], styles.subtitle];
  const testId = tID('info-tile.subtitle', { testID });
  if (!subtitle) return null;
  if (!onSubtitlePress) {
    return (
      // A label would hide the nested links from screen readers.
      <SpokenText label={typeof subtitle === 'string' ? label : undefined} style={textStyle} {...testId}>
        {subtitle}
      </SpokenText>
    );
  }
  if (hasNestedLink) {
    return (
      <Pressable
        role={accessibilityRole ?? 'button'}
        aria-label={label}
        onPress={onSubtitlePress}
        {...testId}
      >
        <Text style={textStyle}>{subtitle}</Text>
      </Pressable>
    );
  }
  return (
    <Link
      {...linkLook}
      textStyle={[linkLook?.textStyle, styles.subtitle]}
      accessibilityLabel={label}
      accessibilityRole={accessibilityRole}
      onPress={onSubtitlePress}
      {...testId}
    >
      {subtitle}
    </Link>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing['ks-spacing-small'],
    backgroundColor: colorsRaw['ks-athens-gray-blue'],
  },
  stacked: { flexDirection: 'column', alignItems: 'stretch' },
  vertical: { flexGrow: 1, flexDirection: 'column', alignItems: 'flex-start', padding: 0 },
  illustration: { alignSelf: 'flex-start', marginRight: spacing['ks-spacing-normal'] },
  above: { marginBottom: spacing['ks-spacing-normal'] },
  addon: { position: 'absolute', top: 0, right: -5 },
  texts: { flex: 1 },
  subtitle: { lineHeight: 20 },
});
