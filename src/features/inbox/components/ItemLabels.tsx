import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { KsUiPill } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import { spacing } from '@/theme';

type Props = {
  isPayment?: boolean;
  isRegisteredMail?: boolean;
  isPaid?: boolean;
  fontSize?: 'xxs';
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The pills for registered mail and for a payment. */
export function ItemLabels({ isPayment, isRegisteredMail, isPaid, fontSize, style, testID }: Props) {
  const { t } = useTranslation('inbox');
  if (!isPayment && !isRegisteredMail) return null;
  return (
    <View style={[itemLabelStyles.container, style]}>
      {isRegisteredMail && (
        <KsUiPill
          status="warning"
          title={t('eBox.registeredMail.label')}
          accessibilityLabel={t('eBox.registeredMail.a11yLabel')}
          fontSize={fontSize}
          {...tID('registeredMail-label', { testID })}
        />
      )}
      {isPayment && (
        <KsUiPill
          status={isPaid ? 'success' : 'warning'}
          icon={isPaid ? 'check-circle' : undefined}
          title={t('eBox.invoice.label')}
          accessibilityLabel={t('eBox.invoice.label')}
          fontSize={fontSize}
          {...tID('invoice-label', { testID })}
        />
      )}
    </View>
  );
}

const itemLabelStyles = StyleSheet.create({
  container: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing['ks-spacing-xsmall'] },
});
