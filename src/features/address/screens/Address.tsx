import { StyleSheet } from 'react-native';

import { KsUiHeader, KsUiOffline, KsUiScrollView } from '@/components';
import { isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';
import { colorsRaw } from '@/theme';

import { type AddressSubject, EmptyAddress } from '../components/EmptyAddress';
import { KnownAddress } from '../components/KnownAddress';

export function Address() {
  const { t } = useTranslation('recycling');
  return (
    <AddressPage
      title={t('address.title.value')}
      titleAccessibilityLabel={t('address.title.a11yLabel')}
      subject="recycling"
      {...tID('recycling.address')}
    />
  );
}

/** Also the address screen of the profile. */
export function OverviewAddress() {
  const { t } = useTranslation('profile');
  return (
    <AddressPage
      title={t('address.title.value')}
      titleAccessibilityLabel={t('address.title.a11yLabel')}
      subject={isKestria() ? 'recyclingAndSport' : 'recycling'}
      isPale
      {...tID('profile.address')}
    />
  );
}

type Props = {
  title: string;
  titleAccessibilityLabel: string;
  subject: AddressSubject;
  isPale?: boolean;
  testID?: string;
};

function AddressPage({ subject, isPale, ...header }: Props) {
  const { address } = useUser();
  return (
    <KsUiScrollView
      contentContainerStyle={isPale && styles.pale}
      props={{ keyboardShouldPersistTaps: 'handled' }}
    >
      <KsUiHeader {...header} titleVariant="h1" modBackButton modColorConfig />
      <KsUiOffline />
      {address ? <KnownAddress /> : <EmptyAddress subject={subject} />}
    </KsUiScrollView>
  );
}

const styles = StyleSheet.create({ pale: { backgroundColor: colorsRaw['ks-athens-gray-light'] } });
