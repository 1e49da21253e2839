import { StyleSheet, View } from 'react-native';

import {
  KsUiButton,
  KsUiIcon,
  KsUiLink,
  KsUiMark,
  KsUiSpacing,
  KsUiTitle,
  SpokenText,
  useToast,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { DateFormats, formatDateFull, formatLongDate } from '@/shared/dates';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { rem, spacing, textStyles, typography } from '@/theme';

import { useMarkAsPaidMutation } from '../eboxApi';
import type { EboxPaymentInfo, EboxPaymentStatus } from '../records';
import { formatAmount, formatIban, isMarkedAsPaid, UNKNOWN_AMOUNT } from '../texts';
import { introText } from './detailParts';

/** The amount and the three words of the date. */
const boldWords = [0, 4, 5, 6];

type Props = { paymentInfo?: EboxPaymentInfo; eboxItemId: string; testID?: string };

/** What a document asks the citizen to pay, and how. */
export function PaymentInfo({ paymentInfo, eboxItemId, testID }: Props) {
  const { t } = useTranslation('inbox');
  if (!paymentInfo) return null;
  const { totalAmount, vatAmount, iban, bic, message, paymentLink } = paymentInfo;
  const date = formatLongDate(paymentInfo.expirationDate);
  const id = tID('ebox.detail.paymentInfo', { testID });
  const fields = [
    { name: 'account', value: formatIban(iban), valueId: 'iban.value' },
    { name: 'bic', value: bic, valueId: 'bic' },
    { name: 'message', value: message, valueId: 'message.value' },
  ] as const;

  return (
    <>
      <KsUiSpacing size="medium" />
      <KsUiTitle variant="h3" accessibilityLabel={t('eBox.detail.paymentInfo.title.a11yLabel')} {...id}>
        {t('eBox.detail.paymentInfo.title.value')}
      </KsUiTitle>
      <View style={paymentInfoStyles.paymentInfo}>
        <KsUiIcon name="hand-hint" size={rem(2)} />
        <KsUiMark
          variant={isMarkedAsPaid(paymentInfo) ? 'success' : 'error'}
          textFont="regular"
          boldWords={boldWords}
          accessibilityLabel={t('eBox.detail.paymentInfo.amount.a11yLabel', {
            total: totalAmount ?? UNKNOWN_AMOUNT,
            vat: vatAmount ?? UNKNOWN_AMOUNT,
            date,
          })}
          style={paymentInfoStyles.paymentInfoText}
          {...id}
        >
          {t('eBox.detail.paymentInfo.amount.value', {
            total: formatAmount(totalAmount),
            vat: formatAmount(vatAmount),
            date,
          })}
        </KsUiMark>
      </View>
      <PaidMark status={paymentInfo.paymentStatus} id={eboxItemId} />
      {fields
        .filter(({ value }) => value)
        .map(({ name, value, valueId }) => (
          <View key={name} style={paymentInfoStyles.field}>
            <SpokenText
              label={t(`eBox.detail.paymentInfo.${name}.a11yLabel`)}
              style={introText}
              {...tID(`${name}.label`, id)}
            >
              {t(`eBox.detail.paymentInfo.${name}.value`)}
            </SpokenText>
            <Text selectable style={textStyles.paragraph} {...tID(valueId, id)}>
              {value}
            </Text>
          </View>
        ))}
      {!!paymentLink && (
        <>
          <KsUiSpacing size="medium" />
          <KsUiButton
            modBlock
            modLarge
            accessibilityRole="link"
            accessibilityLabel={t('eBox.detail.paymentInfo.payNowButton.a11yLabel')}
            onPress={() => void openOutside(paymentLink)}
          >
            {t('eBox.detail.paymentInfo.payNowButton.value')}
          </KsUiButton>
        </>
      )}
    </>
  );
}

/** Whether the citizen has marked the document as paid, with the link that changes it. */
function PaidMark({ status, id }: { status?: EboxPaymentStatus; id: string }) {
  const { t } = useTranslation('inbox');
  const toast = useToast();
  const [markAsPaid, { isSuccess }] = useMarkAsPaidMutation();
  const paidAt = status?.markedAsPaid ? status.dateMarkedAsPaid : undefined;
  const date = formatDateFull(paidAt ?? '', DateFormats.FULL_DATE_DOTS);
  const state = paidAt ? 'markedAsPaid' : 'markedAsToBePaid';
  const action = paidAt ? 'markAsToPay' : 'markAsPaidButton';
  const spokenState = t(`eBox.detail.paymentInfo.${state}.a11yLabel`, { date });
  useAnnounce(isSuccess && spokenState);

  async function toggle() {
    const url = paidAt ? status?.markToPayUrl : status?.markAsPaidUrl;
    const hasFailed = !url || (await markAsPaid({ url, id, markAsPaid: !paidAt })).error;
    if (hasFailed) toast.show(t('eBox.detail.paymentInfo.errorChangingPaymentStatus'), { type: 'error' });
  }

  return (
    <View style={paymentInfoStyles.paidMark}>
      <SpokenText
        label={spokenState}
        style={[textStyles['body-small'], textStyles.fontRegular, paymentInfoStyles.markText]}
      >
        {t(`eBox.detail.paymentInfo.${state}.value`, { date })}
      </SpokenText>
      <KsUiLink
        accessibilityRole="button"
        accessibilityLabel={t(`eBox.detail.paymentInfo.${action}.a11yLabel`)}
        textStyle={paymentInfoStyles.markText}
        onPress={toggle}
      >
        {t(`eBox.detail.paymentInfo.${action}.value`)}
      </KsUiLink>
      <SpokenText label={t('eBox.detail.paymentInfo.markAsPaidDisclaimer.a11yLabel')} style={introText}>
        {t('eBox.detail.paymentInfo.markAsPaidDisclaimer.value')}
      </SpokenText>
    </View>
  );
}

const paymentInfoStyles = StyleSheet.create({
  paymentInfo: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing['ks-spacing-xsmall'] },
  paymentInfoText: { flex: 1 },
  paidMark: {
    gap: spacing['ks-spacing-xxsmall'],
    marginTop: spacing['ks-spacing-medium'],
    marginBottom: spacing['ks-spacing-xxsmall'],
  },
  markText: { fontSize: typography['ks-large-font-size'], lineHeight: rem(2.7) },
  field: { marginTop: spacing['ks-spacing-xsmall'] },
});
