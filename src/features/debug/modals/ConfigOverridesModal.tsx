/*
 * Edits the base URL for web views in local state; nothing is stored until `OverrideButtons`
 * writes it and restarts.
 */
import { useState } from 'react';

import config, { STORAGE_KEYS } from '@/config';

import { Note, TextField } from '../components/controls';
import { DebugModal, type ModalProps } from '../components/DebugModal';
import { OverrideButtons } from '../components/OverrideButtons';

export function ConfigOverridesModal({ onClose }: ModalProps) {
  // Read once on mount. Saving stores `{ WEB_URL: webUrl }` as the entire override, replacing
  // whatever the key held before.
  const [webUrl, setWebUrl] = useState(config.WEB_URL);
  return (
    <DebugModal title="Config Editor" closeLabel="Annuleren" onClose={onClose}>
      <Note>Hiermee kan je de base url voor webviews aanpassen. Geen trailing slash toevoegen.</Note>
      <TextField
        label="Web URL"
        note="Beide acties triggeren een app restart"
        value={webUrl}
        onChangeText={setWebUrl}
      />
      <OverrideButtons storageKey={STORAGE_KEYS.CONFIG_OVERRIDE} value={{ WEB_URL: webUrl }} />
    </DebugModal>
  );
}
