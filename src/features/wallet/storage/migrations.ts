import { useEffect } from 'react';

import { createSignal } from '@/platform/observable';
import { openStore } from '@/platform/storage';

import { WalletLogger } from '../logger';
import { finishDeletes } from './cards';
import {
  cleanDocumentNames,
  MigrationsLogger,
  nameNumericFormats,
  turnLoosePhotosIntoCards,
} from './migrationSteps';

export const MIGRATIONS_STORAGE = openStore('migrations');
const KEY = 'migrations';

const MIGRATION = { WALLET_V2: 'wallet-v2', WALLET_V2_1: 'wallet-v2.1', WALLET_V2_2: 'wallet-v2.2' };

// Wrapped in functions, so that the steps' modules are loaded only when one has to run.
const steps = {
  [MIGRATION.WALLET_V2]: () => turnLoosePhotosIntoCards(),
  [MIGRATION.WALLET_V2_1]: () => nameNumericFormats(),
  [MIGRATION.WALLET_V2_2]: () => cleanDocumentNames(),
};

/** An unreadable registry counts as empty: every step can safely run again. */
function completedSteps(): unknown[] {
  try {
    const { hasRun } = JSON.parse(MIGRATIONS_STORAGE.getString(KEY) ?? '{}') as { hasRun?: unknown };
    return Array.isArray(hasRun) ? hasRun : [];
  } catch {
    return [];
  }
}

/** Sent when all steps have ended, for the lists that were read before. */
export const migrationsEnded = createSignal<void>();

/** A step in which anything fails is tried again at the next start, and doesn't hold up the others. */
export async function runWalletMigrations() {
  for (const [id, step] of Object.entries(steps)) {
    if (completedSteps().includes(id)) continue;
    try {
      await step();
      const hasRun = [...completedSteps(), id];
      MIGRATIONS_STORAGE.set(KEY, JSON.stringify({ hasRun }));
      MigrationsLogger.info(`added ${hasRun.length === 1 ? 'first' : 'additional'} migration - `, id);
      MigrationsLogger.info('✅ migration completed 🎉: ', id);
    } catch (error) {
      MigrationsLogger.error('Error migrate files digital wallet: ', error);
    }
  }
  migrationsEnded.send();
}

async function tidyUp() {
  await finishDeletes().catch((error: unknown) => WalletLogger.error('Could not finish a delete: ', error));
  await runWalletMigrations();
}

let run: Promise<void> | undefined;
const startOnce = () => void (run ??= tidyUp());

/** Finishes what the last run left, and migrates the wallet of an earlier version, in the background. */
export const useWalletMigrations = () => useEffect(() => startOnce(), []);
