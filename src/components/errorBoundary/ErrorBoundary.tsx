import { Component, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ErrorScreen } from '@/components/errorScreen';
import { useTranslation } from '@/i18n';
import { recordError } from '@/platform/crash';
import { tID } from '@/shared/testId';
import { colorsRaw } from '@/theme';

type Props = { children: ReactNode; onError?: () => void };

/** Replaces children that throw while rendering with the error screen; its retry mounts them again. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    recordError(error);
    this.props.onError?.();
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <Fallback onRetry={() => this.setState({ hasFailed: false })} />;
  }
}

/** For a navigator's `screenLayout`. The header and the tabs stay outside the boundary and keep working. */
export const screenErrorBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary>{children}</ErrorBoundary>
);

function Fallback({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <SafeAreaView role="alert" style={styles.page} {...tID('error-boundary')}>
      <ErrorScreen
        title={t('unexpectedError.title')}
        subTitle={t('unexpectedError.subTitle')}
        ctaLabel={t('unexpectedError.cta.value')}
        ctaA11yLabel={t('unexpectedError.cta.a11yLabel')}
        callback={onRetry}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colorsRaw['ks-white'] } });
