/*
 * Lets a tester pick the functional services that the app treats as enabled. Ticking changes only
 * the local selection; `OverrideButtons` then stores it, or removes the override, and restarts.
 */
import { useState } from 'react';

import config, { STORAGE_KEYS } from '@/config';
import { FunctionalServices } from '@/shared/enums';

import { Choices, Note } from '../components/controls';
import { DebugModal, type ModalProps } from '../components/DebugModal';
import { OverrideButtons } from '../components/OverrideButtons';
import { useResets } from '../useResets';

export function FunctionalServicesModal({ onClose }: ModalProps) {
  // Starts with the configured names. One without a checkbox stays in the list and is saved again
  // with the rest.
  const [selection, setSelection] = useState(config.functionalServices);
  // Passed as `beforeRestart`, so the API cache is emptied before the state is saved.
  const { emptyCache } = useResets();
  return (
    <DebugModal title="Functional Services" closeLabel="Annuleer" onClose={onClose}>
      <Choices values={Object.values(FunctionalServices)} selection={selection} onChange={setSelection} />
      <Note>
        Hiermee kan je lokaal op de app feature flags aanzetten om bepaalde functionaliteiten weer te geven,
        sommige van deze functionaliteiten hebben ook bijhorende instellingen nodig in de BFA dus dit kan
        vreemd gedrag veroorzaken.
      </Note>
      <OverrideButtons
        storageKey={STORAGE_KEYS.FUNCTIONAL_SERVICES_OVERRIDE}
        value={selection}
        beforeRestart={emptyCache}
      />
    </DebugModal>
  );
}
