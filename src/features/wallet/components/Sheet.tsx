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

import { KsUiContainer, KsUiLink, KsUiModalHeader, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import { colorsRaw, rem, spacing, typography } from '@/theme';

type HeaderProps = {
  title?: string;
  titleLabel?: string;
  titleLines?: number;
  /** The text of the link on the right, which shows with `onDismiss`. */
  dismiss?: 'cancel' | 'close';
  onDismiss?: () => void;
  /** Adds a back link on the left. */
  onBackPress?: () => void;
  testID?: string;
  /** In place of the ids that follow from `testID`. */
  testIDs?: { title?: string; dismiss?: string };
};

/** The top of the wallet's full-screen modals. */
export function SheetHeader(props: HeaderProps) {
  const { title, dismiss = 'cancel', onDismiss, onBackPress, testID, testIDs } = props;
  const { t } = useTranslation();
  const isNarrow = useWindowDimensions().width <= rem(32);
  const link = {
    accessibilityRole: 'button',
    modTextDecoration: false,
    textStyle: isNarrow && styles.small,
  } as const;
  const isCancel = dismiss === 'cancel';
  return (
    <KsUiModalHeader
      headerLeftSize="ks-col--3-12"
      titleSize="ks-col--6-12"
      headerRightSize="ks-col--3-12"
      headerLeft={
        onBackPress && (
          <KsUiLink
            {...link}
            icon="nav-left"
            modIconBefore
            onPress={onBackPress}
            {...tID('back', { testID })}
          >
            {t('general.back.title')}
          </KsUiLink>
        )
      }
      title={
        !!title && (
          <KsUiTitle
            variant="h5"
            align="center"
            modNoSpaceBottom
            numberOfLines={props.titleLines}
            accessibilityLabel={props.titleLabel}
            testID={testIDs?.title ?? testID}
          >
            {title}
          </KsUiTitle>
        )
      }
      headerRight={
        onDismiss && (
          <KsUiLink
            {...link}
            accessibilityLabel={isCancel ? t('general.cancel.a11yLabel') : t('modal.close.a11yLabel')}
            onPress={onDismiss}
            {...(testIDs?.dismiss ? tID(testIDs.dismiss) : tID(dismiss, { testID }))}
          >
            {isCancel ? t('general.cancel.title') : t('modal.close.value')}
          </KsUiLink>
        )
      }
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

/** Holds buttons at the bottom of the room that is left. */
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
