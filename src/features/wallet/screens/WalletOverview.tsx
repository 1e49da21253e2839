import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { KsUiHeader, KsUiScrollView, RoundButton, useToast } from '@/components';
import { useTranslation } from '@/i18n';
import { useWalletNavigation } from '@/routes/navigation';
import { tID } from '@/shared/testId';
import { useServiceVouchers } from '@/store';
import { colorsRaw, spacing } from '@/theme';

import { AddItemModal } from '../add/AddItemModal';
import type { AddSection } from '../add/OptionsOverview';
import { BiometricsModal } from '../lock/BiometricsModal';
import { WalletLocked, WalletLockRequired, WalletUnavailable } from '../lock/LockViews';
import { useWalletLock } from '../lock/useWalletLock';
import { useWalletThemes } from '../tiles/useWalletThemes';
import { WalletTheme } from '../tiles/WalletTheme';
import { WalletServiceVouchers } from '../vouchers/WalletServiceVouchers';

const testID = 'wallet-overview';

const Divider = () => <View style={styles.divider} />;

export function WalletOverview() {
  const { t } = useTranslation('wallet');
  const navigation = useWalletNavigation();
  const toast = useToast();
  const isFocused = useIsFocused();
  const page = useRef<ScrollViewInstance>(null);
  useScrollToTop(page);

  const lock = useWalletLock();
  // With large text or in landscape, the citizen has scrolled down to the unlock button.
  useEffect(() => void page.current?.scrollTo({ y: 0, animated: false }), [lock.view]);
  const { digitalWallet, certificates, documents } = useWalletThemes();
  const hasVouchers = useServiceVouchers().enabled;
  const hasFiles = !!(certificates.tiles?.length || documents.tiles?.length);
  const hasContent = hasVouchers || hasFiles || !!digitalWallet.tiles?.length;

  // The section stays set after closing, so that the sheet doesn't change during its animation.
  const [adding, setAdding] = useState({ isVisible: false, section: 'overview' as AddSection });
  const add = (section: AddSection) => setAdding({ isVisible: true, section });
  const back = { backLabel: t('header.value') };

  function showUitPas() {
    digitalWallet.reload();
    toast.show(t('uitpas:addSuccess.value'), { type: 'success' });
  }

  return (
    <>
      <KsUiScrollView ref={page} testID={testID}>
        <KsUiHeader
          title={t('header.value')}
          titleVariant="h1"
          modColorConfig
          headerRight={
            lock.hasUnlockedWallet && (
              <View style={styles.add}>
                <RoundButton
                  icon="plus"
                  accessibilityLabel={t('header.iconButton.a11yLabel')}
                  onPress={() => add('overview')}
                  {...tID('add-button', { testID })}
                />
              </View>
            )
          }
          testID={testID}
        />
        {lock.view === 'unavailable' && <WalletUnavailable />}
        {lock.view === 'firstUse' && <WalletLocked onPressUnlock={lock.startFirstUse} />}
        {lock.view === 'lockRequired' && <WalletLockRequired onPressOpenSettings={lock.openSettings} />}
        {lock.view === 'locked' && <WalletLocked onPressUnlock={lock.unlock} />}
        {lock.view === 'unlocked' && (
          <View style={styles.content}>
            <WalletTheme
              variant="digitalWallet"
              list={digitalWallet}
              onPressEmpty={() => add('digital-wallet')}
              onPressSeeAll={() => navigation.navigate('wallet-digital-wallet-overview', back)}
            />
            <Divider />
            {hasVouchers && <WalletServiceVouchers />}
            {hasVouchers && hasFiles && <Divider />}
            <WalletTheme
              variant="certificates"
              list={certificates}
              onPressEmpty={() => navigation.navigate('attest-overview')}
              onPressSeeAll={() => navigation.navigate('wallet-attests-overview', back)}
            />
            <Divider />
            <WalletTheme
              variant="documents"
              list={documents}
              onPressEmpty={() => add('documents')}
              onPressSeeAll={() => navigation.navigate('wallet-documents-overview', back)}
            />
          </View>
        )}
      </KsUiScrollView>
      <AddItemModal
        {...adding}
        hasAddedUitPasCard={!!digitalWallet.tiles?.some(({ cardType }) => cardType === 'uitpas')}
        onBackPress={() => setAdding({ ...adding, isVisible: false })}
        onUitPasFetched={showUitPas}
      />
      <BiometricsModal
        isVisible={isFocused && hasContent && lock.isFirstUse}
        variant={lock.firstUseVariant}
        onBackPress={lock.skipFirstUse}
        onLockPress={lock.startFirstUse}
        onSettingsPress={lock.openSettings}
        {...tID('biometrics-modal', { testID })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // The touch target is higher than the title, and must not move it when it appears.
  add: { margin: -spacing['ks-spacing-xsmall'], marginRight: -spacing['ks-spacing-xxsmall'], marginLeft: 0 },
  content: { flexGrow: 1, backgroundColor: colorsRaw['ks-white'] },
  divider: { height: spacing['ks-spacing-xsmall'], backgroundColor: colorsRaw['ks-athens-gray-blue'] },
});
