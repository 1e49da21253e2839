import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

import { FormDateField, FormRadioField, FormTextField, useForm } from '@/components';
import { useTranslation } from '@/i18n';
import { type ScreenProps, useAppointmentsNavigation } from '@/routes/navigation';
import { belgianDateNotation } from '@/shared/dates';
import { Sex } from '@/shared/enums';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';
import { type PersonalInfo, setPersonalInfo, useAppDispatch, useAppointment } from '@/store';

import { useGetRequiredFieldsQuery } from '../api';
import { AppointmentStepWrapper } from '../components/AppointmentStepWrapper';
import { personalRules } from '../personalRules';
import { productIdsOf } from '../products';
import { isRequired, isShown, type PersonalField } from '../requiredFields';

const EARLIEST_BIRTH = new Date(1900, 0, 1);

const plainText = { autoCapitalize: 'none', autoComplete: 'off', autoCorrect: false } as const;

/** In the order of the form. Number pads have no "next" key. */
const textFields = [
  { name: 'firstName', ...plainText },
  { name: 'lastName', ...plainText },
  { name: 'email', keyboardType: 'email-address' },
  { name: 'phoneNumber', keyboardType: 'phone-pad', returnKeyType: 'done' },
  { name: 'address', ...plainText },
  { name: 'streetName', ...plainText },
  { name: 'houseNumber', ...plainText },
  { name: 'city', ...plainText },
  { name: 'postalCode', keyboardType: 'number-pad', returnKeyType: 'done' },
  { name: 'ssn', ...plainText },
] as const;

export function AppointmentStepFive({ testID }: ScreenProps<'step-five'>) {
  const { t } = useTranslation('appointments');
  const dispatch = useAppDispatch();
  const navigation = useAppointmentsNavigation();
  const now = useNow();
  const { products, personalInfo } = useAppointment();
  const required = useGetRequiredFieldsQuery({ productIds: productIdsOf(products) });
  const { currentData: listed = [] } = required;
  const form = useForm<PersonalInfo>({ lastName: '', ...personalInfo }, personalRules(listed), (values) =>
    dispatch(setPersonalInfo(values)),
  );
  const shownTextFields = textFields.filter(({ name }) => isShown(name, listed));
  const stepId = tID('stepFive', { testID });

  // Without the list the form is too short, and the booking is refused. If it failed to load, the summary leads back here.
  const isLoading = required.isFetching && !required.currentData;
  const onShow = useEffectEvent(() => void (required.isError && required.refetch()));
  useEffect(() => navigation.addListener('focus', () => onShow()), [navigation]);

  const fieldProps = (name: PersonalField) => ({
    form,
    name,
    label: t(`stepFive.form.fields.${name}.label`),
    addon: isRequired(name, listed) ? t('stepFive.form.required') : undefined,
  });
  const birth = fieldProps('dateOfBirth');

  return (
    <AppointmentStepWrapper
      currentStep={5}
      previousStep="step-four"
      headerLabel={t('stepFive.title.value')}
      buttonDisabled={isLoading || ((form.isDirty || form.isTouched) && !form.isValid)}
      buttonLoading={isLoading}
      buttonOnPress={() => form.submit(() => navigation.navigate('step-six'))}
      {...stepId}
    >
      {shownTextFields.map(({ name, ...input }, index) => (
        <FormTextField
          key={name}
          {...fieldProps(name)}
          {...input}
          next={shownTextFields[index + 1]?.name ?? 'dateOfBirth'}
          {...tID(name, stepId)}
        />
      ))}
      {isShown('sex', listed) && (
        <FormRadioField
          {...fieldProps('sex')}
          options={[
            { label: t('stepFive.form.fields.sex.male'), value: Sex.M },
            { label: t('stepFive.form.fields.sex.female'), value: Sex.F },
          ]}
        />
      )}
      <FormDateField
        {...birth}
        label={`${birth.label} - ${belgianDateNotation}`}
        accessibilityLabel={birth.label + (birth.addon ?? '')}
        minimumDate={EARLIEST_BIRTH}
        maximumDate={now}
        onPicked={() => Platform.OS === 'android' && form.focus('remarks')}
        fieldTestID={tID('dateOfBirth', stepId).testID}
      />
      <FormTextField {...fieldProps('remarks')} modTextarea {...tID('remarks', stepId)} />
    </AppointmentStepWrapper>
  );
}
