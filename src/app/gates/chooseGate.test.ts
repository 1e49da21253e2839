import { chooseGate } from './chooseGate';

const everything = {
  mustUpdate: true,
  hasEnded: true,
  isInMaintenance: true,
  mayOffer: true,
  seenModals: [],
  collectsUserData: true,
  offersServiceVouchers: true,
};

test('gates show in order of priority', () => {
  let now: Parameters<typeof chooseGate>[0] = everything;
  const passed = (change: Partial<typeof now>) => {
    now = { ...now, ...change };
    return chooseGate(now);
  };
  expect([
    passed({}),
    passed({ mustUpdate: false }),
    passed({ hasEnded: false }),
    passed({ isInMaintenance: false }),
    passed({ seenModals: ['userData'] }),
    passed({ seenModals: ['userData', 'serviceVouchers'] }),
  ]).toEqual(['update', 'endOfLife', 'maintenance', 'userData', 'serviceVouchers', undefined]);
});

test('offers wait for a launch after onboarding; blocking gates do not', () => {
  expect(chooseGate({ ...everything, mayOffer: false })).toBe('update');
  const free = { mustUpdate: false, hasEnded: false, isInMaintenance: false };
  expect(chooseGate({ ...everything, ...free, mayOffer: false })).toBeUndefined();
});
