/*
 * Draws a leaning desk calendar in layers: stand, cover, leaf, days, cross and rings. The thirty
 * days are joined into one path string when the module loads, so a render needs a single Path for
 * them.
 */
import { Circle, G, Path } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

/** Left end and number of the days of each week. */
const weeks = [
  { x: 51.264, days: 6 },
  { x: 39.08, days: 7 },
  { x: 38.152, days: 7 },
  { x: 37.222, days: 7 },
  { x: 36.294, days: 3 },
];

/**
 * Days are 11.254 apart and weeks 10.188. Each cell shifts .557 to the left over its height of
 * 6.11, the same lean as the leaf's sides. The third day of the second week starts at 39.08 + 2 *
 * 11.254 = 61.588 and 46.193 + 10.188 = 56.381, which puts it under the cross.
 */
const days = weeks
  .flatMap((week, row) =>
    Array.from(
      { length: week.days },
      (_, day) => `M${week.x + day * 11.254} ${46.193 + row * 10.188}h7.673l-.557 6.11h-7.673Z`,
    ),
  )
  .join('');

/** A desk calendar with one day crossed out. */
export function Calendar() {
  // The cross has fixed coordinates and does not follow a change to `weeks`. The ring positions
  // double as keys, so they have to differ.
  return (
    <>
      <Path d="M128.282 31.828L135.37 109.568H121.193Z" fill={colorsRaw['ks-heather']} />
      <Path d="M128.282 31.828L129.4 109.568H121.193Z" fill={colorsRaw['ks-mine-shaft']} fillOpacity={0.2} />
      <Path d="M31.088 31.828H128.282L121.193 109.568H24Z" fill={colorsRaw['ks-mischka']} />
      <Path d="M35.74 36.923H122.702L116.542 104.473H29.58Z" fill={colorsRaw['ks-white']} />
      <Path d={days} fill={colorsRaw['ks-mischka']} />
      <Path
        d="M60.6 54.4L70.2 64M70.2 54.4L60.6 64"
        stroke={colorsRaw['ks-bluey-gray']}
        strokeWidth={2}
        strokeLinecap="round"
      />
      {[47.75, 68.212, 88.674, 109.136].map((x) => (
        <Ring key={x} x={x} />
      ))}
    </>
  );
}

/** A ring that binds the leaves: from the punched hole up, over the top and down behind them. */
function Ring({ x }: { x: number }) {
  return (
    <G transform={`translate(${x} 31.88)`}>
      <Circle cy={9.156} r={2.558} fill={colorsRaw['ks-mine-shaft']} />
      <Path
        d="M-.65 10.24A9.464 9.464 0 1 1 13.68 0H11A6.906 6.906 0 1 0 .74 8.1A1.28 1.28 0 0 1-.65 10.24Z"
        fill={colorsRaw['ks-heather']}
      />
      <Path
        d="M11.2 0H10.4A6.3 6.3 0 1 0 1.1 7.6L.6 8.3A7.1 7.1 0 1 1 11.2 0Z"
        fill={colorsRaw['ks-mine-shaft']}
      />
      <Path d="M-2.9 5.6A8 8 0 0 1 1.6-5.2A10 10 0 0 0-2.9 5.6Z" fill={colorsRaw['ks-white']} />
    </G>
  );
}
