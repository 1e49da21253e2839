import { createTestStore, fakeBackend, never } from '@/testing';

import { reportApi } from './api';
import { emptyRdxReport } from './state';
import { toRdxUpload } from './uploads';

jest.mock('@/platform/files', () => ({ fileForUpload: async () => new Blob() }));

test('a report gets more time when its photos are larger', async () => {
  jest.useFakeTimers();
  fakeBackend({ '/rdx': never });
  const photo = { id: '', uri: '', width: 1, height: 1, fileName: '', type: 'image/jpeg' } as const;
  const images = Array.from({ length: 5 }, () => ({ ...photo, fileSize: 2_000_000 }));
  const settled = jest.fn();
  const report = { ...toRdxUpload(emptyRdxReport), images };
  void createTestStore().dispatch(reportApi.endpoints.createRdxReport.initiate(report)).then(settled);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(settled.mock.lastCall[0].error.status).toBe('TIMEOUT_ERROR');
});
