import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { KsUiContainer } from '@/kit/core';
import { KsUiAlert } from '@/kit/second';
import { openOutside } from '@/shared/openOutside';
import { useApp } from '@/store';
import { colors, spacing } from '@/theme';

/** Offers the newer version that the app store has, until the citizen closes it. */
export function UpdateBanner() {
  const { t } = useTranslation();
  const { appUpdate } = useApp();
  const [isClosed, setIsClosed] = useState(false);
  if (!appUpdate || isClosed) return null;
  return (
    <KsUiContainer style={styles.banner}>
      <KsUiAlert
        variant="info"
        iconProps={{ name: 'hand-hint', color: colors['ks-text-color'] }}
        title={t('update.title.value')}
        accessibilityLabel={t('update.title.a11yLabel')}
        subtitle={t('update.subtitle.value')}
        buttonProps={{
          children: t('update.button.value'),
          accessibilityLabel: t('update.button.a11yLabel'),
          accessibilityRole: 'link',
          onPress: () => void openOutside(appUpdate.url),
        }}
        onPressClose={() => setIsClosed(true)}
      />
    </KsUiContainer>
  );
}

const styles = StyleSheet.create({ banner: { padding: spacing['ks-spacing-small'] } });
