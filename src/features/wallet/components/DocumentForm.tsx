import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { ImageViewer, KsUiButton, KsUiEditInputField, KsUiImage, Pressable } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { tID } from '@/shared/testId';
import { getSafeFileName, type WalletKind } from '@/shared/wallet';
import { colorsRaw, spacing, textStyles } from '@/theme';

import { WalletLogger } from '../logger';
import { saveDocument } from '../storage/documents';
import { useWalletChange } from '../useWalletChange';
import { FormPage } from './FormPage';

type Props = {
  path: string;
  name: string;
  onChangeName: (name: string) => void;
  lastModified?: string;
  button: ReactNode;
  fieldTestID: string;
};

/** An image with the field for its name. */
export function DocumentForm({ path, name, onChangeName, lastModified, button, fieldTestID }: Props) {
  const { t } = useTranslation('wallet');
  const { height } = useWindowDimensions();
  const [isViewing, viewer] = useBoolean();
  const [initialName] = useState(name);
  const preview = (
    <Pressable role="button" aria-label={t('common:imageViewer.image')} onPress={viewer.on}>
      <KsUiImage
        source={path}
        contentFit="cover"
        style={{ width: '100%', height: height / 2 }}
        onLoad={({ source }) => WalletLogger.info('Image loaded. Size: ', `${source.width}x${source.height}`)}
        onLoadEnd={() => WalletLogger.info('media has loaded.')}
      />
    </Pressable>
  );
  return (
    <FormPage preview={preview} buttons={button}>
      <KsUiEditInputField
        title={t('media.inputField.value')}
        optionalTitle={` ${t('media.inputField.subTitle')}`}
        a11yLabel={`${t('media.inputField.value')} ${t('media.inputField.subTitle')}`}
        value={name}
        onChangeText={onChangeName}
        // A stored document may well have a name of digits.
        modError={!!name.trim() && !getSafeFileName(name) && !(lastModified && name === initialName)}
        errorMessage={t('errors.noLetters')}
        testID={fieldTestID}
      />
      {!!lastModified && (
        <Text style={styles.date} {...tID('wallet-media.existing-file.text-last-modified')}>
          {lastModified}
        </Text>
      )}
      <ImageViewer images={[{ uri: path }]} visible={isViewing} onRequestClose={viewer.off} />
    </FormPage>
  );
}

type NewProps = {
  path: string;
  title?: string;
  walletDir: WalletKind;
  hasToast?: boolean;
  fieldTestID: string;
};

/** Names an image that isn't in the wallet yet, and stores a copy of it. */
export function NewDocument({ path, title = '', walletDir, hasToast, fieldTestID }: NewProps) {
  const { t } = useTranslation('wallet');
  const [name, setName] = useState(title);
  const { status, run } = useWalletChange();

  const save = () =>
    run('save', async () => {
      await saveDocument(path, name, walletDir);
      return hasToast ? { message: t('overview.documents.toast.save'), type: 'success' } : undefined;
    });

  const button = (
    <KsUiButton
      modBlock
      modLarge
      modDisabled={!getSafeFileName(name)}
      status={status}
      onPress={save}
      testID="wallet-media.button-add"
    >
      {t('media.button.documents.save.value')}
    </KsUiButton>
  );
  return (
    <DocumentForm path={path} name={name} onChangeName={setName} button={button} fieldTestID={fieldTestID} />
  );
}

const styles = StyleSheet.create({
  date: {
    ...textStyles['body-xxsmall'],
    marginTop: spacing['ks-spacing-xxsmall'],
    color: colorsRaw['ks-pale-sky'],
  },
});
