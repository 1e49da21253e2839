import { formatISODate } from '@/shared/dates';

/** Tells of a day, given as "2025-03-05", whether it is the chosen one, a highlighted one and today. */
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
