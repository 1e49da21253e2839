import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/kit/button/Button';
import { ksUiTheme, useThemeAwareObject } from '@/kit/context';
import { useToast } from '@/kit/toast';
import { Text } from '@/platform/text';

import { FullScreenModal } from './FullScreenModal';
import { Modal, type ModalProps } from './Modal';
import { SecondModal } from './second';

const message = 'Wil je deze kaart uit je portefeuille verwijderen?';

function Opener({ label, ...props }: ModalProps & { label: string }) {
  const [isVisible, setIsVisible] = useState(false);
  const { paragraph } = useThemeAwareObject(ksUiTheme.textStyles);
  return (
    <View>
      <Button variant="secondary" onPress={() => setIsVisible(true)}>
        {label}
      </Button>
      <Modal isVisible={isVisible} onBackPress={() => setIsVisible(false)} {...props}>
        <Text style={paragraph}>{props.children ?? message}</Text>
        <Button modBlock onPress={() => setIsVisible(false)}>
          Verwijder de kaart
        </Button>
      </Modal>
    </View>
  );
}

function SheetWithToast() {
  const [isVisible, setIsVisible] = useState(false);
  const toast = useToast();
  return (
    <View>
      <Button variant="secondary" onPress={() => setIsVisible(true)}>
        Open met een melding
      </Button>
      <SecondModal isVisible={isVisible} onBackPress={() => setIsVisible(false)}>
        <Button modBlock onPress={() => toast.show('Je voorkeuren zijn bewaard', { type: 'success' })}>
          Bewaar je voorkeuren
        </Button>
      </SecondModal>
    </View>
  );
}

function Page() {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <View>
      <Button variant="secondary" onPress={() => setIsVisible(true)}>
        Open een hele pagina
      </Button>
      <FullScreenModal visible={isVisible} onRequestClose={() => setIsVisible(false)}>
        <View style={{ padding: 60 }}>
          <Button onPress={() => setIsVisible(false)}>Sluit de pagina</Button>
        </View>
      </FullScreenModal>
    </View>
  );
}

export default [
  { title: 'Venster onderaan', render: () => <Opener label="Open onderaan" /> },
  { title: 'Venster in het midden', render: () => <Opener label="Open in het midden" position="center" /> },
  { title: 'Weg te vegen venster', render: () => <Opener label="Open een blad" position="bottom-sheet" /> },
  {
    title: 'Veel tekst',
    render: () => <Opener label="Open een lang venster">{`${message} `.repeat(40)}</Opener>,
  },
  { title: 'Venster met een melding erboven', render: () => <SheetWithToast /> },
  { title: 'Venster over het hele scherm', render: () => <Page /> },
];
