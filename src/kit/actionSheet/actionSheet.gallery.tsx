import { useState } from 'react';

import { Button } from '@/kit/button/Button';
import { Modal } from '@/kit/modal/Modal';

import { ActionSheet } from './ActionSheet';

function Question() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Button onPress={() => setIsOpen(true)}>Verwijder de kaart</Button>
      <Modal isVisible={isOpen} onBackPress={close} accessibilityLabel="Kaart verwijderen">
        <ActionSheet
          intro="Bent u zeker dat u deze kaart uit uw wallet wil verwijderen?"
          primaryButtonLabel="Verwijderen"
          onPressPrimaryButton={close}
          secondaryButtonLabel="Annuleren"
          onPressSecondaryButton={close}
        />
      </Modal>
    </>
  );
}

export default [
  {
    title: 'Twee acties',
    render: () => (
      <ActionSheet
        intro="Wilt u deze afspraak ook in uw kalender zetten?"
        primaryButtonLabel="Zet in mijn kalender"
        secondaryButtonLabel="Nu niet"
      />
    ),
  },
  { title: 'In een venster', render: () => <Question /> },
];
