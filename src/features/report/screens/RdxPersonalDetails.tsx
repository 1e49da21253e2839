import { KsUiFormField, KsUiSpacing } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiCheckbox } from '@/kit/core';
import { Text } from '@/platform/text';
import { useReportNavigation } from '@/routes/navigation';
import { textStyles } from '@/theme';

import { ContactFields } from '../components/ContactFields';
import { RdxStepWrapper } from '../components/ReportStepWrapper';
import type { ContactField } from '../contact';
import { contactRules } from '../contactRules';
import { useRdxContext } from '../RdxContext';
import { useContactForm } from '../useContactForm';

const required: ContactField[] = ['firstName', 'lastName', 'email'];

export function RdxPersonalDetails() {
  const { t } = useTranslation('report');
  const navigation = useReportNavigation();
  const { state, updatePersonalDetails, updateReplyEnabled } = useRdxContext();
  const form = useContactForm(state.personalDetails, contactRules(required), updatePersonalDetails);
  const next = () => form.submit(() => navigation.navigate('rdx-overview'));

  return (
    <RdxStepWrapper headerLabel={t('personalDetails.title')} currentStep={3} buttonOnPress={next}>
      <ContactFields form={form} required={required} />
      <KsUiFormField
        label={t('personalDetails.form.fields.requestResponse.title')}
        accessibilityElementsHidden={false}
      >
        <Text style={textStyles['body-xsmall']}>
          {t('personalDetails.form.fields.requestResponse.helpText')}
        </Text>
        <KsUiSpacing size="xsmall" />
        <KsUiCheckbox
          label={t('personalDetails.form.fields.requestResponse.label')}
          checked={state.replyEnabled}
          onPress={() => updateReplyEnabled(!state.replyEnabled)}
        />
      </KsUiFormField>
      <KsUiSpacing size="small" />
    </RdxStepWrapper>
  );
}
