import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import {
  FormTextField,
  KsUiAlert,
  KsUiButton,
  KsUiContainer,
  KsUiHeader,
  KsUiKeyboardScrollView,
  KsUiSpacing,
  rules,
  useAction,
  useForm,
  useToast,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { tID } from '@/shared/testId';
import { colorsRaw, spacing, textStyles } from '@/theme';

import { useSendMailMutation } from '../api';

const testID = 'contact-form';
const emptyForm = { firstName: '', lastName: '', email: '', confirmEmail: '', message: '' };
type Values = typeof emptyForm;

const emailInput = { keyboardType: 'email-address', autoComplete: 'email' } as const;

export function ContactForm() {
  const { t } = useTranslation('contact');
  const toast = useToast();
  const errorToast = useRef('');
  const [sendMail, { isSuccess }] = useSendMailMutation();
  useAnnounce(isSuccess && t('form.success.a11yLabel'));

  async function send(values: Values) {
    // An old error would contradict a success.
    toast.hide(errorToast.current);
    const { error } = await sendMail(values);
    if (error) errorToast.current = toast.show(t('common:general.error'), { type: 'warning' });
  }

  return (
    <KsUiKeyboardScrollView contentContainerStyle={styles.page}>
      <KsUiHeader
        title={t('form.header.title')}
        titleAccessibilityLabel={t('form.header.a11yLabel')}
        titleVariant="h1"
        modColorConfig
        modBackButton
        testID={testID}
      />
      <KsUiContainer style={styles.content}>
        {isSuccess ? (
          <KsUiAlert
            variant="success"
            modHideShadow
            title={t('form.success.title')}
            subtitle={t('form.success.subtitle')}
            accessibilityLabel={t('form.success.a11yLabel')}
            testID={testID}
          />
        ) : (
          <QuestionForm onSend={send} />
        )}
      </KsUiContainer>
    </KsUiKeyboardScrollView>
  );
}

function QuestionForm({ onSend }: { onSend: (values: Values) => Promise<void> }) {
  const { t } = useTranslation('contact');
  const required = (name: keyof Values) => rules.trimmed(rules.required(t(`form.fields.${name}.required`)));
  const form = useForm(emptyForm, {
    firstName: [required('firstName')],
    lastName: [required('lastName')],
    email: [required('email'), rules.trimmed(rules.email(t('form.fields.email.incorrect')))],
    confirmEmail: [
      required('confirmEmail'),
      rules.trimmed(rules.email(t('form.fields.confirmEmail.incorrect'))),
      rules.sameAs('email', t('form.fields.confirmEmail.noMatch')),
    ],
    message: [required('message')],
  });
  const { run: submit, isBusy } = useAction(() => form.submit(onSend));
  const field = (name: keyof Values) => ({
    form,
    name,
    label: t(`form.fields.${name}.label`),
    fieldTestID: `${testID}.${name}`,
    testID: `${testID}.${name}`,
  });

  return (
    <>
      <FormTextField {...field('firstName')} autoComplete="given-name" next="lastName" />
      <FormTextField {...field('lastName')} autoComplete="family-name" next="email" />
      <FormTextField {...field('email')} {...emailInput} next="confirmEmail" />
      <FormTextField {...field('confirmEmail')} {...emailInput} next="message" />
      <FormTextField {...field('message')} modTextarea returnKeyType="done" />
      <Text style={[textStyles['body-xsmall'], styles.disclaimer]} {...tID('disclaimer', { testID })}>
        {t('form.disclaimer')}
      </Text>
      <KsUiButton
        modBlock
        modLarge
        modDisabled={!form.isValid || isBusy}
        status={isBusy ? 'loading' : 'default'}
        accessibilityLabel={t('form.button.a11yLabel')}
        onPress={submit}
        testID={testID}
      >
        {t('form.button.label')}
      </KsUiButton>
      <KsUiSpacing size="medium" />
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorsRaw['ks-white'] },
  content: { padding: spacing['ks-spacing-small'] },
  disclaimer: { color: colorsRaw['ks-pale-sky'], marginBottom: spacing['ks-spacing-small'] },
});
