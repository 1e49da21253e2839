/** The list's own frame of a row. Phones read rows by where they stand. */
export const ListCell = undefined;
