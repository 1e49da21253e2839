import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { colorsRaw, rem, spacing } from '@/theme';

import { DeleteButton } from '../components/FormPage';
import { SheetBody, SheetFooter, WalletSheetHeader } from '../components/Sheet';
import { useWalletChange } from '../useWalletChange';
import { UitPasDetailCarousel, UitPasDetailForm } from './UitPasCards';
import { useUitpas } from './useUitpas';

/** Removing the pass asks no confirmation: it can be fetched again at any time. */
export function EditUitPas({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useTranslation('uitpas');
  const { cards, remove } = useUitpas();
  const { run } = useWalletChange();
  const [index, setIndex] = useState(0);
  const card = cards[index];

  const removePass = () =>
    run('delete', async () => {
      remove();
      onDismiss();
      return { message: t('wallet:overview.digitalWallet.toast.delete'), type: 'warning' };
    });

  return (
    <>
      <WalletSheetHeader
        title={t('edit.value')}
        onDismiss={onDismiss}
        testIDs={{ title: 'edit-uitpas', dismiss: 'add-uitpas-cancel' }}
      />
      <SheetBody>
        <View style={styles.cards}>
          <UitPasDetailCarousel
            cards={cards}
            activeSlide={index}
            onSlideChanged={setIndex}
            centerSingleCard
          />
        </View>
        {card && <UitPasDetailForm card={card} />}
        <SheetFooter>
          <DeleteButton icon="trash" onPress={removePass} testID="edit-uitpas-remove">
            {t('removeButton.value')}
          </DeleteButton>
        </SheetFooter>
      </SheetBody>
    </>
  );
}

const inset = spacing['ks-spacing-small'];

const styles = StyleSheet.create({
  cards: {
    justifyContent: 'center',
    minHeight: rem(30),
    margin: -inset,
    marginBottom: inset,
    paddingTop: inset,
    backgroundColor: colorsRaw['ks-athens-gray'],
  },
});
