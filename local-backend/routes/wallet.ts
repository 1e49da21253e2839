/*
 * Serves the leisure pass and the service voucher account of the signed-in citizen. The access
 * token names the citizen, the settings choose a kind of pass or account for that name, and the
 * kind selects a sample record. A citizen without an entry counts as `none`, which is answered
 * with a 404. Changing a setting therefore changes the next response.
 */
import type { ServiceVoucherBalance, ServiceVoucherCustomer } from '@/features/wallet/vouchers/api';
import type { UitPasRecord } from '@/shared/records/wallet';

import { day } from '../clock.ts';
import { type Call, Refusal, routes } from '../routing.ts';
import { addSettings, settings } from '../settings.ts';
import { readBearer } from '../tokens.ts';
import type { CitizenName } from '../world/citizens.ts';

type PassKind = 'none' | 'single' | 'blocked' | 'several';
type VoucherKind = 'none' | 'standard' | 'empty' | 'maternity' | 'both' | 'blocked' | 'frozen' | 'unknown';

/**
 * This only adds the types to the shared settings. The `addSettings` call below supplies the
 * values, so a new field needs both.
 */
declare module '../settings.ts' {
  interface Settings {
    /** The leisure pass of each citizen. */
    uitpas: Partial<Record<CitizenName, PassKind>>;
    /** The service voucher account of each citizen. */
    serviceVouchers: Partial<Record<CitizenName, VoucherKind>>;
  }
}
addSettings({
  uitpas: { anna: 'single', jonas: 'none', maria: 'several' },
  serviceVouchers: { anna: 'both', jonas: 'none', maria: 'standard' },
});

/**
 * A function, because the validity dates come from `day` and have to follow the clock at each
 * request. The accounts below hold no dates and can be a constant.
 */
const passes = (): Record<PassKind, UitPasRecord | undefined> => ({
  none: undefined,
  single: {
    points: 42,
    cards: [
      {
        number: '0930012345615',
        status: 'ACTIVE',
        region: 'Regio Korvaal',
        infoUrl: 'https://uitpas.example.org/registreren',
      },
    ],
  },
  blocked: { points: 7, cards: [{ number: '0930045678913', status: 'BLOCKED', region: 'Regio Korvaal' }] },
  several: {
    points: 128,
    cards: [
      { number: '0930078901214', status: 'ACTIVE', region: 'Regio Korvaal', validUntil: day(200) },
      { status: 'ACTIVE', region: 'Kuststreek' },
      { number: '0870023456717', status: 'ACTIVE', region: 'Regio Lindemeer', validUntil: day(-30) },
      { number: '0870098765412', status: 'BLOCKED', region: 'Regio Lindemeer' },
    ],
  },
});

/** The number of vouchers of each product that the account has. */
const accounts: Record<Exclude<VoucherKind, 'none'>, [ServiceVoucherCustomer, Record<string, number>]> = {
  standard: [{ status: 'actief', productStatus: 'enkelStandaard' }, { standaard: 18 }],
  empty: [{ status: 'actief', productStatus: 'enkelStandaard' }, {}],
  maternity: [{ status: 'actief', productStatus: 'enkelMoederschapshulp' }, { moederschapshulp: 105 }],
  both: [
    { status: 'actief', productStatus: 'beiden' },
    { standaard: 24, moederschapshulp: 12 },
  ],
  blocked: [{ status: 'geblokkeerd' }, { standaard: 3 }],
  frozen: [{ status: 'opgeschort' }, { standaard: 3 }],
  unknown: [{ status: 'inBehandeling' }, {}],
};

function account(call: Call) {
  // Both voucher routes come through here, so they refuse the same citizens and describe the same
  // account: the first element is the customer, the second the counts.
  const kind = settings.serviceVouchers[readBearer('access', call).sub] ?? 'none';
  // This check also narrows the type: `accounts` has no entry for `none`.
  if (kind === 'none') throw new Refusal(404, 'No service voucher contract');
  return accounts[kind];
}

export const wallet = routes({
  'GET /uit-pas': (call): UitPasRecord => {
    const pass = passes()[settings.uitpas[readBearer('access', call).sub] ?? 'none'];
    if (!pass) throw new Refusal(404, 'No pass for this citizen');
    return pass;
  },

  'GET /service-vouchers/customer': (call): ServiceVoucherCustomer => account(call)[0],

  'GET /service-vouchers/balance': (call): ServiceVoucherBalance => {
    const counts = Object.entries(account(call)[1]);
    // The starting value 0 makes an account without vouchers total 0, with an empty product list.
    const total = counts.reduce((sum, [, count]) => sum + count, 0);
    // The expiry of 4 vouchers is only announced when the account holds more than that. `both` has
    // 24 + 12 = 36 and gets the field; `blocked` has 3, and spreading `false` adds nothing.
    return {
      totaalBeschikbaar: total,
      producten: counts.map(([productType, totaalBeschikbaar]) => ({ productType, totaalBeschikbaar })),
      ...(total > 4 && { aankomendeVervaldatum: { vervaldatum: day(45), totaalBeschikbaar: 4 } }),
    };
  },
});
