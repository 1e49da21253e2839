import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiButton, KsUiContainer, KsUiIcon, KsUiPictureSelectorModal } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import type { WalletCardPhoto } from '@/shared/records/wallet';
import { rem, spacing, textStyles } from '@/theme';

import { WalletLogger } from '../logger';
import { openPickerOrCamera, type PhotoSource } from '../openPickerOrCamera';

type Props = { isVisible: boolean; onClose: () => void; onDone: (photos: WalletCardPhoto[]) => void };

/** Asks for photos of a card's front and, optionally, its back. Closing it keeps the photos taken so far. */
export function CardPhotoChooser({ isVisible, onClose, onDone }: Props) {
  const { t } = useTranslation('wallet');
  const [first, setFirst] = useState<WalletCardPhoto>();
  const [isAsking, setIsAsking] = useState(false);
  const question = t('media.add.addAdditionalPicture.title.value');
  useAnnounce(isAsking && question);

  function finish(photos: WalletCardPhoto[]) {
    setFirst(undefined);
    setIsAsking(false);
    onClose();
    onDone(photos);
  }

  async function take(source: PhotoSource) {
    const photo = await openPickerOrCamera(source);
    if (!photo)
      return WalletLogger.info('onPress addFromPicture err', 'Camera was closed before taking a photo');
    if (first) return finish([first, photo]);
    setFirst(photo);
    setIsAsking(true);
  }

  return (
    <KsUiPictureSelectorModal
      showModal={isVisible}
      onBackPress={onClose}
      onPressCamera={() => take('camera')}
      onPressLibrary={() => take('library')}
    >
      {isAsking && first && (
        <KsUiContainer style={styles.question}>
          <View style={styles.icon}>
            <KsUiIcon name="images-copy" size={rem(3.2)} />
          </View>
          <Text style={[textStyles.body, textStyles.textCenter]}>{question}</Text>
          <KsUiButton modBlock modLarge onPress={() => setIsAsking(false)}>
            {t('media.add.addAdditionalPicture.confirm.value')}
          </KsUiButton>
          <KsUiButton variant="secondary" modBlock modLarge onPress={() => finish([first])}>
            {t('media.add.addAdditionalPicture.cancel.value')}
          </KsUiButton>
        </KsUiContainer>
      )}
    </KsUiPictureSelectorModal>
  );
}

const styles = StyleSheet.create({
  question: { gap: spacing['ks-spacing-normal'], paddingBottom: spacing['ks-spacing-xsmall'] },
  icon: { alignItems: 'center' },
});
