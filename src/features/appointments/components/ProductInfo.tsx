import { StyleSheet, View } from 'react-native';

import {
  KsUiContainer,
  KsUiErrorMessage,
  KsUiIcon,
  KsUiLoader,
  KsUiScrollView,
  KsUiTitle,
  KsUiTypography,
  SheetHeader,
  SpokenText,
  useBackLink,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import type { AppointmentProduct } from '@/shared/records/appointments';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, rem, spacing, textStyles } from '@/theme';

import { type ProductInformation, useGetProductInfoQuery } from '../api';
import { decodeRequisites } from '../products';
import { StepFooter } from './StepFooter';

type Props = {
  product: AppointmentProduct;
  onDismiss: () => void;
  onConfirm?: (product: AppointmentProduct) => void;
  showConfirm?: boolean;
  testID?: string;
};

/** How long the appointment takes and what to bring. A product can be confirmed even if this fails to load. */
export function ProductInfo({ product, onDismiss, onConfirm, showConfirm = true, testID }: Props) {
  const { t } = useTranslation('appointments');
  const back = useBackLink();
  const { currentData: info, isError } = useGetProductInfoQuery(
    { productId: product.productId },
    { refetchOnMountOrArgChange: true },
  );
  const sheetId = tID('product-info', { testID });

  return (
    <View style={styles.sheet}>
      <SheetHeader
        title={info?.description}
        titleProps={tID('header', sheetId)}
        left={{ ...back, onPress: onDismiss, ...tID('back', sheetId) }}
      />
      <KsUiScrollView contentContainerStyle={styles.page}>
        <KsUiContainer style={styles.body}>
          {info && <Details info={info} {...tID('productInfo', sheetId)} />}
          {!info && !isError && <KsUiLoader message={t('common:general.loading')} {...sheetId} />}
          {!info && isError && (
            <KsUiErrorMessage style={textStyles.textCenter} {...tID('fetchFailed', sheetId)}>
              {t('stepOne.fetchProductInfoFailed')}
            </KsUiErrorMessage>
          )}
        </KsUiContainer>
      </KsUiScrollView>
      {showConfirm && (
        <StepFooter
          accessibilityLabel={t('footer.confirmProduct.a11yLabel')}
          onPress={() => onConfirm?.(product)}
          {...tID('stepFooter', sheetId)}
        >
          {t('footer.confirmProduct.value')}
        </StepFooter>
      )}
    </View>
  );
}

function Details({ info, testID }: { info: ProductInformation; testID?: string }) {
  const { t } = useTranslation('appointments');
  const { appDuration = -1, requisites } = info;
  const html = decodeRequisites(requisites);
  const intro = t('stepOne.duration.intro');
  const duration = `${appDuration} ${t('stepOne.duration.minutes')}`;
  return (
    <View testID={testID}>
      <KsUiTitle variant="h4" accessibilityLabel={t('stepOne.whatToBring.a11yLabel')}>
        {t('stepOne.whatToBring.value')}
      </KsUiTitle>
      {appDuration >= 0 && (
        <View style={styles.duration}>
          <KsUiIcon name="clock" size={rem(1.8)} color={colors['ks-text-color']} />
          <View style={styles.durationText}>
            <SpokenText label={intro + duration} style={textStyles.paragraph}>
              {intro}
              <Text style={textStyles.fontBold}>{duration}</Text>
            </SpokenText>
          </View>
        </View>
      )}
      {!!html && <KsUiTypography source={{ html }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  page: { backgroundColor: colorsRaw['ks-white'] },
  body: { paddingHorizontal: spacing['ks-spacing-small'], paddingVertical: spacing['ks-spacing-normal'] },
  duration: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['ks-spacing-xsmall'],
    marginBottom: spacing['ks-spacing-small'],
  },
  durationText: { flex: 1 },
});
