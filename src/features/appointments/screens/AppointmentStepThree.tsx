import { parseISO } from 'date-fns/parseISO';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { circle, KsUiCalendar, KsUiErrorMessage, KsUiLoader, KsUiSpacing } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import type { ScreenProps } from '@/routes/navigation';
import { WEEK_DAYS } from '@/shared/dates';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';
import { setDate, useAppDispatch, useAppointment } from '@/store';
import { colors, rem, spacing, textStyles } from '@/theme';

import { AppointmentStepWrapper } from '../components/AppointmentStepWrapper';
import { RetryAlert } from '../components/RetryAlert';
import { useRequiredChoice } from '../stepHooks';
import { useAvailableDays } from '../useAvailableDays';

export function AppointmentStepThree({ testID }: ScreenProps<'step-three'>) {
  const { t } = useTranslation('appointments');
  const dispatch = useAppDispatch();
  const { date } = useAppointment();
  const { isMissing, nextButton } = useRequiredChoice(date, 'step-four');
  const now = useNow();
  const [view, setView] = useState({ month: now.getMonth(), year: now.getFullYear() });
  const { days, hasFailed, isFetching, retry } = useAvailableDays(view);
  const stepId = tID('stepThree', { testID });

  return (
    <AppointmentStepWrapper
      currentStep={3}
      previousStep="step-two"
      headerLabel={t('stepThree.title.value')}
      {...nextButton}
      {...stepId}
    >
      {hasFailed ? (
        <RetryAlert
          title={t('stepThree.fetchAvailabilitiesFailed')}
          onRetry={retry}
          {...tID('fetchFailed', stepId)}
        />
      ) : (
        <>
          <KsUiCalendar
            {...view}
            active={date ? parseISO(date) : undefined}
            highlighted={days}
            translatedDays={WEEK_DAYS}
            onViewChange={setView}
            onChange={(day, { isHighlighted }) => isHighlighted && dispatch(setDate(day))}
          />
          <View style={styles.legend}>
            <View style={styles.dot} />
            <Text style={[textStyles.paragraph, styles.legendText]}>{t('stepThree.availableDays')}</Text>
          </View>
        </>
      )}
      {isFetching && (
        <>
          <KsUiSpacing size="small" />
          <KsUiLoader message={t('common:general.loading')} {...stepId} />
        </>
      )}
      {isMissing && (
        <KsUiErrorMessage {...tID('required', stepId)}>{t('form.date.required')}</KsUiErrorMessage>
      )}
    </AppointmentStepWrapper>
  );
}

const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['ks-spacing-xsmall'],
    marginVertical: spacing['ks-spacing-small'],
  },
  dot: { ...circle(rem(1.6)), backgroundColor: colors['ks-action-color-30'] },
  legendText: { flex: 1 },
});
