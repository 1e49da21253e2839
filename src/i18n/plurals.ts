const suffix = '_plural';

/** The catalogue and the tenants write a plural as "key" and "key_plural"; the library wants "key" and "key_other". */
export function pluralsToLibraryForm<Texts>(texts: Texts): Texts {
  if (typeof texts !== 'object' || texts === null) return texts;
  if (Array.isArray(texts)) return texts.map(pluralsToLibraryForm) as Texts;
  // A plain loop, since this visits every text at every start.
  const converted: Record<string, unknown> = {};
  for (const key in texts) {
    const name = key.endsWith(suffix) ? `${key.slice(0, -suffix.length)}_other` : key;
    converted[name] = pluralsToLibraryForm(texts[key]);
  }
  return converted as Texts;
}
