/*
 * Offers testers a column of buttons that either run a tool at once or open a modal. A single
 * state value picks the modal from a table, so no two are open together, and closing one unmounts
 * it along with its unsaved input. The resets take their handlers from `useResets`, which keeps
 * the order of their steps out of this screen.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { KsUiContainer, KsUiScrollView, TenantChangeModal } from '@/components';
import { shareText } from '@/platform/share';
import { useDeviceToken, useUser } from '@/store';
import { spacing } from '@/theme';

import { DebugButton } from '../components/controls';
import { DebugLogger } from '../logger';
import { ConfigOverridesModal } from '../modals/ConfigOverridesModal';
import { DebugWebviewModal } from '../modals/DebugWebviewModal';
import { FontScalePixelRatioModal } from '../modals/FontScalePixelRatioModal';
import { FunctionalServicesModal } from '../modals/FunctionalServicesModal';
import { ImageQualityModal } from '../modals/ImageQualityModal';
import { RecycleNotificationsModal } from '../modals/RecycleNotificationsModal';
import { useResets } from '../useResets';

/**
 * Every component here has to work with `onClose` as its only prop, because the screen passes
 * nothing else. A new modal needs an entry here and a button below; the type of `modalId` follows
 * from the keys.
 */
const modals = {
  fontScaling: FontScalePixelRatioModal,
  tenant: TenantChangeModal,
  functionalServices: FunctionalServicesModal,
  recycling: RecycleNotificationsModal,
  imageQuality: ImageQualityModal,
  configOverrides: ConfigOverridesModal,
  debugWebview: DebugWebviewModal,
};

/** Tools for testers. Its texts are not in the catalogue, so no tenant can override them. */
export function DebugScreen() {
  // Undefined means that no modal is open, which is also the initial state.
  const [modalId, setModalId] = useState<keyof typeof modals>();
  const { login } = useUser();
  // An object from which `shareTokens` takes only the values, so that its keys stay out of the
  // shared text.
  const { deviceTokens } = useDeviceToken();
  const reset = useResets();
  // The capital matters: JSX reads a lower-case tag as the name of a built-in element and not as a
  // variable.
  const Modal = modalId && modals[modalId];

  // The keys are national register numbers.
  const shareTokens = () =>
    shareText({ message: JSON.stringify(Object.values(deviceTokens), null, 2) }).catch((error: unknown) =>
      DebugLogger.error('Error sharing the device tokens', error),
    );

  // The modal exists only while an id is set. Its `onClose` clears the id, and that unmounting is
  // what hides it.
  return (
    <KsUiScrollView>
      <KsUiContainer style={styles.buttons}>
        <DebugButton label="Font Scale & Pixel Ratio" onPress={() => setModalId('fontScaling')} />
        <DebugButton label="Login (Alle methodes)" accessibilityLabel="Login" onPress={() => login()} />
        <DebugButton label="Override config" onPress={() => setModalId('configOverrides')} />
        <DebugButton label="Debug webview" onPress={() => setModalId('debugWebview')} />
        <DebugButton label="Verander Tenant" onPress={() => setModalId('tenant')} />
        <DebugButton label="Verander Functional Services" onPress={() => setModalId('functionalServices')} />
        <DebugButton label="Recycle Notifications" onPress={() => setModalId('recycling')} />
        <DebugButton label="Image quality" onPress={() => setModalId('imageQuality')} />
        <DebugButton label="Deel devicetoken" onPress={shareTokens} />
        <DebugButton label="Leeg lokale API Cache" onPress={reset.emptyCache} />
        <DebugButton label="Reset Modals" onPress={reset.modals} />
        <DebugButton label="Reset Onboarding" onPress={reset.onboarding} />
        <DebugButton label="Reset Galdrum" onPress={reset.galdrum} />
        <DebugButton label="Reset to default" onPress={reset.toDefault} />
      </KsUiContainer>
      {Modal && <Modal onClose={() => setModalId(undefined)} />}
    </KsUiScrollView>
  );
}

const styles = StyleSheet.create({
  buttons: { padding: spacing['ks-spacing-normal'], gap: spacing['ks-spacing-normal'] },
});
