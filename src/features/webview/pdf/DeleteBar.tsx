import { View } from 'react-native';

import { KsUiButton, useAction, useToast } from '@/components';
import { useTranslation } from '@/i18n';
import { deleteFile } from '@/platform/files';
import { useAppNavigation } from '@/routes/navigation';
import { confirm } from '@/shared/confirm';
import { DIGITAL_WALLET, isWalletFile, type WalletKind } from '@/shared/wallet';

import { PdfLogger } from '../logger';
import { styles } from './styles';

export function DeleteBar({ url, walletDir = DIGITAL_WALLET }: { url: string; walletDir?: WalletKind }) {
  const { t } = useTranslation('wallet');
  const navigation = useAppNavigation();
  const toast = useToast();

  async function remove() {
    if (!(await confirm(t(`alert.delete.${walletDir}`)))) return;
    if (!isWalletFile(url)) throw new Error('Refused to delete a file outside the wallet');
    await deleteFile(url);
    navigation.navigate('wallet', { screen: 'wallet-overview' });
    toast.show(t('overview.documents.toast.delete'), { type: 'warning' });
  }
  const { run } = useAction(() =>
    remove().catch((error: unknown) => {
      PdfLogger.error(error);
      toast.show(t('errors.delete'), { type: 'error' });
    }),
  );

  return (
    <View style={styles.deleteButtonContainer}>
      <KsUiButton
        variant="naked"
        modNakedAction
        modBlock
        modLarge
        icon="bin"
        accessibilityLabel={t('pdf.button.delete.a11yLabel')}
        onPress={run}
        testID="pdf.delete"
      >
        {t('pdf.button.delete.value')}
      </KsUiButton>
    </View>
  );
}
