import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  KsUiContainer,
  KsUiHeader,
  KsUiLoader,
  KsUiOffline,
  KsUiScrollView,
  UnexpectedError,
} from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import { spacing } from '@/theme';

import type { DisplayVariant } from '../../displayVariant';
import { blockStyles } from '../styles';

type Props = {
  variant: DisplayVariant;
  title: string;
  subTitle?: string;
  /** Shows in every variant. */
  footer?: ReactNode;
  /** For content that limits its own width in landscape. */
  isFullWidth?: boolean;
  children?: ReactNode;
  testID: string;
};

/** The frame of a club's, a location's or a domain's page. */
export function DetailContainer({ variant, title, subTitle, footer, isFullWidth, children, testID }: Props) {
  const { t } = useTranslation();
  return (
    <KsUiScrollView testID={testID}>
      <KsUiHeader
        title={title}
        titleVariant="h1"
        subTitle={subTitle || undefined}
        subTitleAccessibilityLabel={subTitle}
        modBackButton
        modColorConfig
        {...tID('detail', { testID })}
      />
      <KsUiContainer style={[styles.content, isFullWidth && variant === 'data' && styles.fullWidth]}>
        <KsUiOffline />
        {variant === 'loading' && (
          <View style={[blockStyles.plain, styles.loader]}>
            <KsUiLoader message={t('general.loading')} {...tID('loader', { testID })} />
          </View>
        )}
        {variant === 'error' && <UnexpectedError />}
        {variant === 'data' && children}
        {footer}
      </KsUiContainer>
    </KsUiScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  fullWidth: { maxWidth: '100%' },
  loader: { alignItems: 'center', paddingVertical: spacing['ks-spacing-medium'] },
});
