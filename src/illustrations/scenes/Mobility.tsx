/*
 * Draws a street crossing in front of a skyline, from far to near. The pavement starts at y
 * 73.003, two units above the ground line given to `Skyline`, and so covers the feet of the
 * buildings. The far stretch of road comes before the zebra crossing, which lies on it and would
 * otherwise disappear.
 */
import { Ellipse, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Disc } from './Disc';
import { Skyline, StopLine, TrafficLight, ZebraCrossing } from './Street';

/**
 * Shared by three overlapping shapes, which therefore read as one junction without seams.
 */
const road = colorsRaw['ks-heather'];
/**
 * Doubles as the tint of the disc, at half strength there.
 */
const pavement = colorsRaw['ks-athens-gray'];

// UI tests find this scene by the test id of `Applications`.
export const Mobility = picture({ name: 'applications', size: [89, 91] }, () => (
  <Disc center={[44.5, 45.003]} radius={44.5} radiusY={45} tint={pavement}>
    <Ellipse cx={52.233} cy={12.18} rx={7.733} ry={7.82} fill={colorsRaw['ks-white']} />
    <Skyline
      ground={75.003}
      far={[
        [79.25, 91.75, 37.503],
        [-1.5, 148.75, 67.503],
        [-9.171, 12.516, 54.768],
        [27.837, 54.167, 61.003],
        [34.563, 66, 50.75],
        [45.25, 62, 40.56],
        [9.25, 25.833, 43.794, 40.757],
      ]}
      near={[
        [85.5, 110.499, 48.938],
        [-1.5, 148.75, 70.884],
        [31.114, 51.614, 59.738, 58.253],
        [-9.171, 12.516, 63.89],
        [27.837, 54.167, 67.314],
        [56.5, 66, 61.003],
        [-12.75, 9.25, 56.194, 57.862],
      ]}
    />
    <Rect x={-29} y={73.003} width={217} height={63} fill={pavement} />
    <Path d="M48.237 82.84H102.894L238.629 156.781H-87.497Z" fill={road} />
    <Rect x={-27.738} y={79.861} width={195.965} height={10.439} fill={road} />
    <StopLine />
    <Path d="M70.1 73.003H81L112.206 87.747H38.926Z" fill={road} />
    <ZebraCrossing vanishingPoint={[75.566, 67.787]} top={75.89} bottom={78.884} spread={1.261} />
    <TrafficLight />
  </Disc>
));
