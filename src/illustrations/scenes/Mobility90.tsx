/*
 * Draws a wider street scene with a traffic light on both sides and two zebra crossings.
 * `StopLine` and `TrafficLight` are reduced to 0.6 and used twice, once mirrored, while the
 * skyline, roads and crossings are given directly in units of this picture. The farther crossing
 * has to follow the far stretch of road, which would cover it.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Disc } from './Disc';
import { Skyline, StopLine, TrafficLight, ZebraCrossing } from './Street';

const road = colorsRaw['ks-heather'];
/**
 * Laid over the disc twice at half strength, first as the tint and then as a circle, which adds up
 * to 75 percent cover.
 */
const pavement = colorsRaw['ks-athens-gray'];

const atTheLeft = 'scale(0.6)';
/**
 * The mirror image of `atTheLeft` around x 45.23: a point at x 50 comes out at 30 on the left and
 * at 90.469 - 30 = 60.469 here. A change of scale has to be made in both.
 */
const atTheRight = 'translate(90.469 0) scale(-0.6 0.6)';

export const Mobility90 = picture({ size: [90, 90] }, () => (
  <Disc center={[45, 45]} radius={45} tint={pavement}>
    <Circle cx={45} cy={45} r={45} fill={pavement} fillOpacity={0.5} />
    <Circle cx={52.82} cy={12.178} r={7.82} fill={colorsRaw['ks-white']} />
    <Skyline
      ground={45}
      far={[
        [47.55, 55.05, 22.5],
        [-0.9, 89.25, 40.5],
        [69.755, 85.553, 36.6],
        [73.79, 83.175, 32.859],
        [86.508, 95.893, 24.334],
        [56.253, 68.553, 21.136, 18.814],
        [-5.503, 7.509, 32.859],
        [16.702, 32.5, 36.6],
        [20.738, 39.6, 30.448],
        [27.15, 37.2, 24.334],
        [5.55, 15.5, 26.274, 24.453],
      ]}
      near={[
        [51.3, 66.299, 29.361],
        [-0.9, 89.25, 42.529],
        [69.755, 85.553, 40.386],
        [70.799, 78.734, 25.35],
        [86.508, 95.893, 33.65],
        [18.668, 30.968, 35.841, 34.95],
        [-5.503, 7.509, 38.332],
        [16.702, 32.5, 40.386],
        [33.9, 39.6, 36.6],
        [64.742, 74.792, 33.65],
        [-7.65, 5.55, 33.715, 34.715],
      ]}
    />
    <Rect x={-17.4} y={43.8} width={130.2} height={37.8} fill={pavement} />
    <Path d="M28.942 49.702H61.736L143.177 94.067H-52.498Z" fill={road} />
    <Rect x={-16.643} y={47.915} width={117.579} height={6.264} fill={road} />
    <G transform={atTheLeft}>
      <StopLine />
    </G>
    <G transform={atTheRight}>
      <StopLine />
    </G>
    <ZebraCrossing vanishingPoint={[45.34, 40.77]} top={56.484} bottom={64.481} spread={1.579} />
    <Path d="M39.6 43.8H51.1L67.324 52.646H23.354Z" fill={road} />
    <ZebraCrossing vanishingPoint={[45.34, 40.671]} top={45.532} bottom={47.329} spread={1.263} />
    <G transform={atTheRight}>
      <TrafficLight lamps />
    </G>
    <G transform={atTheLeft}>
      <TrafficLight />
    </G>
  </Disc>
));
