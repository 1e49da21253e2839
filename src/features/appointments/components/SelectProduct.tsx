import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  BulletList,
  EmptyPage,
  KsUiContainer,
  KsUiDivider,
  KsUiErrorMessage,
  KsUiKeyboardScrollView,
  KsUiLink,
  KsUiLoader,
  KsUiMenuListItem,
  SheetHeader,
  useBackLink,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Appointments } from '@/illustrations';
import { KsUiSearch } from '@/kit/core';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import type { AppointmentProduct } from '@/shared/records/appointments';
import { tID } from '@/shared/testId';
import { colorsRaw, spacing, textStyles } from '@/theme';

import { useGetProductsAdditionalQuery, useGetProductsQuery } from '../api';
import { productIdsOf, searchProducts, withoutChosen } from '../products';

type Props = {
  selectedProducts: AppointmentProduct[];
  onDismiss: () => void;
  onSelect: (product: AppointmentProduct) => void;
  testID?: string;
};

/** All products at first; after that only those that combine with the selected ones. */
export function SelectProduct({ selectedProducts, onDismiss, onSelect, testID }: Props) {
  const { t } = useTranslation('appointments');
  const back = useBackLink();
  const [search, setSearch] = useState('');
  const isFirst = selectedProducts.length === 0;
  const all = useGetProductsQuery(undefined, { refetchOnMountOrArgChange: true });
  const additional = useGetProductsAdditionalQuery(
    { productIds: productIdsOf(selectedProducts) },
    { skip: isFirst, refetchOnMountOrArgChange: true },
  );
  const { currentData, isError } = isFirst ? all : additional;
  const offered = withoutChosen(currentData, selectedProducts);
  const shown = searchProducts(offered, search);
  const sheetId = tID('select-product', { testID });

  return (
    <View style={styles.sheet}>
      <SheetHeader
        title={t('stepOne.selectProduct.value')}
        titleProps={tID('header', sheetId)}
        left={{ ...back, onPress: onDismiss, ...tID('back', sheetId) }}
      />
      <KsUiContainer style={styles.search}>
        <KsUiSearch
          accessibilityLabel={t('stepOne.selectProduct.a11yLabel')}
          autoCorrect={false}
          value={search}
          onChangeText={setSearch}
          {...sheetId}
        />
      </KsUiContainer>
      <KsUiKeyboardScrollView
        contentContainerStyle={styles.page}
        props={{ keyboardShouldPersistTaps: 'handled' }}
      >
        {!currentData && !isError && <KsUiLoader message={t('common:general.loading')} {...sheetId} />}
        {isError && offered.length === 0 && (
          <KsUiErrorMessage style={styles.message} {...tID('fetchFailed', sheetId)}>
            {t('stepOne.fetchProductsFailed')}
          </KsUiErrorMessage>
        )}
        {!isError && currentData && offered.length === 0 && (
          <KsUiErrorMessage style={styles.message} {...tID('noProductsAvailable', sheetId)}>
            {t('stepOne.noProductsAvailable')}
          </KsUiErrorMessage>
        )}
        {offered.length > 0 && shown.length === 0 && (
          <NoMatches onClear={() => setSearch('')} {...tID('emptyState', sheetId)} />
        )}
        {shown.length > 0 && (
          <KsUiContainer style={styles.list}>
            <KsUiDivider />
            {shown.map((product, index) => (
              <Fragment key={product.productId}>
                <KsUiMenuListItem
                  title={product.productDesc}
                  accessibilityLabel={product.productDesc}
                  onPress={() => onSelect(product)}
                  {...tID(`product.${index}`, { testID })}
                />
                <KsUiDivider />
              </Fragment>
            ))}
          </KsUiContainer>
        )}
      </KsUiKeyboardScrollView>
    </View>
  );
}

function NoMatches({ onClear, testID }: { onClear: () => void; testID?: string }) {
  const { t } = useTranslation('appointments');
  useAnnounce(t('stepOne.emptyState.header.a11yLabel'));
  return (
    <EmptyPage illustration={<Appointments />} title={t('stepOne.emptyState.header.title')} testID={testID}>
      <BulletList
        items={[
          t('stepOne.emptyState.fixOne.title'),
          t('stepOne.emptyState.fixTwo.title'),
          <>
            {t('stepOne.emptyState.fixThree.title')}
            <KsUiLink
              modInline
              accessibilityRole="button"
              accessibilityLabel={t('stepOne.emptyState.clear.a11yLabel')}
              onPress={onClear}
            >
              {t('stepOne.emptyState.clear.value')}
            </KsUiLink>
          </>,
        ]}
      />
    </EmptyPage>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  page: { backgroundColor: colorsRaw['ks-white'] },
  search: { padding: spacing['ks-spacing-small'] },
  message: { ...textStyles.textCenter, padding: spacing['ks-spacing-small'] },
  list: { paddingHorizontal: spacing['ks-spacing-small'], paddingBottom: spacing['ks-spacing-large'] },
});
