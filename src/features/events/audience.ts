export type AgeRange = { minAge: number; maxAge: number };

/** Reads "6-12". An open or unreadable side is 0 or 100. */
export function stringAgeRangeToObject(typicalAgeRange = ''): AgeRange {
  const [, min, max] = /^\s*(\d*)\s*-\s*(\d*)\s*$/.exec(typicalAgeRange) ?? [];
  return { minAge: Number(min || 0), maxAge: Number(max || 100) };
}

/** The youth scheme that an event falls under. */
export function eventTypeAgeGroup({ minAge, maxAge }: AgeRange) {
  if (minAge >= 16 && maxAge <= 26) return 'uitx';
  return maxAge <= 12 ? 'vlieg' : 'none';
}

export const hiddenLabelUitPas = (labels: string[] = []) => labels.some((label) => label.includes('UiTPAS'));
