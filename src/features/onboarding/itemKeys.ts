import { i18n, type TextKey } from '@/i18n';

/** The keys of the items of a list in the catalogue, which a tenant may have made longer. */
export function itemKeys(listKey: string) {
  const keys: TextKey[] = [];
  // The language is named because the mode that shows keys has no texts.
  while (i18n.exists(`${listKey}.${keys.length}`, { lng: 'nl' })) {
    keys.push(`${listKey}.${keys.length}` as TextKey);
  }
  return keys;
}
