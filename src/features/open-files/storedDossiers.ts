import * as v from 'valibot';

import { storage as plainStorage } from '@/config';
import { createValue, useValue } from '@/platform/observable';
import { openEncryptedStore } from '@/platform/storage';
import type { RootState } from '@/store';

import { type Dossier, dossierList } from './dossiers';

// The last list of dossiers outlives the session, so it has an encrypted store of its own and remembers its owner.
const storage = openEncryptedStore('open-files');
const KEY = 'openFileItems';
const storedList = v.object({ owner: v.string(), items: dossierList });

// Earlier versions kept the list unencrypted and without an owner.
plainStorage.delete(KEY);

function read() {
  try {
    return v.parse(storedList, JSON.parse(storage.getString(KEY) ?? ''));
  } catch {
    return undefined;
  }
}

const lastList = createValue(read());

/** The register number of the signed-in citizen: empty while it is unknown, undefined when signed out. */
export const selectOwner = ({ user }: Pick<RootState, 'user'>) =>
  user.auth?.accessToken ? (user.person?.registration?.id ?? '') : undefined;

export function storeDossiers(owner: string, items: Dossier[]) {
  storage.set(KEY, JSON.stringify({ owner, items }));
  lastList.set({ owner, items });
}

export function forgetDossiersOfOthers(owner: string) {
  if (lastList.get()?.owner === owner) return;
  storage.delete(KEY);
  lastList.set(undefined);
}

/** The last non-empty list. It shows to its owner, and while nobody is signed in. */
export function useStoredDossiers(owner: string | undefined) {
  const stored = useValue(lastList);
  return stored && (owner === undefined || owner === stored.owner) ? stored.items : [];
}
