import { StyleSheet, View } from 'react-native';

import { KsUiErrorMessage, KsUiLoader, KsUiRadioTile } from '@/components';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routes/navigation';
import { formatLocation } from '@/shared/formatLocation';
import { useOnFocus } from '@/shared/hooks/useOnFocus';
import { tID } from '@/shared/testId';
import { setLocation, useAppDispatch, useAppointment } from '@/store';
import { spacing } from '@/theme';

import { useGetLocationsQuery } from '../api';
import { AppointmentStepWrapper } from '../components/AppointmentStepWrapper';
import { RetryAlert } from '../components/RetryAlert';
import { productIdsOf } from '../products';
import { useRequiredChoice } from '../stepHooks';

export function AppointmentStepTwo({ testID }: ScreenProps<'step-two'>) {
  const { t } = useTranslation('appointments');
  const dispatch = useAppDispatch();
  const { products, location: chosen } = useAppointment();
  const { isMissing, nextButton } = useRequiredChoice(chosen, 'step-three');
  const query = useGetLocationsQuery({ productIds: productIdsOf(products) });
  const { currentData: locations = [], isError, isFetching, refetch } = query;
  const isEmpty = locations.length === 0;
  const stepId = tID('stepTwo', { testID });
  useOnFocus(refetch);

  return (
    <AppointmentStepWrapper
      currentStep={2}
      previousStep="step-one"
      headerLabel={t('stepTwo.title.value')}
      {...nextButton}
      testID={testID}
    >
      {isError && (
        <RetryAlert
          title={t('stepTwo.fetchLocationsFailed')}
          onRetry={refetch}
          {...tID('fetchFailed', stepId)}
        />
      )}
      {isEmpty && isFetching && <KsUiLoader message={t('common:general.loading')} {...stepId} />}
      {!isEmpty && (
        <View role="radiogroup" aria-label={t('stepTwo.title.a11yLabel')} style={styles.locations}>
          {locations.map((location) => {
            const address = formatLocation(location);
            const name = [location.locationDesc, address, t('stepTwo.selectLocation.a11yLabel')];
            return (
              <KsUiRadioTile
                key={location.locationID}
                title={location.locationDesc}
                info={address}
                accessibilityLabel={name.filter(Boolean).join(', ')}
                checked={location.locationID === chosen?.locationID}
                onPress={() => dispatch(setLocation(location))}
                {...tID(`location.${location.locationID}`, { testID })}
              />
            );
          })}
        </View>
      )}
      {isMissing && (
        <KsUiErrorMessage {...tID('required', stepId)}>{t('form.location.required')}</KsUiErrorMessage>
      )}
      {isEmpty && !isFetching && !isError && (
        <RetryAlert
          title={t('stepTwo.noLocationsAvailable')}
          onRetry={refetch}
          {...tID('noLocationsAvailable', stepId)}
        />
      )}
    </AppointmentStepWrapper>
  );
}

const styles = StyleSheet.create({
  locations: { gap: spacing['ks-spacing-small'], marginBottom: spacing['ks-spacing-small'] },
});
