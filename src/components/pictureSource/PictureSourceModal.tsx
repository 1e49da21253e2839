import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { Container } from '@/kit/layout/Container';
import { KsUiButton, KsUiModal, KsUiTitle } from '@/kit/second';
import { tID } from '@/shared/testId';
import { spacing } from '@/theme';

type Props = {
  /** Choosing a source doesn't close the sheet: the parent closes it once it has the picture. */
  showModal: boolean;
  onBackPress: () => void;
  onPressCamera: () => void;
  onPressLibrary: () => void;
  /** Replaces the source buttons, for a next step in the same sheet. */
  children?: ReactNode;
  testID?: string;
};

/** Asks where a photo comes from: the camera or the photo library. */
export function PictureSourceModal(props: Props) {
  const { showModal, onBackPress, onPressCamera, onPressLibrary, children, testID } = props;
  const { t } = useTranslation();
  const id = tID('picture-selector', { testID });
  const title = t('report:details.addPhotos.title.value');
  const button = { variant: 'secondary', modBlock: true, modLarge: true, ...id } as const;
  return (
    <KsUiModal isVisible={showModal} onBackPress={onBackPress} accessibilityLabel={title} {...id}>
      {children || (
        <Container style={styles.content}>
          <KsUiTitle variant="h3" align="center" modNoSpaceBottom {...id}>
            {title}
          </KsUiTitle>
          <KsUiButton
            {...button}
            icon="camera"
            accessibilityLabel={t('general.addOptions.camera.a11yLabel')}
            onPress={onPressCamera}
          >
            {t('general.addOptions.camera.value')}
          </KsUiButton>
          <KsUiButton
            {...button}
            icon="images-copy"
            accessibilityLabel={t('general.addOptions.library.a11yLabel')}
            onPress={onPressLibrary}
          >
            {t('general.addOptions.library.value')}
          </KsUiButton>
        </Container>
      )}
    </KsUiModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: spacing['ks-spacing-normal'], paddingBottom: spacing['ks-spacing-xsmall'] },
});
