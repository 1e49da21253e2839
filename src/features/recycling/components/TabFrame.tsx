import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorScreen, KsUiContainer, useAnnounce } from '@/components';
import { useTranslation } from '@/i18n';
import { colorsRaw } from '@/theme';

import type { useCollections } from '../useCollections';

type Props = { request: ReturnType<typeof useCollections>; children: ReactNode };

/** A tab of the calendar page. A failed request replaces its content. */
export function TabFrame({ request: { isError, isUnavailable, refetch }, children }: Props) {
  const { t } = useTranslation();
  const hasFailed = isError && !isUnavailable;
  useAnnounce(hasFailed && t('unexpectedError.title'));
  return (
    <View style={styles.tab}>
      {hasFailed && (
        <ErrorScreen
          title={t('unexpectedError.title')}
          subTitle={t('unexpectedError.subTitle')}
          ctaLabel={t('unexpectedError.cta.value')}
          ctaA11yLabel={t('unexpectedError.cta.a11yLabel')}
          callback={() => void refetch()}
        />
      )}
      {!isError && <KsUiContainer style={styles.tab}>{children}</KsUiContainer>}
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1, backgroundColor: colorsRaw['ks-white'] } });
