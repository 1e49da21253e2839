import { KsUiButton } from '@/kit/second';
import { useToast } from '@/kit/toast';

import { LoginEmptyState } from './LoginEmptyState';
import { useLoginContext } from './LoginProvider';
import { LoginScrollView } from './LoginScrollView';
import { MainButtons } from './MethodButtons';

function Opener() {
  const { ref } = useLoginContext();
  return <KsUiButton onPress={() => ref.current?.showModal()}>Meld u aan</KsUiButton>;
}

function OpenerWithToasts() {
  const { ref } = useLoginContext();
  const toast = useToast();
  const open = () => {
    toast.show('U bent automatisch afgemeld.', { duration: 0, closeable: true });
    setTimeout(() => ref.current?.showModal(), 1000);
    setTimeout(() => toast.show('Aanmelden mislukt', { type: 'error' }), 2000);
  };
  return <KsUiButton onPress={open}>Toon meldingen</KsUiButton>;
}

export default [
  { title: 'In een blad', render: () => <Opener /> },
  { title: 'Met een oude en een nieuwe melding', render: () => <OpenerWithToasts /> },
  { title: 'Op een leeg scherm', render: () => <LoginEmptyState /> },
  { title: 'In een scherm', render: () => <LoginScrollView /> },
  {
    title: 'Zonder andere opties',
    render: () => <MainButtons modHideOtherOptions onChoose={() => undefined} />,
  },
];
