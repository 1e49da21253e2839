/*
 * Combines two shared drawings on a disc. The calendar is used as it stands, while the pen is
 * turned and moved into place.
 */
import { G, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Calendar } from './Calendar';
import { Disc } from './Disc';
import { Pen } from './Pen';

/**
 * Without a viewBox another size would crop the scene, which `nothing` rules out.
 */
export const Appointments = picture({ name: 'appointments', size: [150, 150], callerSets: 'nothing' }, () => (
  <Disc center={[75, 75]} radius={75} fill={colorsRaw['ks-athens-gray']} tint={colorsRaw['ks-link-water']}>
    <Rect y={91.395} width={150} height={59} fill={colorsRaw['ks-white-lilac']} />
    <Calendar />
    <G transform="translate(9 94) rotate(31.2)">
      <Pen />
    </G>
  </Disc>
));
