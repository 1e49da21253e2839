import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { KsUiContainer } from '@/kit/core';
import { KsUiButton, KsUiImage, KsUiTitle } from '@/kit/second';
import { Text } from '@/platform/text';
import { colorsRaw, spacing, textStyles } from '@/theme';

type Props = {
  title: string;
  subTitle: string;
  /** The retry button shows only when all three are given. */
  ctaLabel?: string;
  ctaA11yLabel?: string;
  callback?: () => void;
};

/** Replaces content that failed to load. */
export function ErrorScreen({ title, subTitle, ctaLabel, ctaA11yLabel, callback }: Props) {
  // The browser build downloads the picture, which fails offline.
  const [hasPicture, setHasPicture] = useState(true);
  // In landscape the message must stay in view.
  const height = Math.min(250, useWindowDimensions().height * 0.3);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <KsUiContainer style={styles.content}>
        {hasPicture && (
          <KsUiImage
            source={require('../../../assets/images/error.png')}
            contentFit="contain"
            style={[styles.picture, { height }]}
            onError={() => setHasPicture(false)}
          />
        )}
        <View>
          <KsUiTitle variant="h4" accessibilityLabel={title}>
            {title}
          </KsUiTitle>
          <Text style={textStyles.paragraph}>{subTitle}</Text>
        </View>
        {ctaLabel && ctaA11yLabel && callback && (
          <KsUiButton
            variant="secondary"
            status="error"
            modBlock
            modLarge
            accessibilityLabel={ctaA11yLabel}
            onPress={callback}
          >
            {ctaLabel}
          </KsUiButton>
        )}
      </KsUiContainer>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorsRaw['ks-white'] },
  page: { flexGrow: 1 },
  content: { flex: 1, padding: 20, gap: spacing['ks-spacing-normal'] },
  picture: { width: '100%' },
});
