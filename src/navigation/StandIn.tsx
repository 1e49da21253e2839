import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLoginContext } from '@/components/login';
import { KsUiButton, KsUiTitle } from '@/kit/second';
import { useUser } from '@/store';
import { spacing } from '@/theme';

/** A placeholder for a screen that isn't built yet. */
function StandIn({ title, children }: { title: string; children?: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + spacing['ks-spacing-normal'] }]}>
      <KsUiTitle variant="h4">{title}</KsUiTitle>
      {children}
    </ScrollView>
  );
}

export function standIn(title: string) {
  const Named = () => <StandIn title={title} />;
  return () => Named;
}

export function ProfileStandIn() {
  const { isLoggedIn, logout } = useUser();
  const signIn = useLoginContext().ref;
  return (
    <StandIn title="Profiel">
      {isLoggedIn ? (
        <KsUiButton onPress={() => void logout()}>Afmelden</KsUiButton>
      ) : (
        <KsUiButton onPress={() => signIn.current?.showModal()}>Aanmelden</KsUiButton>
      )}
    </StandIn>
  );
}

const styles = StyleSheet.create({
  content: { padding: spacing['ks-spacing-small'], gap: spacing['ks-spacing-small'] },
});
