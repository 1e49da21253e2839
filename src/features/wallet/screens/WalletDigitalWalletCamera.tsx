import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { barcodeKinds, KsUiAlert, KsUiButton, KsUiContainer, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { Camera, hasCamera, type Scan } from '@/platform/camera';
import { type ScreenProps, useWalletNavigation } from '@/routes/navigation';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { useIsForeground } from '@/shared/hooks/useIsForeground';
import { useOnFocus } from '@/shared/hooks/useOnFocus';
import type { WalletCardRecord } from '@/shared/records/wallet';
import { DIGITAL_WALLET } from '@/shared/wallet';
import { colorsRaw, spacing } from '@/theme';

import { CardPhotoChooser } from '../components/CardPhotoChooser';
import { ScannerOverlay } from '../components/ScannerOverlay';
import { WalletLogger } from '../logger';

/** The stored format by the camera's name for it. Only what the wallet can draw again is scanned. */
const formats = new Map<string, string>(
  Object.entries(barcodeKinds).map(([format, { scannerName }]) => [scannerName, format]),
);

const NO_CAMERA = 'iOS simulator does not support camera, please test on a real device.';

/** The first step of adding a card: scan its code, or take photos of it. */
export function WalletDigitalWalletCamera({ route }: ScreenProps<'wallet-digital-wallet-camera'>) {
  const { cardType, walletDir } = route.params;
  const { t } = useTranslation('wallet');
  const navigation = useWalletNavigation();
  const [isChoosing, chooser] = useBoolean();
  const isFocused = useIsFocused();
  const isForeground = useIsForeground();
  // The photo picker needs the camera for itself.
  const isScanning = isFocused && isForeground && !isChoosing;

  // The camera reports several more reads before the editor has the focus.
  const hasScanned = useRef(false);
  useOnFocus(() => {
    hasScanned.current = false;
  });

  const edit = (card: WalletCardRecord) =>
    navigation.navigate('wallet-digital-wallet-card-editor', { cardType, title: '', ...card });

  function onScan({ type, data }: Scan) {
    const format = formats.get(type);
    if (hasScanned.current || !format || !data) return;
    hasScanned.current = true;
    // Without the content, which can be a register number.
    WalletLogger.info('Barcode captured! ', { type });
    edit({ format, barcode: data, usesBarcode: true });
  }

  return (
    <ScrollView contentContainerStyle={styles.page}>
      {hasCamera ? (
        <View style={styles.camera}>
          {isScanning && (
            <Camera scanner={{ types: [...formats.keys()], onScan }} onError={WalletLogger.error} />
          )}
          <ScannerOverlay isActive={isScanning} />
        </View>
      ) : (
        <KsUiAlert variant="error" title={`👷 ${NO_CAMERA}`} accessibilityLabel={NO_CAMERA} />
      )}
      {walletDir === DIGITAL_WALLET && (
        <KsUiContainer style={styles.photoRoute}>
          <KsUiTitle variant="h6" align="center" modNoSpaceBottom>
            {t('media.add.noBarcode.value')}
          </KsUiTitle>
          <KsUiButton variant="secondary" modBlock modLarge onPress={chooser.on}>
            {t('media.add.addFromPicture.value')}
          </KsUiButton>
        </KsUiContainer>
      )}
      <CardPhotoChooser
        isVisible={isChoosing}
        onClose={chooser.off}
        onDone={(images) => edit({ usesBarcode: false, images })}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: colorsRaw['ks-athens-gray-blue'] },
  camera: { flexGrow: 1, overflow: 'hidden', backgroundColor: colorsRaw['ks-black'] },
  photoRoute: {
    gap: spacing['ks-spacing-xsmall'],
    paddingHorizontal: spacing['ks-spacing-small'],
    paddingVertical: spacing['ks-spacing-normal'],
  },
});
