import { KsUiButton } from '@/kit/second';

import { LoginEmptyState } from './LoginEmptyState';
import { useLoginContext } from './LoginProvider';
import { LoginScrollView } from './LoginScrollView';

function Opener() {
  const { ref } = useLoginContext();
  return <KsUiButton onPress={() => ref.current?.showModal()}>Meld u aan</KsUiButton>;
}

export default [
  { title: 'In een blad', render: () => <Opener /> },
  { title: 'Op een leeg scherm', render: () => <LoginEmptyState /> },
  { title: 'In een scherm', render: () => <LoginScrollView /> },
];
