import { formatISODate } from '@/shared/dates';

/** Returns a function that tells whether a day ("2025-03-05") is selected, highlighted or today. */
export function markDays(chosen: Date | undefined, highlighted: readonly (Date | string)[]) {
  const today = formatISODate(new Date());
  const chosenDay = chosen && formatISODate(chosen);
  const highlightedDays = new Set(highlighted.map(formatISODate));
  return (day: string) => ({
    isActive: day === chosenDay,
    isHighlighted: highlightedDays.has(day),
    isToday: day === today,
  });
}
