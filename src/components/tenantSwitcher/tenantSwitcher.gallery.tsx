/*
 * Opens the tenant picker from a button. It is mounted only while open, so an abandoned choice is
 * gone at the next opening.
 */
import { KsUiButton } from '@/kit/second';
import { useBoolean } from '@/shared/hooks/useBoolean';

import { TenantChangeModal } from './TenantChangeModal';

function Example() {
  const [isOpen, modal] = useBoolean();
  return (
    <>
      <KsUiButton onPress={modal.on}>Kies een andere gemeente</KsUiButton>
      {isOpen && <TenantChangeModal onClose={modal.off} />}
    </>
  );
}

export default [{ title: 'Gemeente kiezen in een demoversie', render: () => <Example /> }];
