import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Address, OverviewAddress } from '@/features/address/screens/Address';
import { ChangeAddress } from '@/features/address/screens/ChangeAddress';
import type { ScreenProps } from '@/routes/navigation';
import type { AddressRouteParams } from '@/routes/params/address';
import { colorsRaw } from '@/theme';

import type { Screens } from '../Stack';

export const addressScreens: Screens<keyof AddressRouteParams> = {
  address: { getComponent: () => Address },
  'overview-address': { getComponent: () => OverviewAddress },
  'change-address': { getComponent: () => ChangeAddress },
};

const ChangeAddressInSafeArea = (props: ScreenProps<'change-address'>) => (
  <SafeAreaView style={styles.page}>
    <ChangeAddress {...props} />
  </SafeAreaView>
);

/** For the onboarding, which has no top bar and no tab bar. */
export const fullScreenAddressForm: Screens<'change-address'> = {
  'change-address': { getComponent: () => ChangeAddressInSafeArea },
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colorsRaw['ks-white'] } });
