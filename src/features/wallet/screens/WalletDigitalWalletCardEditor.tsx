import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  KsUiButton,
  KsUiContainer,
  KsUiEditInputField,
  KsUiErrorMessage,
  KsUiSpacing,
  rules,
  useField,
  useForm,
} from '@/components';
import { useTranslation } from '@/i18n';
import { randomUUID } from '@/platform/uuid';
import type { ScreenProps } from '@/routes/navigation';
import { confirm } from '@/shared/confirm';
import { useUser } from '@/store';
import { colorsRaw, spacing } from '@/theme';

import { cardTypeName } from '../cardTypes';
import { BarcodeCard } from '../components/BarcodeCard';
import { DeleteButton, FormPage } from '../components/FormPage';
import { EidSection } from '../components/LabelItem';
import { PictureSelector } from '../components/PictureSelector';
import { dataMatrixEidValidation } from '../identityCard';
import { deleteCard, photosWithout, saveCard } from '../storage/cards';
import { useWalletChange } from '../useWalletChange';

const testID = 'wallet-digitalWalletCardEditor';

/** Adds a card that was just scanned or photographed, or changes or deletes a stored one. */
export function WalletDigitalWalletCardEditor({ route }: ScreenProps<'wallet-digital-wallet-card-editor'>) {
  const card = route.params ?? {};
  const { cardType = 'other', barcode = '', format = 'code128', usesBarcode, images = [] } = card;
  const storedId = card.routePath === 'wallet' ? card.id : undefined;

  const { t } = useTranslation('wallet');
  const { person } = useUser();
  const { status, run } = useWalletChange();
  const [selection, setSelection] = useState(images);
  const form = useForm(
    { fileName: card.title || cardTypeName(cardType, person?.usedFirstName), comment: card.comment ?? '' },
    { fileName: [rules.trimmed(rules.required(t('digitalWalletCardEditor.inputField.name.errorMessage')))] },
  );
  const name = useField(form, 'fileName');
  const comment = useField(form, 'comment');

  const isEmpty = !barcode && selection.length === 0;
  const isChanged =
    form.isDirty || selection.length !== images.length || photosWithout(selection, images).length > 0;

  const save = () =>
    run('save', async () => {
      const { hasAllPhotos } = await saveCard(
        {
          id: storedId ?? randomUUID(),
          images: selection,
          cardType,
          usesBarcode,
          barcode,
          format,
          title: name.value,
          date: new Date().toISOString(),
          comment: comment.value,
        },
        storedId ? images : [],
      );
      if (!hasAllPhotos) return { message: t('errors.somePhotos'), type: 'warning' };
      return { message: t(`overview.digitalWallet.toast.${storedId ? 'edit' : 'save'}`), type: 'success' };
    });

  async function remove(id: string) {
    if (!(await confirm(t('alert.delete.digital-wallet')))) return;
    await run('delete', async () => {
      await deleteCard(id, images);
      return { message: t('overview.digitalWallet.toast.delete'), type: 'warning' };
    });
  }

  const preview = usesBarcode && (
    <View style={styles.cardHeader}>
      <KsUiContainer>
        <BarcodeCard barcode={barcode} formatBarcode={format} cardType={cardType} />
      </KsUiContainer>
    </View>
  );

  const buttons = (
    <>
      {!!storedId && (
        <DeleteButton onPress={() => remove(storedId)} testID={`${testID}.button-delete`}>
          {t('digitalWalletCardEditor.button.digitalWallet.delete.value')}
        </DeleteButton>
      )}
      <KsUiButton
        modBlock
        modLarge
        status={status}
        modDisabled={!form.isValid || isEmpty || (!!storedId && !isChanged)}
        onPress={save}
        testID={`${testID}.button-${storedId ? 'edit' : 'add'}`}
      >
        {storedId
          ? t('digitalWalletCardEditor.button.rename.value')
          : t('digitalWalletCardEditor.button.digitalWallet.save.value')}
      </KsUiButton>
    </>
  );

  const nameKey = 'digitalWalletCardEditor.inputField.name';
  return (
    <FormPage preview={preview} buttons={buttons}>
      <KsUiEditInputField
        isCompact
        isEditing
        firstOnFocus={!usesBarcode}
        title={t(`${nameKey}.title.value`)}
        optionalTitle={` ${t(`${nameKey}.subTitle.value`)}`}
        a11yLabel={`${t(`${nameKey}.title.a11yLabel`)} ${t(`${nameKey}.subTitle.a11yLabel`)}`}
        value={name.value}
        onChangeText={name.onChange}
        onBlur={name.onBlur}
        modError={!!name.error}
        errorMessage={name.error}
        testID={`edit-input-field.${cardType}`}
      />
      {dataMatrixEidValidation(barcode, cardType, format) && <EidSection barcode={barcode} />}
      <View style={styles.negativeSpacer}>
        <KsUiEditInputField
          isCompact
          isEditing
          title={t('digitalWalletCardEditor.inputField.comment.title.value')}
          // Draws the title as the name's, which has an addition.
          optionalTitle=" "
          a11yLabel={t('digitalWalletCardEditor.inputField.comment.title.a11yLabel')}
          value={comment.value}
          onChangeText={comment.onChange}
          testID={`comment-input-field.${cardType}`}
        />
      </View>
      <KsUiSpacing size="small" />
      <PictureSelector selectedImages={selection} setSelectedImages={setSelection} />
      {isEmpty && <KsUiErrorMessage style={styles.error}>{t('errors.noPhoto')}</KsUiErrorMessage>}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  cardHeader: { padding: spacing['ks-spacing-small'], backgroundColor: colorsRaw['ks-athens-gray-blue'] },
  negativeSpacer: { marginTop: -spacing['ks-spacing-xsmall'] },
  error: { marginTop: spacing['ks-spacing-xsmall'] },
});
