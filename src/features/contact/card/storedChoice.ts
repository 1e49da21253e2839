import * as v from 'valibot';

import { createValue, useValue } from '@/platform/observable';
import { openStore } from '@/platform/storage';
import { listOf } from '@/shared/responseSchema';

import { type Field, fields } from './fields';

const CONTACT_INFO_ENABLED_KEY = 'contactInfoEnabled';

const storage = openStore('galdrum');
const storedChoice = v.pipe(v.string(), v.parseJson(), listOf(v.picklist(fields)));

/** All fields when nothing readable is stored. */
export function readChoice(): readonly Field[] {
  const result = v.safeParse(storedChoice, storage.getString(CONTACT_INFO_ENABLED_KEY));
  return result.success ? result.output : fields;
}

const current = createValue(readChoice());

function storeChoice(choice: readonly Field[]) {
  storage.set(CONTACT_INFO_ENABLED_KEY, JSON.stringify(choice));
  current.set(choice);
}

/** The fields of the QR code. Several stacks can have the screen open, and all of them follow a change. */
export const useStoredChoice = () => [useValue(current), storeChoice] as const;
