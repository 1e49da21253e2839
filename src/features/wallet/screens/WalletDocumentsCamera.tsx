import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Camera, type CameraHandle, hasCamera } from '@/platform/camera';
import { type ScreenProps, useWalletNavigation } from '@/routes/navigation';
import { useIsForeground } from '@/shared/hooks/useIsForeground';
import { colorsRaw, spacing } from '@/theme';

import { CaptureButton } from '../components/CaptureButton';
import { WalletLogger } from '../logger';

export function WalletDocumentsCamera({ route }: ScreenProps<'wallet-documents-camera'>) {
  const { walletDir } = route.params;
  const navigation = useWalletNavigation();
  const camera = useRef<CameraHandle>(null);
  const isFocused = useIsFocused();
  const isForeground = useIsForeground();

  function showPhoto(path: string) {
    WalletLogger.info('Media captured! ', { path });
    navigation.navigate('wallet-documents-detail', { path, walletDir, isCameraCapture: true });
  }

  return (
    <View style={styles.page}>
      {hasCamera && isFocused && isForeground && <Camera ref={camera} onError={WalletLogger.error} />}
      <CaptureButton camera={camera} onMediaCaptured={showPhoto} style={styles.captureButton} />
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
  captureButton: { marginBottom: spacing['ks-spacing-small'] },
});
