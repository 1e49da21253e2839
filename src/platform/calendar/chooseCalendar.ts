type Candidate = { allowsModifications: boolean; isPrimary?: boolean; accessLevel?: string };

/** Android has no default calendar: prefer the primary one, then the user's own, then any that can be written to. */
export function chooseCalendar<Calendar extends Candidate>(calendars: Calendar[]) {
  const writable = calendars.filter(({ allowsModifications }) => allowsModifications);
  return (
    writable.find(({ isPrimary }) => isPrimary) ??
    writable.find(({ accessLevel }) => accessLevel === 'owner') ??
    writable[0]
  );
}
