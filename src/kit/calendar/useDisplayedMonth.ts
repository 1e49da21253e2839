import { useState } from 'react';

import { type MonthView, monthOf } from './monthView';

type Followed = Partial<MonthView> & { chosen?: Date };

/**
 * The displayed month: that of the selected date, else the given month, else the current one. It follows prop changes.
 */
export function useDisplayedMonth({ month, year, chosen }: Followed) {
  const [view, setView] = useState(() => {
    const start = monthOf(chosen ?? new Date());
    return chosen ? start : { month: month ?? start.month, year: year ?? start.year };
  });
  const [followed, setFollowed] = useState({ month, year, time: chosen?.getTime() });
  const time = chosen?.getTime();
  if (followed.month !== month || followed.year !== year || followed.time !== time) {
    setFollowed({ month, year, time });
    if (chosen && followed.time !== time) setView(monthOf(chosen));
    else {
      setView({
        month: followed.month === month ? view.month : (month ?? view.month),
        year: followed.year === year ? view.year : (year ?? view.year),
      });
    }
  }
  return [view, setView] as const;
}
