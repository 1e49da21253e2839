import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiDivider, KsUiModalFullScreen, KsUiSpacing } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { type ScreenProps, useAppointmentsNavigation } from '@/routes/navigation';
import { capitalize } from '@/shared/capitalize';
import { DateFormats, formatDateFull } from '@/shared/dates';
import type { AppointmentProduct } from '@/shared/records/appointments';
import { tID } from '@/shared/testId';
import { useAppointment } from '@/store';
import { spacing, textStyles } from '@/theme';

import { AppointmentStepWrapper } from '../components/AppointmentStepWrapper';
import { AppointmentTile } from '../components/AppointmentTile';
import { PersonSummary } from '../components/PersonSummary';
import { ProductInfo } from '../components/ProductInfo';
import { SummarySection } from '../components/SummarySection';
import { withoutInvalidValues } from '../personalRules';
import { productIdsCount, uniqueProducts } from '../products';
import type { StepRoute } from '../stepHooks';
import { useBooking } from '../useBooking';

export function AppointmentStepSix({ testID }: ScreenProps<'step-six'>) {
  const { t } = useTranslation('appointments');
  const navigation = useAppointmentsNavigation();
  const { products, location, date, timeslot, personalInfo } = useAppointment();
  const { book, isBooking } = useBooking();
  const [info, setInfo] = useState<{ isOpen: boolean; product?: AppointmentProduct }>({ isOpen: false });
  const person = withoutInvalidValues(personalInfo);
  const counts = productIdsCount(products);

  const closeInfo = () => setInfo({ ...info, isOpen: false });
  const edit = (step: StepRoute) => () => navigation.navigate(step);
  const divider = <KsUiDivider verticalSpacing="normal" />;

  return (
    <>
      <AppointmentStepWrapper
        currentStep={6}
        previousStep="step-five"
        headerLabel={t('stepSix.title.value')}
        buttonDisabled={isBooking}
        buttonLoading={isBooking}
        buttonOnPress={book}
        {...tID('stepSix', { testID })}
      >
        <SummarySection label={t('stepOne.title.value')} onClick={edit('step-one')}>
          <View style={styles.tiles}>
            {uniqueProducts(products).map((product) => (
              <AppointmentTile
                key={product.productId}
                isAccordionCollapsed
                product={product}
                amountOfPeople={counts.get(product.productId) ?? 1}
                onProductInfo={() => setInfo({ isOpen: true, product })}
              />
            ))}
          </View>
        </SummarySection>
        {divider}
        <SummarySection label={t('stepTwo.title.value')} onClick={edit('step-two')}>
          <Text style={styles.choice}>{location?.locationDesc}</Text>
        </SummarySection>
        {divider}
        {!!date && (
          <SummarySection label={t('stepThree.title.value')} onClick={edit('step-three')}>
            <Text style={styles.choice}>
              {capitalize(formatDateFull(date, DateFormats.FULL_DATE_DETAILED))}
            </Text>
          </SummarySection>
        )}
        {divider}
        {!!timeslot && (
          <SummarySection label={t('stepFour.title.value')} onClick={edit('step-four')}>
            <Text style={styles.choice}>{formatDateFull(timeslot, DateFormats.TIME)}</Text>
          </SummarySection>
        )}
        {divider}
        <SummarySection label={t('stepFive.title.value')} onClick={edit('step-five')}>
          <PersonSummary person={person} />
        </SummarySection>
        {!!person.remarks && (
          <>
            {divider}
            <SummarySection label={t('stepFive.form.fields.remarks.label')} onClick={edit('step-five')}>
              <Text style={textStyles.paragraph}>{person.remarks}</Text>
            </SummarySection>
          </>
        )}
        <KsUiSpacing size="normal" />
      </AppointmentStepWrapper>
      <KsUiModalFullScreen
        visible={info.isOpen}
        onDismiss={closeInfo}
        accessibilityLabel={info.product?.productDesc}
      >
        {info.product && <ProductInfo product={info.product} showConfirm={false} onDismiss={closeInfo} />}
      </KsUiModalFullScreen>
    </>
  );
}

const styles = StyleSheet.create({
  tiles: { gap: spacing['ks-spacing-small'] },
  choice: { ...textStyles.paragraph, ...textStyles.fontBold },
});
