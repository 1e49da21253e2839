import { useState } from 'react';
import { View } from 'react-native';

import { KsUiInfoTilePressable, KsUiModalFullScreen } from '@/components';
import { useTranslation } from '@/i18n';
import { type ScreenProps, useAppointmentsNavigation } from '@/routes/navigation';
import type { AppointmentProduct } from '@/shared/records/appointments';
import { tID } from '@/shared/testId';
import { addProduct, useAppDispatch, useAppointment } from '@/store';

import { AppointmentStepWrapper } from '../components/AppointmentStepWrapper';
import { ChosenProducts } from '../components/ChosenProducts';
import { ProductInfo } from '../components/ProductInfo';
import { SelectProduct } from '../components/SelectProduct';
import { isChosen } from '../products';

/** Without a product the sheet is the chooser. The product stays while the sheet slides away. */
type Sheet = { isOpen: boolean; product?: AppointmentProduct };

/** Step one: the products, and the number of persons for each. */
export function AppointmentsOverview({ testID }: ScreenProps<'step-one'>) {
  const { t } = useTranslation('appointments');
  const dispatch = useAppDispatch();
  const navigation = useAppointmentsNavigation();
  const { products } = useAppointment();
  const [{ isOpen, product }, setSheet] = useState<Sheet>({ isOpen: false });
  const isNew = !!product && !isChosen(product, products);

  const openChooser = () => setSheet({ isOpen: true });
  const openInfo = (about: AppointmentProduct) => setSheet({ isOpen: true, product: about });
  const close = () => setSheet({ isOpen: false, product });
  const confirm = (confirmed: AppointmentProduct) => {
    close();
    dispatch(addProduct(confirmed));
  };

  return (
    <>
      <AppointmentStepWrapper
        currentStep={1}
        headerLabel={t('stepOne.title.value')}
        buttonVisibility={products.length > 0 && !isOpen}
        buttonOnPress={() => navigation.navigate('step-two')}
        testID={testID}
      >
        {products.length > 0 ? (
          <ChosenProducts onAdd={openChooser} onProductInfo={openInfo} testID={testID} />
        ) : (
          <View>
            <KsUiInfoTilePressable
              modCentered
              modShadow
              iconType="normal"
              iconName="plus-circle-filled"
              title={t('stepOne.selectProduct.value')}
              accessibilityRole="button"
              accessibilityLabel={t('stepOne.selectProduct.a11yLabel')}
              onPress={openChooser}
              {...tID('stepOne.addFirstProduct', { testID })}
            />
          </View>
        )}
      </AppointmentStepWrapper>
      <KsUiModalFullScreen
        visible={isOpen}
        onDismiss={close}
        accessibilityLabel={product?.productDesc ?? t('stepOne.selectProduct.a11yLabel')}
      >
        {product ? (
          <ProductInfo
            product={product}
            showConfirm={isNew}
            onConfirm={confirm}
            onDismiss={isNew ? openChooser : close}
            {...tID('stepOne.productInfo', { testID })}
          />
        ) : (
          <SelectProduct
            selectedProducts={products}
            onSelect={openInfo}
            onDismiss={close}
            {...tID('stepOne.selectProduct', { testID })}
          />
        )}
      </KsUiModalFullScreen>
    </>
  );
}
