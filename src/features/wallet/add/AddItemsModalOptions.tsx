import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { KsUiButton, useToast } from '@/components';
import { useTranslation } from '@/i18n';
import { importPicture, pickFile, pickPictures } from '@/platform/pickers';
import { useWalletNavigation } from '@/routes/navigation';
import type { Openable, RouteArgs } from '@/routes/params';
import { tID } from '@/shared/testId';
import { getTitleFromFile } from '@/shared/wallet';
import { spacing } from '@/theme';

import { SheetBody, WalletSheetHeader } from '../components/Sheet';
import { WalletLogger } from '../logger';
import { isPdf } from '../storage/documents';
import { mayUseCamera } from './mayUseCamera';
import type { SectionProps } from './OptionsOverview';

const walletDir = 'documents';
const cardType = 'other';

const sources = [
  { name: 'camera', icon: 'camera' },
  { name: 'library', icon: 'images-copy' },
  { name: 'documents', icon: 'folder' },
] as const;

/** The three sources of a document. Each leads to the screen that names and stores it. */
export function AddItemsModalOptions(section: SectionProps) {
  const { t } = useTranslation('wallet');
  const navigation = useWalletNavigation();
  const toast = useToast();
  const isPicking = useRef(false);

  const leave = <Name extends Openable>(...route: RouteArgs<Name>) => {
    section.onDismiss();
    navigation.navigate<Name>(...route);
  };

  const pickers = {
    camera: async () => {
      if (await mayUseCamera()) leave('wallet-documents-camera', { walletDir });
    },
    library: async () => {
      const [picture] = await pickPictures();
      if (picture) leave('wallet-media', { cardType, walletDir, path: picture.uri });
    },
    documents: async () => {
      const file = await pickFile(['application/pdf', 'image/*']);
      if (!file) return WalletLogger.warn('cancelled');
      const title = getTitleFromFile(file.name) || file.name;
      if (isPdf(file)) leave('wallet-pdf-viewer', { walletDir, title, url: file.uri });
      // The wallet lists only JPEG and PNG, so any other image is converted.
      else leave('wallet-media', { cardType, walletDir, title, path: (await importPicture(file)).uri });
    },
  };

  async function pick(source: keyof typeof pickers) {
    if (isPicking.current)
      return WalletLogger.warn('multiple pickers were opened, only the last will be considered');
    isPicking.current = true;
    await pickers[source]().catch((error: unknown) => {
      WalletLogger.error('Could not pick a document: ', error);
      toast.show(t('errors.unreadableFile'), { type: 'error' });
    });
    isPicking.current = false;
  }

  return (
    <>
      <WalletSheetHeader title={t('addModal.addDocument.header.value')} {...section} />
      <SheetBody style={styles.buttons}>
        {sources.map(({ name, icon }) => (
          <KsUiButton
            key={name}
            variant="secondary"
            modBlock
            modLarge
            icon={icon}
            onPress={() => pick(name)}
            {...tID(`button-${name}`, section)}
          >
            {t(`addModal.addOptions.${name}.value`)}
          </KsUiButton>
        ))}
      </SheetBody>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: spacing['ks-spacing-normal'], paddingTop: spacing['ks-spacing-normal'] },
});
