import { translate } from '@/i18n';

import type { Admission, Certificate } from './api';
import { certificateUrl } from './pageUrls';

export type GroupCount = { key: string; value: number };
export type AttestRow = { title: string; id: string; url: string };

type Themed = Pick<Certificate, 'lumexTheme'> & Pick<Admission, 'lumexThemeCode'>;

export const themeOf = (item: Themed) => item.lumexTheme?.code ?? item.lumexThemeCode ?? '';
export const typeOf = ({ parentName }: Certificate) => parentName || translate('attests:overview.otherType');

const isWholeNumber = (key: string) => /^(0|[1-9]\d*)$/.test(key);

/** Groups with a whole number as key come first, ascending; the others follow in order of first occurrence. */
function groupBy<Item>(items: readonly Item[], keyOf: (item: Item) => string) {
  const keys = [...new Set(items.map(keyOf))];
  const numbers = keys.filter(isWholeNumber).sort((a, b) => Number(a) - Number(b));
  return [...numbers, ...keys.filter((key) => !isWholeNumber(key))].map((key) => ({
    key,
    members: items.filter((item) => keyOf(item) === key),
  }));
}

const countBy = <Item>(items: readonly Item[], keyOf: (item: Item) => string): GroupCount[] =>
  groupBy(items, keyOf).map(({ key, members }) => ({ key, value: members.length }));

export const themePipe = (items: readonly Themed[]) => countBy(items, themeOf);
export const typePipe = (certificates: readonly Certificate[]) => countBy(certificates, typeOf);
export const categoryPipe = (certificates: readonly Certificate[]) =>
  countBy(certificates, ({ category }) => category?.name ?? '');

export const toRow = (certificate: Certificate): AttestRow => ({
  title: certificate.name,
  id: `${certificate.id}-${certificate.name}`,
  url: certificateUrl(certificate),
});

export const sectionPipe = (certificates: readonly Certificate[]) =>
  groupBy(certificates, typeOf).map(({ key, members }) => ({
    title: `${key} (${members.length})`,
    data: members.map(toRow),
  }));
