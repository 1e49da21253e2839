/** The catalogue and the tenants write a plural as "key" and "key_plural"; the library wants "key" and "key_other". */
export function pluralsToLibraryForm<Texts>(texts: Texts): Texts {
  if (Array.isArray(texts)) return texts.map(pluralsToLibraryForm) as Texts;
  if (typeof texts !== 'object' || texts === null) return texts;
  return Object.fromEntries(
    Object.entries(texts).map(([key, text]) => [
      key.replace(/_plural$/, '_other'),
      pluralsToLibraryForm(text),
    ]),
  ) as Texts;
}
