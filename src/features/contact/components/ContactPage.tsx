import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiHeader, KsUiLoader, KsUiOffline, KsUiScrollView, UnexpectedError } from '@/components';
import { useTranslation } from '@/i18n';
import { colorsRaw, spacing } from '@/theme';

import type { ContactsState } from '../useContacts';

type Props = {
  title: string;
  a11yTitle: string;
  modBackButton?: boolean;
  state: ContactsState;
  onRetry: () => void;
  /** Shown in the state "data". */
  children: ReactNode;
  testID: string;
};

/** The frame of the screens that load a contact list. */
export function ContactPage({ title, a11yTitle, modBackButton, state, onRetry, children, testID }: Props) {
  const { t } = useTranslation();
  return (
    <KsUiScrollView>
      <KsUiHeader
        title={title}
        titleAccessibilityLabel={a11yTitle}
        titleVariant="h1"
        modColorConfig
        modBackButton={modBackButton}
        testID={testID}
      />
      <KsUiOffline />
      {state === 'data' && children}
      {state === 'loading' && (
        <View style={[styles.area, styles.loading]}>
          <KsUiLoader message={t('general.loading')} testID="kestrian" />
        </View>
      )}
      {state === 'error' && (
        <View style={styles.area}>
          <UnexpectedError onRetry={onRetry} />
        </View>
      )}
    </KsUiScrollView>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, backgroundColor: colorsRaw['ks-white'] },
  loading: { justifyContent: 'center', padding: spacing['ks-spacing-medium'] },
});
