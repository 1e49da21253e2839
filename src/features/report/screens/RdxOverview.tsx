import { KsUiDivider, useAction } from '@/components';
import { useTranslation } from '@/i18n';
import { useReportNavigation } from '@/routes/navigation';

import { useCreateRdxReport } from '../api';
import { PictureSelector } from '../components/PictureSelector';
import { ContactSummary, PropertyItem, PropertyText, Summary } from '../components/PropertyItem';
import { RdxStepWrapper } from '../components/ReportStepWrapper';
import { useSendReport } from '../flow';
import { addressText } from '../location';
import { useRdxContext } from '../RdxContext';
import { CATEGORIES } from '../roadUsers';
import { toRdxUpload } from '../uploads';

type Row = 'report' | 'location' | 'pictures' | 'categories' | 'description' | 'personalInfo';

export function RdxOverview() {
  const { t } = useTranslation('report');
  const navigation = useReportNavigation();
  const { state } = useRdxContext();
  const { location, images } = state;
  const [createRdxReport, { isLoading }] = useCreateRdxReport();
  const sendReport = useSendReport(t('roadConditions.success.value'));
  const send = useAction(() => sendReport(() => createRdxReport(toRdxUpload(state))));

  const editDetails = () => navigation.navigate('rdx-details');
  const labels = (row: Row) => ({
    label: t(`roadConditions.overview.${row}.value`),
    a11yLabel: t(`roadConditions.overview.${row}.a11yLabel`),
  });

  return (
    <RdxStepWrapper
      headerLabel={t('roadConditions.overview.title.value')}
      currentStep={4}
      buttonLabel={t('roadConditions.overview.submit.value')}
      buttonA11yLabel={t('roadConditions.overview.submit.a11yLabel')}
      buttonLoading={isLoading}
      buttonDisabled={isLoading}
      buttonOnPress={send.run}
    >
      <Summary>
        <PropertyItem {...labels('report')} value={t('roadConditions.menuItem.label')} />
        <KsUiDivider />
        <PropertyItem
          {...labels('location')}
          value={location ? addressText(location.address) : t('roadConditions.overview.noLocation')}
          onPress={() => navigation.navigate('rdx-location')}
        />
        <KsUiDivider />
        <PropertyItem
          {...labels('pictures')}
          value={
            images.length > 0 ? (
              <PictureSelector images={images} readOnly noLayout />
            ) : (
              t('roadConditions.overview.noPictures')
            )
          }
          onPress={editDetails}
        />
        <KsUiDivider />
        <PropertyItem
          {...labels('categories')}
          value={state.categories.map((name) => (
            <PropertyText key={name}>
              • {CATEGORIES.find((choice) => choice.name === name)?.title}
            </PropertyText>
          ))}
          onPress={editDetails}
        />
        <KsUiDivider />
        <PropertyItem {...labels('description')} value={state.description} onPress={editDetails} />
        <KsUiDivider />
        <PropertyItem
          {...labels('personalInfo')}
          value={<ContactSummary contact={state.personalDetails} />}
          onPress={() => navigation.navigate('rdx-personal-details')}
        />
      </Summary>
    </RdxStepWrapper>
  );
}
