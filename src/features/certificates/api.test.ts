import { openStore } from '@/platform/storage';
import { createStateWriter } from '@/store/persistence';
import { createTestStore, fakeBackend, signedIn } from '@/testing';

import { certificateApi } from './api';

test('certificates never reach the storage; admissions do', async () => {
  fakeBackend({
    '/certificates': { body: [{ id: 1, name: 'Gezinssamenstelling' }] },
    '/fyler/admissions': { body: [{ id: 1, title: 'Visverlof' }] },
  });
  const { dispatch, getState } = createTestStore({ user: signedIn() });
  await dispatch(certificateApi.endpoints.getCertificates.initiate({}));
  await dispatch(certificateApi.endpoints.getAdmissions.initiate({}));
  const storage = openStore('certificates test');
  createStateWriter(storage)(getState());
  expect(storage.keys().filter((key) => key.startsWith('query/'))).toEqual(['query/getAdmissions({})']);
});
