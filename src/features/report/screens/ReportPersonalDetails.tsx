import { KsUiSpacing } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiCheckbox } from '@/kit/core';
import { useReportNavigation } from '@/routes/navigation';
import { ContactProperties, GenericContactType } from '@/shared/enums';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';

import { useGetReportConfigurationQuery } from '../api';
import { ContactFields } from '../components/ContactFields';
import { ReportStepWrapper } from '../components/ReportStepWrapper';
import { isAnonymousOnly, lockedFields, namedContactType, requiresSignIn } from '../contact';
import { contactRules } from '../contactRules';
import { useReport, useReportContext } from '../ReportContext';
import { useContactForm } from '../useContactForm';

export function ReportPersonalDetails() {
  const { t } = useTranslation('report');
  const navigation = useReportNavigation();
  const { person } = useUser();
  const { state, updatePersonalDetails, updateContactType } = useReportContext();
  const { title } = useReport();
  const { data: configuration } = useGetReportConfigurationQuery(undefined, {
    refetchOnMountOrArgChange: true,
  });

  const required = configuration?.requiredContactProperties ?? [];
  const isAnonymous = state.contactType === GenericContactType.ANONYMOUS;
  const form = useContactForm(
    state.personalDetails,
    isAnonymous ? {} : contactRules(required),
    updatePersonalDetails,
  );

  return (
    <ReportStepWrapper
      headerTitle={title}
      headerLabel={t('personalDetails.title')}
      currentStep={2}
      buttonOnPress={() => form.submit(() => navigation.navigate('report-overview'))}
      {...tID('personalDetails')}
    >
      {configuration?.allowAnonymous && (
        <>
          <KsUiCheckbox
            label={t('personalDetails.form.fields.contactType.label')}
            checked={isAnonymous}
            modDisabled={isAnonymousOnly(configuration)}
            onPress={() =>
              updateContactType(isAnonymous ? namedContactType(configuration) : GenericContactType.ANONYMOUS)
            }
          />
          <KsUiSpacing size="normal" />
        </>
      )}
      {!isAnonymous && (
        <>
          <ContactFields
            form={form}
            required={required}
            locked={requiresSignIn(configuration) ? lockedFields(form.values, person) : []}
          />
          {required.includes(ContactProperties.UPDATE) && (
            <>
              <KsUiSpacing size="xxsmall" />
              <KsUiCheckbox
                label={t('personalDetails.form.fields.update.label')}
                checked={form.values.update}
                onPress={() => form.setValue('update', !form.values.update)}
              />
            </>
          )}
        </>
      )}
      <KsUiSpacing size="small" />
    </ReportStepWrapper>
  );
}
