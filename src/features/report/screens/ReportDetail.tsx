import { StyleSheet } from 'react-native';

import { FormTextField, KsUiFormField, KsUiSpacing, rules, useForm } from '@/components';
import { useTranslation } from '@/i18n';
import { useReportNavigation } from '@/routes/navigation';
import { RootProperties } from '@/shared/enums';
import { tID } from '@/shared/testId';
import { rem } from '@/theme';

import { useGetReportConfigurationQuery } from '../api';
import { LocationSelector } from '../components/LocationSelector';
import { PictureSelector } from '../components/PictureSelector';
import { ReportStepWrapper } from '../components/ReportStepWrapper';
import { isAnonymousOnly } from '../contact';
import { useReport, useReportContext } from '../ReportContext';

export function ReportDetail() {
  const { t } = useTranslation('report');
  const navigation = useReportNavigation();
  const { state, addImages, deleteImage, updateDescription } = useReportContext();
  const { title, attachment } = useReport();
  const { data: configuration } = useGetReportConfigurationQuery(undefined, {
    refetchOnMountOrArgChange: true,
  });

  const required = configuration?.requiredRootProperties ?? [];
  const needsLocation = required.includes(RootProperties.LOCATION);
  const needsDescription = required.includes(RootProperties.DESCRIPTION);
  const lacksLocation = needsLocation && !state.location;
  const form = useForm(
    { description: state.description },
    { description: [needsDescription && rules.required(t('details.description.required'))] },
    ({ description }) => updateDescription(description),
  );

  const next = () =>
    form.submit(() => {
      if (lacksLocation) return;
      navigation.navigate(isAnonymousOnly(configuration) ? 'report-overview' : 'report-personal-details');
    });

  return (
    <ReportStepWrapper
      headerTitle={title}
      headerLabel={t('details.title')}
      currentStep={1}
      buttonOnPress={next}
      {...tID('reportDetail')}
    >
      <KsUiFormField
        modError={form.isSubmitted && lacksLocation}
        errorMessage={t('details.addLocation.required')}
        {...tID('details.addLocation.field')}
      >
        <LocationSelector subtitle={needsLocation ? t('required') : undefined} />
      </KsUiFormField>
      <PictureSelector
        images={state.images}
        addImages={addImages}
        deleteImage={deleteImage}
        config={attachment}
      />
      <KsUiSpacing size="medium" />
      <FormTextField
        form={form}
        name="description"
        label={t('details.description.label')}
        addon={needsDescription ? t('required') : undefined}
        placeholder={t('details.description.placeholder')}
        modTextarea
        enablesReturnKeyAutomatically
        style={styles.description}
        fieldTestID={tID('details.description.field').testID}
        {...tID('reportDetail.description')}
      />
    </ReportStepWrapper>
  );
}

const styles = StyleSheet.create({ description: { height: rem(16) } });
