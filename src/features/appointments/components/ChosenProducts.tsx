import { StyleSheet, View } from 'react-native';

import { KsUiAlert, KsUiLink, UnexpectedError } from '@/components';
import { useTranslation } from '@/i18n';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import type { AppointmentProduct } from '@/shared/records/appointments';
import { tID } from '@/shared/testId';
import { addProduct, removeProduct, removeSameProduct, useAppDispatch, useAppointment } from '@/store';
import { spacing } from '@/theme';

import { useGetProductsAdditionalQuery } from '../api';
import { personLimit, productIdsCount, productIdsOf, uniqueProducts, withoutChosen } from '../products';
import { AppointmentTile } from './AppointmentTile';
import { IconButton } from './IconButton';

type Props = { onAdd: () => void; onProductInfo: (product: AppointmentProduct) => void; testID?: string };

/** The chosen products with their persons, and whether another can be added. */
export function ChosenProducts({ onAdd, onProductInfo, testID }: Props) {
  const { t } = useTranslation('appointments');
  const dispatch = useAppDispatch();
  const { products } = useAppointment();
  const additional = useGetProductsAdditionalQuery({ productIds: productIdsOf(products) });
  const canAdd = withoutChosen(additional.data, products).length > 0;
  const counts = productIdsCount(products);
  // Large text needs the full width, so the delete button moves below its tile.
  const isTextLarge = useIsTextLarge();

  if (additional.isError) return <UnexpectedError onRetry={additional.refetch} />;

  return (
    <View style={styles.list}>
      {uniqueProducts(products).map((product) => (
        <View key={product.productId} style={isTextLarge ? styles.column : styles.row}>
          <View style={isTextLarge ? styles.wideTile : styles.tile}>
            <AppointmentTile
              product={product}
              amountOfPeople={counts.get(product.productId) ?? 1}
              showCounter
              maxCountForEvent={personLimit(product)}
              increase={() => dispatch(addProduct(product))}
              decrease={() => dispatch(removeSameProduct(product))}
              onProductInfo={() => onProductInfo(product)}
              testID={testID}
            />
          </View>
          <IconButton
            icon="bin"
            label={t('stepOne.removeProduct.a11yLabel')}
            hint={product.productDesc}
            onPress={() => dispatch(removeProduct(product))}
            {...tID('stepOne.removeProduct', { testID })}
          />
        </View>
      ))}
      {canAdd && (
        <KsUiLink
          icon="plus"
          modIconBefore
          accessibilityRole="button"
          accessibilityLabel={t('stepOne.addProduct.a11yLabel')}
          onPress={onAdd}
          {...tID('stepOne.addProduct', { testID })}
        >
          {t('stepOne.addProduct.value')}
        </KsUiLink>
      )}
      {!canAdd && !additional.isFetching && (
        <KsUiAlert variant="accent" title={t('stepOne.noProductsCombinable')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: spacing['ks-spacing-normal'] },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  tile: { flex: 1 },
  column: { alignItems: 'flex-end' },
  wideTile: { alignSelf: 'stretch' },
});
