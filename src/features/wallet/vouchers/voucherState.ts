/*
 * Reduces the customer and balance queries for service vouchers to one screen state, and turns a
 * loaded balance into translated texts.
 */
import config from '@/config';
import { translate } from '@/i18n';
import { DateFormats, formatDateFull } from '@/shared/dates';

import type { ServiceVoucherBalance, ServiceVoucherCustomer } from './api';

/** The params of the web application's service voucher page, or of a page below it. */
export const voucherPage = (path: '' | '/inschrijven' | '/bestellen') => ({
  url: `${config.WEB_URL}/app/themas/u-en-uw-gezin/dienstencheques${path}?token={token}`,
  ssoName: 'cvt-webview',
});

type Query<Data> = { data?: Data; error?: object; isFetching?: boolean };

export function voucherState(customer: Query<ServiceVoucherCustomer>, balance: Query<ServiceVoucherBalance>) {
  // Checked first, so a refetch hides older data and errors until neither query is fetching.
  if (customer.isFetching || balance.isFetching) return 'loading';
  // Comes before the status, since a query can hold an error beside earlier data: a 404 with
  // `actief` gives `noContract`.
  if (customer.error && 'status' in customer.error && customer.error.status === 404) return 'noContract';
  const status = customer.data?.status;
  if (status === 'geblokkeerd') return 'blocked';
  if (status === 'opgeschort') return 'frozen';
  // The balance counts only here, so a blocked or frozen customer keeps that state when the
  // balance failed.
  return status === 'actief' && balance.data ? 'active' : 'error';
}

export function balanceTexts({
  totaalBeschikbaar,
  producten,
  aankomendeVervaldatum: expiry,
}: ServiceVoucherBalance) {
  const product = (type: string) => producten?.find(({ productType }) => productType === type);
  const standard = product('standaard');
  const maternity = product('moederschapshulp');
  const date = expiry && formatDateFull(expiry.vervaldatum, DateFormats.FULL_DATE_DOTS);
  const key = 'wallet:overviewServiceVouchers.active';
  // With both products the title counts the total, say 5, and the subtitle the maternity part, say
  // 1.
  return {
    title: translate(`${key}.title.${maternity && !standard ? 'maternityCare' : 'standard'}`, {
      count: totaalBeschikbaar,
    }),
    subtitle:
      standard && maternity && translate(`${key}.subtitle.value`, { count: maternity.totaalBeschikbaar }),
    expiry: date
      ? translate(`${key}.subsection.value`, { count: expiry.totaalBeschikbaar, date })
      : undefined,
  };
}
