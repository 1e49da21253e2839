import { useEffect, useState } from 'react';

import { KsUiDivider, KsUiSpacing, useAction } from '@/components';
import { useTranslation } from '@/i18n';
import { useReportNavigation } from '@/routes/navigation';
import { GenericContactType } from '@/shared/enums';
import { tID } from '@/shared/testId';

import { useCreateReport } from '../api';
import { LocationView } from '../components/LocationView';
import { PictureSelector } from '../components/PictureSelector';
import { ContactSummary, PropertyItem, PropertyText, Summary } from '../components/PropertyItem';
import { ReportStepWrapper } from '../components/ReportStepWrapper';
import { useSendReport } from '../flow';
import { addressText } from '../location';
import { useReport, useReportContext } from '../ReportContext';
import { toReportUpload } from '../uploads';

export function ReportOverview() {
  const { t } = useTranslation('report');
  const navigation = useReportNavigation();
  const { state } = useReportContext();
  const { contactType, location, images, personalDetails } = state;
  const { mainCategory, subCategory, subSubCategory, title, usesRrn } = useReport();
  const [createReport, { isLoading }] = useCreateReport();
  const sendReport = useSendReport(t('overview.success'));

  // One attempt for each visit of the summary.
  const [hasStarted, setHasStarted] = useState(false);
  const { addListener } = navigation;
  useEffect(() => addListener('focus', () => setHasStarted(false)), [addListener]);

  const send = useAction(async () => {
    if (!contactType) return;
    setHasStarted(true);
    await sendReport(() => createReport(toReportUpload({ ...state, contactType }, usesRrn)));
  });

  const editDetail = () => navigation.navigate('report-detail');
  const editCategory = () => {
    if (subSubCategory && subCategory) {
      navigation.navigate('report-sub-category', { category: subCategory, categoryLevel: 'subsub' });
    } else if (subCategory && mainCategory) {
      navigation.navigate('report-sub-category', { category: mainCategory, categoryLevel: 'sub' });
    } else {
      navigation.navigate('report-main-category');
    }
  };
  const nothingAdded = (label: string) =>
    t('overview.items.optionalEmptyState.label', { property: label.toLowerCase() });

  return (
    <ReportStepWrapper
      headerTitle={title}
      headerLabel={t('overview.title')}
      currentStep={3}
      buttonLabel={t('overview.submit.label')}
      buttonLoading={isLoading}
      buttonDisabled={hasStarted || isLoading}
      buttonOnPress={send.run}
      {...tID('reportOverview')}
    >
      <Summary>
        <PropertyItem
          label={t('overview.items.report.label')}
          value={title || (mainCategory?.name ?? '')}
          onPress={editCategory}
        />
        <KsUiDivider />
        <PropertyItem
          label={t('overview.items.location.label')}
          value={
            location ? (
              <>
                <LocationView location={location} />
                <KsUiSpacing size="xxsmall" />
                <PropertyText>{addressText(location.address)}</PropertyText>
              </>
            ) : (
              nothingAdded(t('overview.items.location.label'))
            )
          }
          onPress={editDetail}
          {...tID('property.location')}
        />
        <KsUiDivider />
        <PropertyItem
          label={t('overview.items.photos.label')}
          value={
            images.length > 0 ? (
              <PictureSelector images={images} readOnly noLayout />
            ) : (
              nothingAdded(t('overview.items.photos.label'))
            )
          }
          onPress={editDetail}
          {...tID('property.photos')}
        />
        <KsUiDivider />
        <PropertyItem
          label={t('overview.items.description.label')}
          value={state.description}
          onPress={editDetail}
          {...tID('property.description')}
        />
        <KsUiDivider />
        <PropertyItem
          label={t('overview.items.personalDetails.label')}
          value={
            contactType === GenericContactType.ANONYMOUS ? (
              <PropertyText isBold {...tID('property.anonymous')}>
                {t('personalDetails.form.fields.contactType.label')}
              </PropertyText>
            ) : (
              <ContactSummary contact={usesRrn ? personalDetails : { ...personalDetails, rrn: '' }} />
            )
          }
          onPress={() => navigation.navigate('report-personal-details')}
          {...tID('property.personalDetails')}
        />
      </Summary>
    </ReportStepWrapper>
  );
}
