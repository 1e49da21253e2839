import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { circle, Pressable } from '@/components';
import { useTranslation } from '@/i18n';
import { Camera, type CameraHandle, hasCamera } from '@/platform/camera';
import { type ScreenProps, useWalletNavigation } from '@/routes/navigation';
import { useIsForeground } from '@/shared/hooks/useIsForeground';
import { colorsRaw, spacing } from '@/theme';

import { WalletLogger } from '../logger';

const CAPTURE_BUTTON_SIZE = 78;

export function WalletDocumentsCamera({ route }: ScreenProps<'wallet-documents-camera'>) {
  const { walletDir } = route.params;
  const { t } = useTranslation('wallet');
  const navigation = useWalletNavigation();
  const camera = useRef<CameraHandle>(null);
  const isCapturing = useRef(false);
  const isFocused = useIsFocused();
  const isForeground = useIsForeground();

  async function takePhoto() {
    if (!camera.current) throw new Error('Camera ref is null!');
    WalletLogger.info('Taking photo...');
    const path = await camera.current.takePhoto();
    if (!path) return;
    WalletLogger.info('Media captured! ', { path });
    if (navigation.isFocused())
      navigation.navigate('wallet-documents-detail', { path, walletDir, isCameraCapture: true });
  }

  async function capture() {
    if (isCapturing.current) return;
    isCapturing.current = true;
    await takePhoto().catch((error: unknown) => WalletLogger.error('Failed to take photo!', error));
    isCapturing.current = false;
  }

  return (
    <View style={styles.page}>
      {hasCamera && isFocused && isForeground && <Camera ref={camera} onError={WalletLogger.error} />}
      <Pressable
        role="button"
        aria-label={t('addModal.addOptions.camera.a11yLabel')}
        onPress={capture}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    backgroundColor: colorsRaw['ks-black'],
  },
  button: {
    ...circle(CAPTURE_BUTTON_SIZE),
    marginBottom: spacing['ks-spacing-small'],
    borderWidth: CAPTURE_BUTTON_SIZE / 10,
    borderColor: colorsRaw['ks-white'],
  },
  pressed: { backgroundColor: colorsRaw['ks-pink'] },
});
