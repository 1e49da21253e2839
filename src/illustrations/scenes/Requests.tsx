/*
 * Stacks three sheets on a round backdrop and lays a pair of glasses over them. Each sheet is the
 * same component, with its own position, angle and colour, and the order of the calls decides
 * which one lies on top.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Disc } from './Disc';

interface FormProps {
  /**
   * The sheet's upper left corner, which is also the point it turns around. With [63, 16] and 7.5
   * degrees, the lower left corner swings left to about x 54.
   */
  at: readonly [x: number, y: number];
  turned?: number;
  fill: string;
  /**
   * Turned off for the rearmost sheet, which has no other sheet beneath it.
   */
  shadow?: boolean;
}

/**
 * The shadow is part of the turned group, so it tilts along with its sheet. Each row is laid out
 * from its y: 19 gives a box from 19.6 to 26.6 and lines at 20.8 and 25.6.
 */
const Form = ({ at, turned = 0, fill, shadow = true }: FormProps) => (
  <G transform={`translate(${at[0]} ${at[1]}) rotate(${turned})`}>
    {shadow && (
      <Rect x={-1.8} y={1.8} width={52} height={70} rx={2} fill={colorsRaw['ks-bluey-gray']} opacity={0.3} />
    )}
    <Rect width={52} height={70} rx={2} fill={fill} />
    <Rect x={7} y={8} width={24} height={4.2} rx={2.1} fill={colorsRaw['ks-heather']} />
    {[19, 33, 47].map((y) => (
      <G key={y}>
        <Rect
          x={7.6}
          y={y + 0.6}
          width={7}
          height={7}
          rx={1.2}
          stroke={colorsRaw['ks-mischka']}
          strokeWidth={1.4}
        />
        <Path
          d={`M20.5 ${y + 1.8}H44M20.5 ${y + 6.6}H35`}
          stroke={colorsRaw['ks-mischka']}
          strokeWidth={2.2}
          strokeLinecap="round"
        />
      </G>
    ))}
  </G>
);

/**
 * The centres of the lenses. The bridge and the short hinge strokes have fixed coordinates that
 * meet the rims, so they must move along with these.
 */
const lenses = [20.5, 53.5] as const;

/**
 * The arms are drawn first, so that the lenses and rims lie over them.
 */
const Glasses = () => (
  <G transform="translate(13 1)" strokeLinecap="round">
    <Path
      d="M6.5 98L38 79.5C41.5 77.5 44.5 78.5 45.5 82M67.5 98L87 83C90 80.8 92 82 92 85.5"
      stroke={colorsRaw['ks-bluey-gray']}
      strokeWidth={2.6}
    />
    {lenses.map((x) => (
      <G key={x}>
        <Circle cx={x} cy={102} r={13} fill={colorsRaw['ks-white-lilac']} opacity={0.7} />
        <Path
          d={`M${x - 8} 100A8.5 8.5 0 0 1 ${x - 1.5} 93.7`}
          stroke={colorsRaw['ks-white']}
          strokeWidth={2}
        />
        <Circle cx={x} cy={102} r={13} stroke={colorsRaw['ks-mine-shaft']} strokeWidth={3} />
      </G>
    ))}
    <Path
      d="M32.8 98C34.5 94.5 39.5 94.5 41.2 98M6 98.5L8 99M68 98.5L66 99"
      stroke={colorsRaw['ks-mine-shaft']}
      strokeWidth={3}
    />
  </G>
);

/** Three forms to fill in, and reading glasses. */
export const Requests = picture({ name: 'requests', size: [130, 130], viewBox: '0 0 130 130' }, () => (
  <Disc center={[65, 65]} radius={65} fill={colorsRaw['ks-athens-gray']}>
    <Rect y={68} width={130} height={62} fill={colorsRaw['ks-mischka']} />
    <Form at={[16, 27]} turned={-7.5} fill={colorsRaw['ks-athens-gray-blue']} shadow={false} />
    <Form at={[63, 16]} turned={7.5} fill={colorsRaw['ks-white-lilac']} />
    <Form at={[40, 26]} fill={colorsRaw['ks-white']} />
    <Glasses />
  </Disc>
));
