/** What a list needs on this platform only. Phones read rows by where they stand. */
export const platformProps = {};
