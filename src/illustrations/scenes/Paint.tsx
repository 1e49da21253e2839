/*
 * Draws a phone with a grid of app tiles and a paint roller passing over it, all in the
 * coordinates of one 130 by 130 box. The grid constants place both the dark download tile and the
 * pale ones. The roller is painted last and covers the first two tiles of the middle row, which is
 * why those are left out of the list; moving the roller or the grid means revising that list.
 */
import { G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Disc } from './Disc';

const tile = 17.33;
/**
 * Steps of 22.5 leave gaps of about 5.2 between tiles, and the same margin to the screen's edges
 * at 43 and 116.
 */
const columns = [48.3, 70.8, 93.3] as const;
const rows = [33.5, 57, 80.5] as const;

/** The tiles that the roller doesn't hide, the dark one excepted. */
const paleTiles = [
  [columns[1], rows[0]],
  [columns[2], rows[0]],
  [columns[2], rows[1]],
  ...columns.map((x) => [x, rows[2]] as const),
] as const;

const Tile = ({ x, y, fill, opacity }: { x: number; y: number; fill: string; opacity?: number }) => (
  <Rect x={x} y={y} width={tile} height={tile} rx={4} fill={fill} opacity={opacity} />
);

/**
 * The white paint's lower edge runs from right to left, its arcs alternately rounding off a drip
 * and the gap beside it. Their widths add up to 73, exactly the way from 116 back to 43, so
 * widening one means narrowing another.
 */
const Phone = () => (
  <>
    <Rect x={38} y={12} width={83} height={140} rx={11} fill={colorsRaw['ks-heather']} />
    <Path d="M43 26H116V141H43Z" fill={colorsRaw['ks-mischka']} />
    <Path
      d="M43 26H116V78a3.5 3.5 0 0 1-7 0V76a3.5 3.5 0 0 0-7 0V88a4 4 0 0 1-8 0V80a3.5 3.5 0 0 0-7 0V83a4 4 0 0 1-8 0V80a3.5 3.5 0 0 0-7 0V95a4 4 0 0 1-8 0V81a3.5 3.5 0 0 0-7 0V86a4 4 0 0 1-8 0V82a3 3 0 0 0-6 0Z"
      fill={colorsRaw['ks-white']}
    />
    <Rect
      x={69.5}
      y={17.6}
      width={20}
      height={2.8}
      rx={1.4}
      fill={colorsRaw['ks-mine-shaft']}
      opacity={0.8}
    />
  </>
);

/**
 * The lighter tile lies 1.3 units lower and to the right, as a shadow. The arrow is drawn relative
 * to the tile's corner, centred on 8.67, half the tile's size.
 */
const DownloadTile = () => (
  <>
    <Tile x={columns[0] + 1.3} y={rows[0] + 1.3} fill={colorsRaw['ks-athens-gray-blue']} />
    <Tile x={columns[0]} y={rows[0]} fill={colorsRaw['ks-mine-shaft']} />
    <G
      transform={`translate(${columns[0]} ${rows[0]})`}
      stroke={colorsRaw['ks-white']}
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d="M8.67 3.9V10.2M5.7 7.4L8.67 10.3L11.64 7.4" />
      <Path d="M4.4 10.6V13.2H12.94V10.6" />
    </G>
  </>
);

/**
 * The wire frame goes first, so that the roller hides its start and the grip its end.
 */
const Roller = () => (
  <>
    <Path
      d="M16 66H12.5A4 4 0 0 0 8.5 70V86A4 4 0 0 0 12.5 90H49A4 4 0 0 1 53 94V104"
      stroke={colorsRaw['ks-mine-shaft']}
      strokeWidth={3.2}
    />
    <Path d="M49.8 98H56.2L57.5 108H48.5Z" fill={colorsRaw['ks-mine-shaft']} />
    <Path
      d="M50 105H56A2 2 0 0 1 58 107L59.5 132H46.5L48 107A2 2 0 0 1 50 105Z"
      fill={colorsRaw['ks-heather']}
    />
    <Rect x={14} y={55} width={76} height={22} rx={4} fill={colorsRaw['ks-bluey-gray']} />
    <Path d="M14 66V59A4 4 0 0 1 18 55H86A4 4 0 0 1 90 59V66Z" fill={colorsRaw['ks-heather']} />
  </>
);

/** A paint roller giving a phone's screen a fresh coat. */
export const Paint = picture({ name: 'paint', size: [130, 130], viewBox: '0 0 130 130' }, () => (
  <Disc center={[65, 65]} radius={65} fill={colorsRaw['ks-mischka']}>
    <Rect y={72} width={130} height={58} fill={colorsRaw['ks-white-lilac']} />
    <Phone />
    <DownloadTile />
    {paleTiles.map(([x, y]) => (
      <Tile key={`${x} ${y}`} x={x} y={y} fill={colorsRaw['ks-heather']} opacity={0.15} />
    ))}
    <Roller />
  </Disc>
));
