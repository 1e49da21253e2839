import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button, type ButtonProps } from '@/kit/button/Button';
import { ksUiTheme, useThemeAwareObject } from '@/kit/context';
import { Divider } from '@/kit/divider/Divider';
import { Container } from '@/kit/layout/Container';
import { OfflineNotice } from '@/kit/offlineNotice/OfflineNotice';
import { KeyboardAwareScrollView } from '@/kit/scrollView/KeyboardAwareScrollView';
import { Spacing } from '@/kit/spacing/Spacing';
import { Title } from '@/kit/title/Title';
import { KeyboardStickyView } from '@/platform/keyboard';
import { Text } from '@/platform/text';
import { useConnectionContext } from '@/shared/connection';
import { tID } from '@/shared/testId';
import { rem, spacing } from '@/theme';

const texts = {
  steps: 'Stap [currentStep] van [amountOfSteps]',
  offlineTitle: 'geen verbinding',
  offlineSubtitle: 'kijk je internetverbinding na',
  offlineA11yLabel: 'geen verbinding',
};

export type WizardProps = {
  children?: ReactNode;
  currentStep: number;
  amountOfSteps?: number;
  headerLabel?: string;
  translations?: Partial<typeof texts>;
  buttonVisibility?: boolean;
  /** Without it there is no button. */
  buttonOnPress?: ButtonProps['onPress'];
  buttonLabel?: string;
  buttonA11yLabel?: string;
  buttonA11yHint?: string;
  buttonDisabled?: boolean;
  buttonLoading?: boolean;
  buttonFont?: ButtonProps['textFont'];
  stepLineStyle?: 'body-small' | 'body-xsmall';
  /** The button scrolls with the content instead of being fixed at the bottom. */
  modButtonScrolls?: boolean;
};

/** One step of a multi-step form. The parent handles the navigation between steps. */
export function Wizard(props: WizardProps) {
  const { currentStep, amountOfSteps, headerLabel, buttonVisibility = true, modButtonScrolls } = props;
  const { offline } = useConnectionContext();
  const { bottom } = useSafeAreaInsets();
  const stepLineStyle = useThemeAwareObject(ksUiTheme.textStyles)[props.stepLineStyle ?? 'body-small'];
  const { steps, offlineTitle, offlineSubtitle, offlineA11yLabel } = { ...texts, ...props.translations };
  const footer = buttonVisibility && props.buttonOnPress && <Footer {...props} />;

  return (
    <View style={styles.page}>
      <OfflineNotice
        offline={offline}
        title={offlineTitle}
        subtitle={offlineSubtitle}
        accessibilityLabel={offlineA11yLabel}
      />
      <SafeAreaView edges={['bottom']} style={styles.page}>
        <KeyboardAwareScrollView
          keyboardShouldPersistTaps="handled"
          bottomOffset={rem(12)}
          contentContainerStyle={styles.scrolled}
        >
          <Container style={styles.content}>
            <Text style={[stepLineStyle, styles.stepLine]} {...tID('step-wrapper.step-title')}>
              {steps
                .replace('[currentStep]', `${currentStep}`)
                .replace('[amountOfSteps]', `${amountOfSteps || ''}`)}
            </Text>
            <Title variant="h4" {...tID('step-wrapper')}>
              {headerLabel}
            </Title>
            <Spacing size="xxsmall" />
            <Divider />
            <View style={styles.children}>{props.children}</View>
          </Container>
          {modButtonScrolls && footer}
        </KeyboardAwareScrollView>
        {!modButtonScrolls && <KeyboardStickyView offset={{ opened: bottom }}>{footer}</KeyboardStickyView>}
      </SafeAreaView>
    </View>
  );
}

function Footer(props: WizardProps) {
  return (
    <View style={styles.footer}>
      <Divider />
      <Container style={styles.button}>
        <Button
          modBlock
          modLarge
          modDisabled={props.buttonDisabled}
          status={props.buttonLoading ? 'loading' : 'default'}
          textFont={props.buttonFont}
          accessibilityLabel={props.buttonA11yLabel}
          accessibilityHint={props.buttonA11yHint}
          onPress={props.buttonOnPress}
          {...tID('step-wrapper')}
        >
          {props.buttonLabel}
        </Button>
      </Container>
    </View>
  );
}

const white = ksUiTheme.colorsRaw['ks-white'];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  scrolled: { flexGrow: 1 },
  content: { flexGrow: 1, padding: spacing['ks-spacing-small'] },
  stepLine: {
    paddingBottom: spacing['ks-spacing-xxsmall'],
    color: ksUiTheme.colorsRaw['ks-bluey-gray'],
  },
  children: { flexGrow: 1, paddingTop: rem(2.8) },
  footer: { backgroundColor: white },
  button: { padding: spacing['ks-spacing-xsmall'] },
});
