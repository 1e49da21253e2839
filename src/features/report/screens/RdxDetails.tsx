import { StyleSheet, View } from 'react-native';

import {
  FormGroup,
  FormTextField,
  KsUiCheckboxTile,
  KsUiSpacing,
  rules,
  useField,
  useForm,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useReportNavigation } from '@/routes/navigation';
import { toggleValue } from '@/shared/lists';
import { tID } from '@/shared/testId';
import { spacing, textStyles } from '@/theme';

import { PictureSelector } from '../components/PictureSelector';
import { RdxStepWrapper } from '../components/ReportStepWrapper';
import { useRdxContext } from '../RdxContext';
import { CATEGORIES } from '../roadUsers';

export function RdxDetails() {
  const { t } = useTranslation('report');
  const navigation = useReportNavigation();
  const { state, addImages, deleteImage, updateDescription, updateCategories } = useRdxContext();
  const form = useForm(
    { categories: state.categories, description: state.description },
    {
      categories: [rules.required(t('roadConditions.details.categories.required'))],
      description: [rules.required(t('roadConditions.details.description.required'))],
    },
    ({ categories, description }) => {
      updateCategories(categories);
      updateDescription(description);
    },
  );
  const roadUsers = useField(form, 'categories');
  const question = t('roadConditions.details.categories.intro.value');

  return (
    <RdxStepWrapper
      headerLabel={t('roadConditions.details.title.value')}
      currentStep={2}
      buttonOnPress={() => form.submit(() => navigation.navigate('rdx-personal-details'))}
    >
      <PictureSelector
        images={state.images}
        addImages={addImages}
        deleteImage={deleteImage}
        noLayout
        optional
      />
      <KsUiSpacing size="normal" />
      <FormGroup label={question} addon={t('required')} error={roadUsers.error}>
        <Text
          accessibilityLabel={`${question} ${t('required')} ${t('roadConditions.details.categories.helpText.a11yLabel')}`}
          style={textStyles['body-xsmall']}
        >
          {t('roadConditions.details.categories.helpText.value')}
        </Text>
        <View role="group" aria-label={question} style={styles.tiles}>
          {CATEGORIES.map(({ name, title, a11yLabel }) => (
            <KsUiCheckboxTile
              key={name}
              title={title}
              accessibilityLabel={a11yLabel}
              checked={roadUsers.value.includes(name)}
              modError={!!roadUsers.error}
              onPress={() => roadUsers.onChange(toggleValue(name, roadUsers.value))}
            />
          ))}
        </View>
      </FormGroup>
      <KsUiSpacing size="small" />
      <FormTextField
        form={form}
        name="description"
        label={t('roadConditions.details.description.label.value')}
        addon={t('required')}
        placeholder={t('roadConditions.details.description.placeholder')}
        modTextarea
        fieldTestID={tID('details.description.field').testID}
      />
      <KsUiSpacing size="small" />
    </RdxStepWrapper>
  );
}

const styles = StyleSheet.create({
  tiles: { gap: spacing['ks-spacing-xsmall'], marginTop: spacing['ks-spacing-small'] },
});
