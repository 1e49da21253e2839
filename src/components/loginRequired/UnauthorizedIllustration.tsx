import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { KsUiLoginModal, type KsUiLoginModalHandle } from '@/components/login';
import { useTranslation } from '@/i18n';
import { UnAuthorized } from '@/illustrations';
import { KsUiButton, KsUiSpacing, KsUiTitle } from '@/kit/second';
import { Text } from '@/platform/text';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { tID } from '@/shared/testId';
import { colorsRaw, spacing, textStyles } from '@/theme';

type Props = { onSuccess?: () => unknown; testID?: string };

/** Replaces a page that needs a session after a failed sign-in. */
export function UnauthorizedIllustration({ onSuccess, testID }: Props) {
  const { t } = useTranslation();
  const modal = useRef<KsUiLoginModalHandle>(null);
  const isLandscape = useIsLandscape();
  const id = tID('unauthorized', { testID });
  return (
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <UnAuthorized style={styles.picture} />
        <KsUiTitle variant="h4" accessibilityLabel={t('errorLogin.title')} {...id}>
          {t('errorLogin.title')}
        </KsUiTitle>
        <Text style={textStyles.paragraph} {...tID('unauthorized.body', { testID })}>
          {t('errorLogin.body')}
        </Text>
        <KsUiSpacing size="medium" />
        <KsUiButton
          variant="secondary"
          modBlock
          modLarge={!isLandscape}
          accessibilityLabel={t('errorLogin.button.a11yLabel')}
          onPress={() => modal.current?.showModal()}
          {...id}
        >
          {t('errorLogin.button.label')}
        </KsUiButton>
      </ScrollView>
      {/* The page already says that it failed. */}
      <KsUiLoginModal ref={modal} onSuccess={onSuccess} onError={() => {}} {...id} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorsRaw['ks-athens-gray-blue'] },
  content: { padding: spacing['ks-spacing-small'] },
  picture: { marginBottom: spacing['ks-spacing-small'] },
});
