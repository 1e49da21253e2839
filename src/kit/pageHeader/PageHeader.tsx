import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Container } from '@/kit/layout/Container';
import { Title, type TitleProps } from '@/kit/title/Title';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { rem, spacing } from '@/theme';

export type PageHeaderProps = Pick<TitleProps, 'modColorConfig' | 'testID'> & {
  title: string;
  titleAccessibilityLabel?: string;
  titleVariant?: TitleProps['variant'];
  /** Shown only when its accessibility label is given too. */
  subTitle?: string;
  subTitleAccessibilityLabel?: string;
  subTitleVariant?: TitleProps['variant'];
  logo?: ReactNode;
  headerRight?: ReactNode;
  /** For a page with a back button above it. */
  modBackButton?: boolean;
  /** The margin below the title when there is a back button. */
  backButtonSpacing?: number;
  /** The style of the title row. */
  style?: StyleProp<ViewStyle>;
  /** The style of the whole header. */
  wrapperStyle?: StyleProp<ViewStyle>;
};

/** A page's header, in the tenant's colour. */
export function PageHeader(props: PageHeaderProps) {
  const { title, subTitle, subTitleAccessibilityLabel, logo, headerRight, modBackButton } = props;
  const { backButtonSpacing = spacing['ks-spacing-medium'], modColorConfig, testID } = props;
  const { left, right } = useSafeAreaInsets();
  const backgroundColor = useKsUiContext().colors.primary;
  const { fontRegular } = useThemeAwareObject(ksUiTheme.textStyles);
  // Large text needs the full width, so the logo and the button move above and below it.
  const isTextLarge = useIsTextLarge();
  const titleProps = { modNoSpaceBottom: true, modColorConfig, ...tID('header', { testID }) };

  return (
    <View style={[{ backgroundColor, paddingLeft: left, paddingRight: right }, props.wrapperStyle]}>
      <Container>
        <View
          style={[styles.row, props.style, modBackButton && { paddingBottom: backButtonSpacing }]}
          {...tID('header.container', { testID })}
        >
          {logo}
          <View style={isTextLarge ? styles.largeTitles : styles.titles}>
            <Title
              {...titleProps}
              variant={props.titleVariant ?? 'h2'}
              accessibilityLabel={props.titleAccessibilityLabel}
            >
              {title}
            </Title>
            {subTitle && subTitleAccessibilityLabel && (
              <Title
                {...titleProps}
                variant={props.subTitleVariant ?? 'h5'}
                accessibilityLabel={subTitleAccessibilityLabel}
                style={[fontRegular, styles.subTitle]}
              >
                {subTitle}
              </Title>
            )}
          </View>
          {headerRight}
        </View>
      </Container>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing['ks-spacing-xsmall'],
    paddingHorizontal: spacing['ks-spacing-small'],
    paddingBottom: rem(1.8),
  },
  titles: { flex: 1 },
  // As wide as their text, so that the row wraps when they don't fit beside the logo or the button.
  largeTitles: { flexGrow: 1, flexShrink: 1 },
  subTitle: { paddingVertical: spacing['ks-spacing-xsmall'] },
});
