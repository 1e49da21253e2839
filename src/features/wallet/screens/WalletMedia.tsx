import { NavigationContext } from '@react-navigation/native';
import { useContext, useLayoutEffect, useState } from 'react';

import { HeaderRight, KsUiButton, ShareButton } from '@/components';
import { useTranslation } from '@/i18n';
import { deleteFile, mediaTypeOf } from '@/platform/files';
import { shareFiles } from '@/platform/share';
import type { ScreenProps } from '@/routes/navigation';
import type { WalletMediaParams } from '@/routes/params/wallet';
import { confirm } from '@/shared/confirm';
import { getSafeFileName, isWalletFile } from '@/shared/wallet';

import { DocumentForm, NewDocument } from '../components/DocumentForm';
import { DeleteButton } from '../components/FormPage';
import { renameDocument } from '../storage/documents';
import { imageExtension } from '../storage/extensions';
import { useWalletChange } from '../useWalletChange';

/** An image document: one that was just picked, or one in the wallet. */
export function WalletMedia({ route: { params } }: ScreenProps<'wallet-media'>) {
  return params.viewedFromWalletOverview && isWalletFile(params.path) ? (
    <StoredDocument {...params} />
  ) : (
    <NewDocument {...params} hasToast fieldTestID={`wallet-media.new-file.${params.cardType}`} />
  );
}

function StoredDocument({ path, title = '', walletDir, lastModified }: WalletMediaParams) {
  const { t } = useTranslation('wallet');
  const screen = useContext(NavigationContext);
  const [name, setName] = useState(title);
  const { status, run } = useWalletChange();
  useLayoutEffect(() => screen?.setOptions({ title }), [screen, title]);

  const share = () =>
    shareFiles([
      {
        name: `${name || title}.${imageExtension(path)}`,
        type: mediaTypeOf(path) ?? 'image/jpeg',
        location: path,
      },
    ]);

  const rename = () =>
    run('save', async () => {
      await renameDocument(path, name, walletDir);
      return { message: t('overview.documents.toast.edit'), type: 'success' };
    });

  async function remove() {
    if (!(await confirm(t(`alert.delete.${walletDir}`)))) return;
    await run('delete', async () => {
      await deleteFile(path);
      return { message: t('overview.documents.toast.delete'), type: 'warning' };
    });
  }

  const button =
    name === title ? (
      <DeleteButton onPress={remove} testID="wallet-media.button-delete">
        {t('media.button.documents.delete.value')}
      </DeleteButton>
    ) : (
      <KsUiButton
        modBlock
        modLarge
        modDisabled={!getSafeFileName(name)}
        status={status}
        onPress={rename}
        testID="wallet-media.existing-file.button-rename"
      >
        {t('media.button.rename.value')}
      </KsUiButton>
    );

  return (
    <>
      <HeaderRight>
        <ShareButton onShare={share} testID="media.share" />
      </HeaderRight>
      <DocumentForm
        path={path}
        name={name}
        onChangeName={setName}
        lastModified={lastModified}
        button={button}
        fieldTestID="wallet-media.existing-file.edit-input-field"
      />
    </>
  );
}
