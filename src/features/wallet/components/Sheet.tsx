import type { ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KsUiContainer, SheetHeader, useBackLink } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import { colorsRaw, rem, spacing, typography } from '@/theme';

type HeaderProps = {
  title?: string;
  titleLabel?: string;
  titleLines?: number;
  /** The text of the link on the right, which shows with `onDismiss`. */
  dismiss?: 'cancel' | 'close';
  /** Overrides the link's text. */
  dismissLabels?: { label: string; a11yLabel: string };
  onDismiss?: () => void;
  /** Adds a back link on the left. */
  onBackPress?: () => void;
  testID?: string;
  /** Overrides the ids derived from `testID`. */
  testIDs?: { title?: string; dismiss?: string };
};

/** The header of the wallet's full-screen modals. */
export function WalletSheetHeader(props: HeaderProps) {
  const { title, dismiss = 'cancel', onDismiss, onBackPress, testID, testIDs } = props;
  const { t } = useTranslation();
  const back = useBackLink();
  const textStyle = useWindowDimensions().width <= rem(32) && styles.small;
  const dismissLabels =
    props.dismissLabels ??
    (dismiss === 'cancel'
      ? { label: t('general.cancel.title'), a11yLabel: t('general.cancel.a11yLabel') }
      : { label: t('modal.close.value'), a11yLabel: t('modal.close.a11yLabel') });
  const dismissId = testIDs?.dismiss ? tID(testIDs.dismiss) : tID(dismiss, { testID });
  return (
    <SheetHeader
      title={title}
      titleProps={{
        numberOfLines: props.titleLines,
        accessibilityLabel: props.titleLabel,
        testID: testIDs?.title ?? testID,
      }}
      left={onBackPress && { ...back, textStyle, onPress: onBackPress, ...tID('back', { testID }) }}
      right={onDismiss && { ...dismissLabels, textStyle, onPress: onDismiss, ...dismissId }}
      {...tID('header', { testID })}
    />
  );
}

type BodyProps = { children: ReactNode; isGrey?: boolean; style?: StyleProp<ViewStyle> };

export function SheetBody({ children, isGrey, style }: BodyProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={isGrey ? styles.grey : styles.white}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom }}
    >
      <KsUiContainer style={[styles.body, style]}>{children}</KsUiContainer>
    </ScrollView>
  );
}

/** Pushes buttons to the bottom of the remaining space. */
export const SheetFooter = ({ children }: { children: ReactNode }) => (
  <View style={styles.footer}>{children}</View>
);

const styles = StyleSheet.create({
  small: { fontSize: typography['ks-xxs-font-size'] },
  white: { backgroundColor: colorsRaw['ks-white'] },
  grey: { backgroundColor: colorsRaw['ks-athens-gray-blue'] },
  body: { flexGrow: 1, padding: spacing['ks-spacing-small'] },
  footer: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    gap: spacing['ks-spacing-xsmall'],
    paddingTop: spacing['ks-spacing-normal'],
  },
});
