/*
 * Draws a tilted bell on a round background. It builds that background from its own circles
 * instead of using `Disc`, so nothing is clipped here and shapes have to end on the circle
 * themselves. The bell is drawn upright around its own origin, then turned and placed as a group;
 * the white highlight is placed separately and does not move along with it.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';

const dark = colorsRaw['ks-mine-shaft'];
const slate = colorsRaw['ks-blue-bayoux'];
const grey = colorsRaw['ks-heather'];
const light = colorsRaw['ks-mischka'];
const lightest = colorsRaw['ks-athens-gray'];
const white = colorsRaw['ks-white'];

/**
 * The white circle sits 0.525 higher than the ones below it, which leaves a thin rim visible at
 * the bottom. The floor's arc has the same radius of 65, to follow that circle.
 */
export const Notification = picture({ name: 'notification', size: [132, 132], testId: 'kept' }, () => (
  <>
    <Circle cx={66} cy={66} r={65} fill={lightest} />
    <Circle cx={66} cy={66} r={65} fill={light} fillOpacity={0.5} stroke={lightest} />
    <Circle cx={66} cy={65.475} r={65} fill={white} />
    <Path d="M2.677 80.209H129.323A65 65 0 0 1 2.677 80.209Z" fill={light} />
    <G transform="translate(70.667 90.258) rotate(-15.79)">
      <Bell />
    </G>
    <Ellipse
      cx={64.596}
      cy={36.748}
      rx={9.1}
      ry={12.133}
      transform="rotate(-41.692 64.596 36.748)"
      fill={white}
    />
  </>
));

/** Drawn upright around the middle of its mouth. */
function Bell() {
  // Joined with `mouth` into a ring. Both ellipses run in the same direction, so without the
  // `evenodd` rule the middle would be filled and hide the inside of the bell.
  const lip = 'M-44.7 0A44.7 16.9 0 0 0 44.7 0A44.7 16.9 0 0 0-44.7 0Z';
  const mouth = 'M-34.233 0A34.233 9.1 0 0 0 34.233 0A34.233 9.1 0 0 0-34.233 0Z';
  // The handle comes first, so that the body covers its ends. The ring comes last: the clapper
  // reaches y 9.6, slightly below the opening, and the ring hides that part.
  return (
    <>
      <Path d="M-7.5-68C-17-86.5 17-86.5 7.5-68" stroke={light} strokeWidth={5} />
      <Path d="M-7.5-68C-10.8-74.4-8.8-78.7-4.8-80.7" stroke={grey} strokeWidth={5} strokeOpacity={0.6} />
      <Path
        d="M-44.7 0C-37-10-34-22-33.4-36C-32.4-58-18-71-1-71S31-58 32-36C32.6-22 37-10 44.7 0Z"
        fill={light}
      />
      <Path d={mouth} fill={dark} />
      <Path d="M-34.2 0A34.233 9.1 0 0 1 34.2 0A37 7.6 0 0 0-34.2 0Z" fill={grey} fillOpacity={0.3} />
      <Ellipse cx={-11} cy={1} rx={14} ry={8.6} fill={light} />
      <Path d="M-25 1A14 8.6 0 0 0 3 1A16 5 0 0 1-25 1Z" fill={grey} fillOpacity={0.4} />
      <Path
        d="M-44.7 0C-37-10-34-22-33.4-36C-32.6-52-24.6-63-14-68C-21-58-23-48-23.6-36C-24.4-22-27-12-34-4Z"
        fill={grey}
        fillOpacity={0.6}
      />
      <Path
        d="M15-67.3C25.4-62 31.2-51 32-36C32.6-22 37-10 44.7 0L38-6C30.6-12 27.4-22 26.6-36C25.8-50 22.4-60 15-67.3Z"
        fill={white}
        fillOpacity={0.6}
      />
      <Path d="M-34-11A44.7 16.9 0 0 1 36-10" stroke={white} strokeWidth={2.6} strokeOpacity={0.6} />
      <Path d={lip + mouth} fill={slate} fillRule="evenodd" />
    </>
  );
}
