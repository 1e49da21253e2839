import { KsUiButton, KsUiInfoTile, KsUiLoader, KsUiSpacing } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useAppNavigation } from '@/routes/navigation';
import { confirm } from '@/shared/confirm';
import { tID } from '@/shared/testId';
import { type UserAddress, useUser } from '@/store';
import { textStyles } from '@/theme';

import { Panel } from './Panel';

/** The stored address, with buttons to change and delete it. Put it in a scroll view. */
export function KnownAddress() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { addressForValidation, setAddress, setCanUseAddress } = useUser();

  const triggerDeleteAddress = async () => {
    const isConfirmed = await confirm(
      t('knownAddress.alert.title'),
      t('knownAddress.alert.intro'),
      { text: t('knownAddress.alert.cancel'), style: 'cancel' },
      { text: t('knownAddress.alert.confirm') },
    );
    if (!isConfirmed) return;
    setAddress();
    setCanUseAddress('ask');
  };

  return (
    <Panel
      buttons={
        <>
          <KsUiButton
            variant="secondary"
            modBlock
            modLarge
            accessibilityLabel={t('knownAddress.edit.a11yLabel')}
            onPress={() => navigation.navigate('change-address')}
            {...tID('address.known.change')}
          >
            {t('knownAddress.edit.value')}
          </KsUiButton>
          <KsUiButton
            variant="naked"
            modNakedAction
            modBlock
            icon="trash"
            accessibilityLabel={t('knownAddress.delete.a11yLabel')}
            onPress={() => void triggerDeleteAddress()}
            {...tID('address.known.delete')}
          >
            {t('knownAddress.delete.value')}
          </KsUiButton>
        </>
      }
    >
      {addressForValidation ? (
        <AddressTile address={addressForValidation} />
      ) : (
        <KsUiLoader message={t('general.loading')} {...tID('onboarding-address-info-tile-loading')} />
      )}
      <KsUiSpacing size="medium" />
      <Text style={textStyles.paragraph} {...tID('address.known.intro')}>
        {t('knownAddress.intro.value')}
      </Text>
    </Panel>
  );
}

function AddressTile({ address }: { address: UserAddress }) {
  const lines = [
    [address.street, address.number, address.index],
    [address.postalCode, address.municipality],
  ].map((parts) => parts.filter(Boolean).join(' '));
  return (
    <KsUiInfoTile
      title={lines.join('\n')}
      accessibilityLabel={lines.join(', ')}
      numberOfLines={0}
      badgeProps={{ icon: 'pin', variant: 'alt', border: true }}
      variant="xlarge"
      titleSize="medium"
      modShadow
      modCentered
      {...tID('address.known')}
    />
  );
}
