import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';

import { requests, startApp } from './harness.ts';

test('a new app starts, and restarts exactly once with the configuration of its tenant', async () => {
  const page = await startApp({ isNew: true });
  await page.getByText(/\w/).filter({ visible: true }).first().waitFor();
  await wait(1500);
  // Every start of the app asks for the tenant's record.
  assert.equal(requests('GET /tenant-config/korvaal').length, 2);
});
