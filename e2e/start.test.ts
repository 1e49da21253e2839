import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';

import { requests, startApp, until } from './harness.ts';

test('a new app starts, and restarts exactly once with the configuration of its tenant', async () => {
  // Every start of the app asks for the tenant's record.
  const starts = () => requests('GET /tenant-config/korvaal').length;
  const page = await startApp({ isNew: true });
  await until(() => starts() > 1, 'the app has restarted');
  await page.getByText(/\w/).filter({ visible: true }).first().waitFor();
  await wait(1500);
  assert.equal(starts(), 2);
});
