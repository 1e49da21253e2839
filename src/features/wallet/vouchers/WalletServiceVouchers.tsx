import { StyleSheet, View } from 'react-native';

import {
  type IconName,
  KsUiAlert,
  KsUiInfoTileEmptyState,
  KsUiInfoTilePressable,
  KsUiLink,
  KsUiLoader,
  KsUiMark,
  KsUiSpacing,
  KsUiUnauthorized,
} from '@/components';
import { sites } from '@/config/settings';
import { useTranslation } from '@/i18n';
import { Work } from '@/illustrations';
import { useWalletNavigation } from '@/routes/navigation';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { openOutside } from '@/shared/openOutside';
import { useUser } from '@/store';
import { spacing } from '@/theme';

import { WalletAlert } from '../tiles/Tile';
import { Inset, Section } from '../tiles/WalletTheme';
import {
  type ServiceVoucherBalance,
  type ServiceVoucherCustomer,
  useGetBalanceQuery,
  useGetCustomerQuery,
} from './api';
import { balanceTexts, voucherPage, voucherState } from './voucherState';

export function WalletServiceVouchers() {
  const { t } = useTranslation('wallet');
  const { isLoggedIn } = useUser();
  return (
    <Section title={t('overviewServiceVouchers.header.value')}>
      {isLoggedIn ? (
        <Inset>
          <WalletServiceVouchersContent />
        </Inset>
      ) : (
        <KsUiUnauthorized title={t('overviewServiceVouchers.notLoggedIn.title.value')} />
      )}
    </Section>
  );
}

function WalletServiceVouchersContent() {
  const { t } = useTranslation('wallet');
  const navigation = useWalletNavigation();
  const isTextLarge = useIsTextLarge();
  const customer = useGetCustomerQuery();
  const balance = useGetBalanceQuery();
  const state = voucherState(customer, balance);

  const open = (path: '' | '/inschrijven') =>
    navigation.navigate('webview-embed-sdk', { ...voucherPage(path), backLabel: t('header.value') });

  function retry() {
    if (customer.data?.status !== 'actief') void customer.refetch();
    if (!balance.data) void balance.refetch();
  }

  switch (state) {
    case 'loading':
      return <KsUiLoader message={t('common:general.loading')} />;
    case 'noContract':
      return (
        <KsUiInfoTileEmptyState
          illustration={!isTextLarge && <Work />}
          title={t('overviewServiceVouchers.noContract.title.value')}
          subtitle={t('overviewServiceVouchers.noContract.subtitle.value')}
          subSection={
            <>
              <KsUiSpacing size="xsmall" />
              <KsUiLink
                accessibilityRole="button"
                modTextDecoration={false}
                onPress={() => open('/inschrijven')}
              >
                {t('overviewServiceVouchers.noContract.subSection.value')}
              </KsUiLink>
            </>
          }
        />
      );
    case 'blocked':
    case 'frozen':
      return (
        <KsUiAlert
          variant="warning"
          title={t(`overviewServiceVouchers.${state}.title.value`)}
          subtitle={t(`overviewServiceVouchers.${state}.subtitle.value`)}
          buttonProps={{
            children: t(`overviewServiceVouchers.${state}.button.value`),
            onPress: () =>
              openOutside(`https://${sites.serviceVouchers}/burger/info/inschrijving/wie-mag-gebruiken`),
          }}
          wrapperStyle={styles.alert}
        />
      );
    case 'error':
      return (
        <WalletAlert
          title={t('overviewServiceVouchers.error.title.value')}
          onRetry={retry}
          style={styles.alert}
        />
      );
    case 'active':
      return (
        <WalletServiceVouchersData
          customer={customer.data!}
          balance={balance.data!}
          onPress={() => open('')}
        />
      );
  }
}

type DataProps = { customer: ServiceVoucherCustomer; balance: ServiceVoucherBalance; onPress: () => void };

function WalletServiceVouchersData({ customer, balance, onPress }: DataProps) {
  const { title, subtitle, expiry } = balanceTexts(balance);
  const hasVouchers = balance.totaalBeschikbaar > 0;
  const hasMaternityHelp = ['beiden', 'enkelMoederschapshulp'].includes(customer.productStatus ?? '');
  const icons: IconName[] = hasMaternityHelp ? ['money-note', 'baby-bottle'] : ['money-note'];
  return (
    <KsUiInfoTilePressable
      variant="large"
      status={hasVouchers ? 'default' : 'warning'}
      title={title}
      modMarkTitle={false}
      subtitle={subtitle}
      accessibilityLabel={[title, subtitle, expiry].filter(Boolean).join(', ')}
      badgeProps={icons.map((icon) => ({ icon, border: true, variant: hasVouchers ? 'alt' : 'warning' }))}
      subSection={
        expiry && (
          <View style={styles.expiry}>
            <KsUiMark variant="warning" size="xsmall">
              {expiry}
            </KsUiMark>
          </View>
        )
      }
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  alert: { marginBottom: spacing['ks-spacing-normal'] },
  expiry: { marginTop: spacing['ks-spacing-xxsmall'] },
});
