/*
 * Draws an hourglass lying on its side, partly outside a large round background. The picture is
 * wider than the circle, which ends at x 751.5, so only the wall, the floor and the left end plate
 * are clipped to it. The plates are painted after the glass to cover its ends.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { Clipped, picture } from '../picture';

const light = colorsRaw['ks-mischka'];
const white = colorsRaw['ks-white'];

/**
 * Used only as a clip shape; the visible circle is drawn separately with the same numbers.
 */
const disc = <Circle cx={376.5} cy={375} r={375} />;

export const Offline = picture({ size: [876, 750], viewBox: '0 0 876 750' }, () => (
  <>
    <Circle cx={376.5} cy={375} r={375} fill={colorsRaw['ks-athens-gray']} fillOpacity={0.5} />
    <Clipped to={disc}>
      <Rect x={-139.734} y={599.027} width={1059.25} height={267.857} fill="#B7BDC3" />
      <Rect x={-139.5} y={-7.269} width={1059} height={606} fill={light} opacity={0.5} />
    </Clipped>
    <Path
      d="M130.5 655H444.7M135.4 655H176.9M486 655H851.4M559.1 655H870.9"
      stroke="#CCD3DB"
      strokeOpacity={0.5}
      strokeWidth={4.87}
      strokeLinecap="round"
    />
    <Hourglass />
    <Clipped to={disc}>
      <EndPlate x={76.988} />
    </Clipped>
    <EndPlate x={768.546} />
  </>
));

/**
 * The right bulb gets its light by mirroring around the middle, x to 903.9 - x, which takes the
 * inner edge at 142.7 to 761.2 on the other side.
 */
function Hourglass() {
  const glass =
    'M118.4 281Q118.4 241 158.4 241H240C350 241 362 407 452 407S554 241 664 241H745.6Q785.6 241 785.6 281V603Q785.6 643 745.6 643H664C554 643 542 480 452 480S350 643 240 643H158.4Q118.4 643 118.4 603Z';
  return (
    <>
      <G transform="translate(0 2.435)">
        <Path d={glass} fill="#727373" />
      </G>
      <Path d={glass} fill="#DAE0E5" />
      <Path
        d="M142.7 286Q142.7 246 182.7 246H240C348 246 360 412 452 412S556 246 664 246H721.2Q761.2 246 761.2 286V598Q761.2 638 721.2 638H664C556 638 544 475 452 475S348 638 240 638H182.7Q142.7 638 142.7 598Z"
        fill="#E8ECEF"
      />
      <Path
        d="M154.9 462C220 446 320 460 410.7 481C348 500 336 625.8 236 625.8H184.9Q154.9 625.8 154.9 595.8ZM502.3 488C580 512 670 476 748.3 498V595.8Q748.3 625.8 718.3 625.8H668C568 625.8 556 506 502.3 488Z"
        fill="#FFE615"
      />
      <LightAndShade />
      <G transform="translate(903.9 0) scale(-1 1)">
        <LightAndShade />
      </G>
    </>
  );
}

/** On the left bulb. */
function LightAndShade() {
  // Used as a highlight along the top and, flipped with y to 891 - y, as a shade along the bottom:
  // 260.6 becomes 630.4. The white haze stops at y 450, just above the yellow.
  const edge =
    'M158.5 350V291Q158.5 260.6 188.5 260.6H236C330 260.6 346 384 409.1 406.3C332 398 316 284 232 284H206C176 284 176 320 158.5 350Z';
  return (
    <>
      <Path
        d="M142.7 450V286Q142.7 246 182.7 246H240C348 246 360 412 452 412V450Z"
        fill={white}
        fillOpacity={0.59}
      />
      <Path d={edge} fill={white} />
      <G transform="translate(0 891) scale(1 -1)">
        <Path d={edge} fill="#666" fillOpacity={0.2} />
      </G>
    </>
  );
}

/**
 * The plate is also the clip for its lower band, which keeps the band within the rounded corners.
 */
function EndPlate({ x }: { x: number }) {
  const plate = <Rect x={x} y={224.024} width={58.442} height={433.442} rx={4} fill="#666" />;
  return (
    <>
      {plate}
      <Clipped to={plate}>
        <Rect x={x} y={611.2} width={58.442} height={46.3} fill="#CCD3DB" />
      </Clipped>
    </>
  );
}
