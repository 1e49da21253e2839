import { Circle, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

const dark = colorsRaw['ks-mine-shaft'];
const grey = colorsRaw['ks-heather'];
const light = colorsRaw['ks-mischka'];
const white = colorsRaw['ks-white'];

/** A block of houses; its roof slopes when the two sides differ in height. */
type Block = readonly [left: number, right: number, top: number, topRight?: number];

interface SkylineProps {
  ground: number;
  far: readonly Block[];
  near: readonly Block[];
}

export function Skyline({ ground, far, near }: SkylineProps) {
  const outline = ([left, right, top, topRight = top]: Block) =>
    `M${left} ${ground}V${top}L${right} ${topRight}V${ground}Z`;
  const nearest = near.map(outline).join('');
  return (
    <>
      {far.map((block) => (
        <Path key={block.join()} d={outline(block)} fill={grey} fillOpacity={0.2} />
      ))}
      <Path d={nearest} fill={light} />
      <Path d={nearest} fill={grey} fillOpacity={0.4} />
    </>
  );
}

interface ZebraCrossingProps {
  vanishingPoint: readonly [x: number, y: number];
  top: number;
  bottom: number;
  /** How far the crossing reaches to each side, for each unit below the vanishing point. */
  spread: number;
}

export function ZebraCrossing({ vanishingPoint, top, bottom, spread }: ZebraCrossingProps) {
  const bars = 6;
  const x = (edge: number, y: number) =>
    (vanishingPoint[0] + spread * ((2 * edge) / (2 * bars - 1) - 1) * (y - vanishingPoint[1])).toFixed(2);
  const bar = (edge: number) =>
    `M${x(edge, top)} ${top}H${x(edge + 1, top)}L${x(edge + 1, bottom)} ${bottom}H${x(edge, bottom)}Z`;
  return <Path d={Array.from({ length: bars }, (_, index) => bar(2 * index)).join('')} fill={white} />;
}

/** The stop line and the lane line of a side street at the left. */
export const StopLine = () => (
  <Path d="M32.4 81.8H37.8L27 87.2H21.6ZM22.4 83.6H31.3L29.1 84.7H20.4Z" fill={white} />
);

/** A traffic light at the left side of the road, seen from behind unless it shows its lamps. */
export function TrafficLight({ lamps = false }: { lamps?: boolean }) {
  return (
    <>
      <Path
        d="M8.728 94.145V4Q8.728-5.756 18.5-5.756H39.467V-2.21H19Q12.275-2.21 12.275 4.5V94.145Z"
        fill={colorsRaw['ks-white-lilac']}
      />
      <Rect x={7.25} y={78.145} width={6.207} height={20.099} rx={0.6} fill={dark} />
      <Rect x={8.614} y={40.574} width={8.72} height={2.143} fill={dark} />
      <Rect x={8.614} y={54.757} width={8.72} height={2.143} fill={dark} />
      <Rect x={16.127} y={33.85} width={11.718} height={29.77} rx={1} fill={dark} />
      {lamps &&
        [white, light, light].map((fill, index) => (
          <Circle key={index} cx={21.986} cy={39.7 + index * 9.03} r={3.883} fill={fill} />
        ))}
    </>
  );
}
