import { KsUiAlert, KsUiErrorMessage, KsUiLoader, KsUiSpacing } from '@/components';
import { useTranslation } from '@/i18n';
import { type ScreenProps, useAppointmentsNavigation } from '@/routes/navigation';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { useOnFocus } from '@/shared/hooks/useOnFocus';
import { tID } from '@/shared/testId';
import { setDate, setTimeslot, useAppDispatch, useAppointment } from '@/store';

import { useGetTimeslotsQuery } from '../api';
import { AppointmentStepWrapper } from '../components/AppointmentStepWrapper';
import { HourPanels } from '../components/HourPanels';
import { RetryAlert } from '../components/RetryAlert';
import { productIdsOf } from '../products';
import { useRequiredChoice } from '../stepHooks';
import { groupDatePerHour } from '../times';

export function AppointmentStepFour({ testID }: ScreenProps<'step-four'>) {
  const { t } = useTranslation('appointments');
  const dispatch = useAppDispatch();
  const { products, location, date, timeslot } = useAppointment();
  const { isMissing, nextButton } = useRequiredChoice(timeslot, 'step-five');
  const { currentData, isError, isFetching, refetch } = useGetTimeslotsQuery({
    productIds: productIdsOf(products),
    locationId: location?.locationID,
    date,
  });
  const slotsPerHour = groupDatePerHour(currentData);
  const slots = slotsPerHour.flat();
  const stepId = tID('stepFour', { testID });
  useOnFocus(refetch);

  return (
    <AppointmentStepWrapper
      currentStep={4}
      previousStep="step-three"
      headerLabel={t('stepFour.title.value')}
      {...nextButton}
      {...stepId}
    >
      {isError && (
        <RetryAlert
          title={t('stepFour.fetchTimeslotsFailed')}
          onRetry={refetch}
          {...tID('fetchFailed', stepId)}
        />
      )}
      {slots.length === 0 && !isFetching && !isError && <NoTimeslots />}
      {slots.length === 0 && isFetching && <KsUiLoader message={t('common:general.loading')} {...stepId} />}
      {/* Different slots close the panels and clear the selection; a refetch with the same slots changes nothing. */}
      <HourPanels
        key={slots.join()}
        slotsPerHour={slotsPerHour}
        onChoose={(slot) => dispatch(setTimeslot(slot))}
        {...stepId}
      />
      <KsUiSpacing size="small" />
      {isMissing && (
        <KsUiErrorMessage {...tID('required', stepId)}>{t('form.timeslot.required')}</KsUiErrorMessage>
      )}
    </AppointmentStepWrapper>
  );
}

function NoTimeslots() {
  const { t } = useTranslation('appointments');
  const dispatch = useAppDispatch();
  const navigation = useAppointmentsNavigation();
  useAnnounce(t('stepFour.noTimeslotsAvailable.a11yLabel'));

  const chooseAnotherDate = () => {
    navigation.navigate('step-three');
    dispatch(setDate());
  };

  return (
    <KsUiAlert
      variant="warning"
      modHideShadow
      title={t('stepFour.noTimeslotsAvailable.value')}
      accessibilityLabel={t('stepFour.noTimeslotsAvailable.a11yLabel')}
      buttonProps={{
        children: t('stepFour.chooseAnotherDate.value'),
        accessibilityLabel: t('stepFour.chooseAnotherDate.a11yLabel'),
        onPress: chooseAnotherDate,
      }}
    />
  );
}
