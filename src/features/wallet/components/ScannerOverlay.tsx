import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { KsUiIcon, KsUiMark, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { colorsRaw, rem, rgba, spacing } from '@/theme';

const HINT_DELAY = 15_000;
const shade = rgba(colorsRaw['ks-black'], 0.5);
const opening = 'M34 2H341a14 14 0 0 1 14 14V202a14 14 0 0 1-14 14H34a14 14 0 0 1-14-14V16A14 14 0 0 1 34 2Z';

/** Darkens the camera's view around a frame for the card, and points to the photo button after a while. */
export function ScannerOverlay({ isActive }: { isActive: boolean }) {
  const { t } = useTranslation('wallet');
  const isLandscape = useIsLandscape();
  const [hasHint, setHasHint] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasHint(true), HINT_DELAY);
    return () => clearTimeout(timer);
  }, []);
  useAnnounce(hasHint && isActive && t('media.add.alert.a11yLabel'));

  return (
    <View style={walletCameraStyles.overlay}>
      {hasHint && (
        <View style={walletCameraStyles.alertContainer}>
          <View style={walletCameraStyles.alertInnerContainer}>
            <KsUiIcon name="hand-hint" size={rem(1.6)} />
            <View style={walletCameraStyles.hintText}>
              <KsUiMark
                variant="accent"
                textFont="regular"
                accessibilityLabel={t('media.add.alert.a11yLabel')}
              >
                {t('media.add.alert.title')}
              </KsUiMark>
            </View>
          </View>
        </View>
      )}
      <View style={walletCameraStyles.top}>
        <KsUiTitle variant="h5" align="center" modNoSpaceBottom style={walletCameraStyles.title}>
          {t('media.add.title.value')}
        </KsUiTitle>
      </View>
      <View aria-hidden style={walletCameraStyles.row}>
        <View style={walletCameraStyles.frameFill} />
        <View style={[walletCameraStyles.cardFrame, { width: isLandscape ? '50%' : '100%' }]}>
          <Svg width="100%" height="100%" viewBox="0 0 375 218" preserveAspectRatio="none">
            <Path d={`M0 0H375V218H0Z${opening}`} fill={shade} fillRule="evenodd" />
            <Path d={opening} fill="none" stroke={colorsRaw['ks-white']} strokeWidth={3} />
          </Svg>
        </View>
        <View style={walletCameraStyles.frameFill} />
      </View>
      <View style={walletCameraStyles.bottom} />
    </View>
  );
}

const walletCameraStyles = StyleSheet.create({
  overlay: { flexGrow: 1, pointerEvents: 'none' },
  alertContainer: { padding: spacing['ks-spacing-xsmall'], backgroundColor: shade },
  alertInnerContainer: {
    flexDirection: 'row',
    gap: spacing['ks-spacing-xsmall'],
    padding: spacing['ks-spacing-small'],
    backgroundColor: colorsRaw['ks-white'],
  },
  hintText: { flex: 1 },
  top: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    padding: spacing['ks-spacing-small'],
    backgroundColor: shade,
  },
  title: { color: colorsRaw['ks-white'] },
  row: { flexDirection: 'row' },
  frameFill: { flex: 1, backgroundColor: shade },
  cardFrame: { aspectRatio: 375 / 218 },
  bottom: { height: rem(2), backgroundColor: shade },
});
