/*
 * Both buttons go through `apply`, which changes the stored key first and then restarts.
 */
import { storage } from '@/config';

import { saveAndRestart } from '../restart';
import { DebugButton } from './controls';

type Props = { storageKey: string; value: unknown; beforeRestart?: () => void };

/** Stores or removes an override of the configuration, and restarts so that it takes effect. */
export function OverrideButtons({ storageKey, value, beforeRestart }: Props) {
  function apply(json?: string) {
    // An empty selection still counts as an override: `JSON.stringify([])` gives "[]", which is
    // truthy and gets stored.
    if (json) storage.set(storageKey, json);
    else storage.delete(storageKey);
    // Must precede the restart, because `saveAndRestart` saves the state first.
    beforeRestart?.();
    saveAndRestart();
  }

  return (
    <>
      <DebugButton
        label="Reset Overrides"
        variant="secondary"
        modDisabled={!storage.getString(storageKey)}
        onPress={() => apply()}
      />
      <DebugButton label="Opslaan" onPress={() => apply(JSON.stringify(value))} />
    </>
  );
}
