import { KsUiButton } from '@/kit/second';
import { useBoolean } from '@/shared/hooks/useBoolean';

import { PictureSourceModal } from './PictureSourceModal';

function Example() {
  const [isOpen, sheet] = useBoolean();
  return (
    <>
      <KsUiButton onPress={sheet.on}>Voeg een foto toe</KsUiButton>
      <PictureSourceModal
        showModal={isOpen}
        onBackPress={sheet.off}
        onPressCamera={sheet.off}
        onPressLibrary={sheet.off}
      />
    </>
  );
}

export default [{ title: 'Camera of fotobibliotheek', render: () => <Example /> }];
