/*
 * Asks for confirmation before the library link is removed, and sends the delete request. The
 * parent owns the visibility: the cancel link, the system's close request and the confirm button
 * all go through `onClose`. Confirming closes the dialog and leaves the screen first, and only
 * then waits for the request, so a failure is reported after the citizen has moved on. The
 * explanation scrolls while the button stays fixed below it.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  HeaderLink,
  KsUiButton,
  KsUiContainer,
  KsUiModalFullScreen,
  KsUiModalHeader,
  KsUiTitle,
  SpokenText,
  useErrorHandlingRedux,
} from '@/components';
import { useTranslation } from '@/i18n';
import { useLibraryNavigation } from '@/routes/navigation';
import { tID } from '@/shared/testId';
import { useDeleteTokenMutation } from '@/store';
import { spacing, textStyles } from '@/theme';

import { Bullets } from './texts';

/**
 * Spread into several elements, so they share one test id; only the body text gets its own suffix.
 */
const id = tID('library.memberships.modal');
const margin = spacing['ks-spacing-small'];

export function DisconnectModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { t } = useTranslation('culture');
  const navigation = useLibraryNavigation();
  // The space under the button is the larger of this inset and `margin`, not their sum. Without an
  // inset the button still keeps the normal margin.
  const { bottom } = useSafeAreaInsets();
  const { handleError } = useErrorHandlingRedux();
  const [deleteToken, { isLoading }] = useDeleteTokenMutation();

  // The request outlives the screen: the cache shows the link as removed at once, and restores it on failure.
  async function disconnect() {
    // A second press during the request would otherwise call `goBack` again and leave one more
    // screen. The mutation's promise resolves with an `error` field instead of rejecting, so no
    // `try` is needed, and `handleError` also runs after a success, then with undefined.
    if (isLoading) return;
    onClose();
    navigation.goBack();
    const { error } = await deleteToken();
    handleError(error, 'library disconnect');
  }

  return (
    <KsUiModalFullScreen
      visible={visible}
      onRequestClose={onClose}
      accessibilityLabel={t('library.memberships.modal.title.a11yLabel')}
      {...id}
    >
      <KsUiModalHeader
        headerRight={
          <HeaderLink
            label={t('library.memberships.modal.cancel.value')}
            a11yLabel={t('library.memberships.modal.cancel.a11yLabel')}
            onPress={onClose}
            {...id}
          />
        }
        {...id}
      />
      <ScrollView>
        <KsUiContainer style={styles.body}>
          <KsUiTitle variant="h2" accessibilityLabel={t('library.memberships.modal.title.a11yLabel')} {...id}>
            {t('library.memberships.modal.title.value')}
          </KsUiTitle>
          <SpokenText
            label={t('library.memberships.modal.body.a11yLabel')}
            style={[textStyles.paragraph, styles.intro]}
            {...tID('body', id)}
          >
            {t('library.memberships.modal.body.value').trimEnd()}
          </SpokenText>
          <Bullets textKey="library.memberships.modal.bullets" {...id} />
        </KsUiContainer>
      </ScrollView>
      <KsUiContainer style={[styles.body, { paddingBottom: Math.max(bottom, margin) }]}>
        <KsUiButton
          modBlock
          modLarge
          status={isLoading ? 'loading' : 'default'}
          accessibilityLabel={t('library.memberships.modal.button.a11yLabel')}
          onPress={disconnect}
          {...id}
        >
          {t('library.memberships.modal.button.value')}
        </KsUiButton>
      </KsUiContainer>
    </KsUiModalFullScreen>
  );
}

const styles = StyleSheet.create({
  body: { padding: margin },
  intro: { marginBottom: spacing['ks-spacing-xsmall'] },
});
