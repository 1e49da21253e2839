import { useState } from 'react';

import { type MonthView, monthOf } from './monthView';

/** The month on view: at first the given or the current one. It follows a later change of what is given. */
export function useMonthOnView({ month, year }: Partial<MonthView>) {
  const [given, setGiven] = useState({ month, year });
  const [view, setView] = useState(() => {
    const current = monthOf(new Date());
    return { month: month ?? current.month, year: year ?? current.year };
  });
  if (given.month !== month || given.year !== year) {
    setGiven({ month, year });
    setView({
      month: given.month === month ? view.month : (month ?? view.month),
      year: given.year === year ? view.year : (year ?? view.year),
    });
  }
  return [view, setView] as const;
}
