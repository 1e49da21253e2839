import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { KsUiDivider, KsUiMenuListItem, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useWalletNavigation } from '@/routes/navigation';
import { tID } from '@/shared/testId';
import { type ThemeCodes, useGaldrum } from '@/store';
import { colorsRaw, spacing, textStyles } from '@/theme';

import { SheetBody, WalletSheetHeader } from '../components/Sheet';
import { voucherPage } from '../vouchers/voucherState';

export type AddSection = 'overview' | 'digital-wallet' | 'documents' | 'galdrum';

export type SectionProps = {
  /** Closes the sheet. */
  onDismiss: () => void;
  /** Returns to the first section; absent when the sheet didn't open there. */
  onBackPress?: () => void;
  testID?: string;
};

const Options = ({ options }: { options: { title: string; onPress: () => unknown }[] }) =>
  options.map((option, index) => (
    <Fragment key={option.title}>
      <KsUiMenuListItem {...option} accessibilityLabel={option.title} {...tID(`option.${index}`)} />
      <KsUiDivider />
    </Fragment>
  ));

type Props = SectionProps & {
  onSection: (section: AddSection) => void;
  getThemeCodes: () => Promise<ThemeCodes>;
};

export function OptionsOverview({ onDismiss, onSection, getThemeCodes, testID }: Props) {
  const { t } = useTranslation('wallet');
  const navigation = useWalletNavigation();
  const { isGaldrumActivationEnabled } = useGaldrum();

  function orderVouchers() {
    onDismiss();
    navigation.navigate('webview-embed-sdk', {
      ...voucherPage('/bestellen'),
      backLabel: t('common:general.back.title'),
    });
  }

  function openCertificates() {
    onDismiss();
    navigation.navigate('attest-overview');
  }

  async function openCovidTheme() {
    onDismiss();
    const { covid } = await getThemeCodes();
    const backLabel = t('common:themeOverview.title.value');
    if (covid) navigation.navigate('lumex-theme-detail', { backLabel, lumexCode: covid });
    else navigation.navigate('lumex-theme-overview', { backLabel });
  }

  const options = [
    { title: t('addModal.options.digitalWallet'), onPress: () => onSection('digital-wallet') },
    { title: t('addModal.options.serviceVouchers'), onPress: orderVouchers },
    { title: t('addModal.options.attest'), onPress: openCertificates },
    { title: t('addModal.options.covid'), onPress: openCovidTheme },
    { title: t('addModal.options.document'), onPress: () => onSection('documents') },
    ...(isGaldrumActivationEnabled
      ? [{ title: t('addModal.options.galdrum'), onPress: () => onSection('galdrum') }]
      : []),
  ];

  return (
    <>
      <WalletSheetHeader title={t('addModal.header.value')} onDismiss={onDismiss} testID={testID} />
      <SheetBody>
        <Text style={styles.intro}>{t('addModal.body.value')}</Text>
        <KsUiTitle variant="h5" testID="onboarding-change-address-modal">
          {t('addModal.subTitle.value')}
        </KsUiTitle>
        <Options options={options} />
      </SheetBody>
    </>
  );
}

export function GaldrumOptions({ onDismiss, onBackPress, testID }: SectionProps) {
  const { t } = useTranslation('wallet');
  const navigation = useWalletNavigation();
  const galdrum = useGaldrum();

  function open(url: string) {
    galdrum.activateGaldrumAddon();
    onDismiss();
    navigation.navigate('webview-embed-sdk', {
      url,
      ssoName: galdrum.galdrumEmbedClient,
      backLabel: t('common:general.back.title'),
    });
  }

  const options = [
    { title: t('addModal.addGaldrum.galdrum.value'), onPress: () => open(galdrum.galdrumEmbedUrl) },
    { title: t('addModal.addGaldrum.nocturne.value'), onPress: () => open(galdrum.galdrumNocturneEmbedUrl) },
  ];

  return (
    <>
      <WalletSheetHeader
        title={galdrum.galdrumEmbedTitle}
        titleLabel={t('addModal.options.galdrum')}
        onBackPress={onBackPress}
        testID={testID}
      />
      <SheetBody>
        <KsUiTitle variant="h5" accessibilityLabel={t('addModal.subTitle.value')}>
          {t('addModal.addGaldrum.subtitle')}
        </KsUiTitle>
        <Options options={options} />
      </SheetBody>
    </>
  );
}

const styles = StyleSheet.create({
  intro: {
    ...textStyles.paragraph,
    marginBottom: spacing['ks-spacing-normal'],
    color: colorsRaw['ks-pale-sky'],
  },
});
