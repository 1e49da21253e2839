import * as v from 'valibot';

import { isRecord } from '@/config';
import { device } from '@/platform/device';

import { rootReducer, type RootState } from './reducer';
import { restoreCache } from './restoreCache';
import { sessionSchema } from './sessionSchemas';
import { type AppUpdate, mustUpdate } from './slices/app';

/** The stored value, with initial values for the fields it lacks. Throws where its type differs from the initial. */
function withDefaults(initial: unknown, stored: unknown): unknown {
  if (stored === undefined) return initial;
  // An optional field has no initial value to compare with.
  if (initial === undefined || initial === null) return stored;
  if (isRecord(initial) && isRecord(stored)) {
    const fields = Object.entries(initial).map(([name, value]) => [name, withDefaults(value, stored[name])]);
    return { ...stored, ...Object.fromEntries(fields) };
  }
  const fits = Array.isArray(initial)
    ? Array.isArray(stored) && !stored.includes(null)
    : !isRecord(initial) && typeof stored === typeof initial;
  if (!fits) throw new TypeError('Stored with another type');
  return stored;
}

function restoreSlice<Slice extends object>(initial: Slice, stored: unknown) {
  try {
    return { ...(withDefaults(initial, stored) as Slice) };
  } catch {
    return { ...initial };
  }
}

/** The state to start with. A slice with a stored field of the wrong type starts from its initial state. */
export function restoreState(stored: Record<string, unknown>): RootState {
  const { api, ...initial } = rootReducer(undefined, { type: 'start' });
  // `appUpdate` is the one field with two types: false, or a record.
  const { appUpdate, ...app } = isRecord(stored.app) ? stored.app : {};
  const slices: Record<string, unknown> = {
    ...stored,
    app,
    user: v.is(sessionSchema, stored.user) ? stored.user : undefined,
  };
  const restored = Object.fromEntries(
    Object.entries(initial).map(([name, slice]) => [name, restoreSlice(slice, slices[name])]),
  ) as typeof initial;

  // A refresh that was running when the app ended will never finish.
  restored.user.isRefreshing = false;
  // The wallet locks at every launch.
  restored.wallet.hasUnlockedWallet = false;
  // The citizen may have installed the update since.
  if (isRecord(appUpdate)) {
    restored.app.appUpdate = { ...(appUpdate as AppUpdate), force: mustUpdate(device.appVersion) };
  }
  return { ...restored, api: restoreCache(api, stored.api) };
}
