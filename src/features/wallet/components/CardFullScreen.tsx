import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiModalFullScreen } from '@/components';
import { useTranslation } from '@/i18n';
import { restoreBrightness, setFullBrightness } from '@/platform/brightness';
import { useIsForeground } from '@/shared/hooks/useIsForeground';
import { colorsRaw, rem } from '@/theme';

import { CARD_RATIO } from './BarcodeCard';
import { WalletSheetHeader } from './Sheet';

type Props = { title: string; label?: string; isVisible: boolean; onClose: () => void; children: ReactNode };

const testID = 'wallet-digital-wallet-card-detail.large-modal';
const MARGIN = rem(3);

/** A card as large and as bright as the screen allows, for the scanner at a counter. */
export function CardFullScreen({ title, label, isVisible, onClose, children }: Props) {
  const { t } = useTranslation('wallet');
  const [area, setArea] = useState({ width: MARGIN, height: MARGIN });
  // On iOS the brightness would stay up in other apps.
  const isBright = useIsForeground() && isVisible;
  useEffect(() => {
    if (!isBright) return;
    setFullBrightness();
    return restoreBrightness;
  }, [isBright]);

  const longSide = Math.max(area.width, area.height) - MARGIN;
  const shortSide = Math.min(area.width, area.height) - MARGIN;
  const width = Math.min(longSide, shortSide * CARD_RATIO);
  const rotate = area.height > area.width ? '90deg' : '0deg';

  return (
    <KsUiModalFullScreen
      visible={isVisible}
      hidesToasts
      onRequestClose={onClose}
      accessibilityLabel={title}
      testID={testID}
    >
      <WalletSheetHeader
        title={title}
        titleLines={1}
        dismiss="close"
        dismissLabels={{
          label: t('media.detail.largeModal.close.value'),
          a11yLabel: t('media.detail.largeModal.close.a11yLabel'),
        }}
        onDismiss={onClose}
        testID={testID}
      />
      <View style={styles.area} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
        {width > 0 && (
          <View accessible role="img" aria-label={label} style={{ width, transform: [{ rotate }] }}>
            {children}
          </View>
        )}
      </View>
    </KsUiModalFullScreen>
  );
}

const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colorsRaw['ks-athens-gray-blue'],
  },
});
