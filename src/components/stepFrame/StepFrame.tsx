import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { useTranslation } from '@/i18n';
import { SecondTopBarButton } from '@/kit/topBar/second';
import { SecondWizard } from '@/kit/wizard/second';
import { announce } from '@/platform/display';
import { useOnFocus } from '@/shared/hooks/useOnFocus';

import { askToCancel, type CancelQuestion } from './askToCancel';

/** Counted from where the gesture activates. */
const SWIPE_DISTANCE = 50;

export type StepFrameProps = Omit<ComponentProps<typeof SecondWizard>, 'buttonOnPress'> & {
  /** The title in the stack's header. */
  headerTitle: string;
  buttonOnPress?: () => void;
  /** Asked before the flow is cancelled. */
  cancelQuestion: CancelQuestion;
  /** Runs once the question is confirmed. Without it, the step has no "Annuleren". */
  onCancel?: () => void;
  /** Replaces the stack's back button with a "Terug" button that calls this. */
  onBack?: () => void;
  /**
   * A swipe to the left calls `buttonOnPress`, also while the button is disabled, so that the step can say what is
   * missing. A swipe to the right calls `onBack`, or else asks to cancel.
   */
  swipeable?: boolean;
  testID?: string;
};

/** One step of a flow in a stack: the step page, with the title and a cancel button in the header. */
export function StepFrame(props: StepFrameProps) {
  const { headerTitle, cancelQuestion, onCancel, onBack, swipeable = false, testID, ...step } = props;
  const { t } = useTranslation();
  const navigation = useNavigation();

  const ask = onCancel && (() => askToCancel(cancelQuestion, onCancel));

  // The header reads the same at every step.
  useOnFocus(() => announce(`${t('general.step.title.a11yLabel', step)}, ${step.headerLabel}`));

  useLayoutEffect(() => {
    const backButton = () => (
      <SecondTopBarButton a11yLabel={t('general.back.a11yLabel')} onPress={() => onBack?.()}>
        {t('general.back.title')}
      </SecondTopBarButton>
    );
    const cancelButton = () => (
      <SecondTopBarButton a11yLabel={t('general.cancel.a11yLabel')} onPress={ask}>
        {t('general.cancel.title')}
      </SecondTopBarButton>
    );
    navigation.setOptions({
      title: headerTitle,
      headerLeft: onBack && backButton,
      headerRight: ask && cancelButton,
    });
  });

  const swipe = Gesture.Pan()
    .enabled(swipeable && !step.buttonLoading)
    .runOnJS(true)
    .activeOffsetX([-30, 30])
    .failOffsetY([-20, 20])
    .onEnd(({ translationX }, isCompleted) => {
      if (!isCompleted || Math.abs(translationX) < SWIPE_DISTANCE) return;
      if (translationX > 0) (onBack ?? ask)?.();
      else if (step.buttonVisibility !== false) step.buttonOnPress?.();
    });

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y" userSelect="auto">
      <View collapsable={false} style={styles.frame} testID={testID}>
        <SecondWizard {...step} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
