/*
 * Draws two theatre masks, a large ball, a bat and a small ball. The shapes and main colours are
 * fixed in MasksBallAndBat, while the shading comes in as `shades`, so another picture can reuse
 * the scene with its own. Half shapes are shaded by drawing a path again within a Clipped
 * rectangle.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { Clipped, picture } from '../picture';
import { Disc } from './Disc';

/**
 * Centred on x 0, where the shading splits it. The path is closed, so a set of features can be
 * appended to the string.
 */
const face =
  'M-23.5-29.3C-9-25.2 9-25.2 23.5-29.3C26-30 27.6-28.9 27.7-26.5C29 3 17 32 0 32C-17 32-29 3-27.7-26.5C-27.6-28.9-26-30-23.5-29.3Z';
/**
 * Two eyes and a mouth, each a closed path in the face's coordinates. The second eye is the first
 * with its x values negated.
 */
const sad =
  'M-19.5-5C-17-12.5-10.5-15.5-4-14C-5.5-7.5-11.5-4-19.5-5ZM19.5-5C17-12.5 10.5-15.5 4-14C5.5-7.5 11.5-4 19.5-5ZM-14.5 19C-13 3.5 13 3.5 14.5 19C8 14-8 14-14.5 19Z';
const happy =
  'M-20-6.5C-18-15.5-7-15.5-5-6.5C-8.5-10.5-16.5-10.5-20-6.5ZM20-6.5C18-15.5 7-15.5 5-6.5C8.5-10.5 16.5-10.5 20-6.5ZM-18 4C-8 8.5 8 8.5 18 4C16.5 17 9 23.5 0 23.5C-9 23.5-16.5 17-18 4Z';

/**
 * The upper corners, at 13.2 14.4 from the origin, lie about 19.5 away from it. That is the bat's
 * radius, so the handle meets the bat's edge once both share a centre.
 */
const handle =
  'M-13.2 14.4A19.5 19.5 0 0 0-6.8 18.3Q-4.5 20-4.5 25V37.5Q-4.5 41 0 41T4.5 37.5V25Q4.5 20 6.8 18.3A19.5 19.5 0 0 0 13.2 14.4Q0 11-13.2 14.4Z';

/**
 * Spread on a Path as it is; without an opacity the fill hides what lies beneath.
 */
interface Shade {
  fill: string;
  opacity?: number;
}

/**
 * Even-odd filling turns the eyes and mouth into holes that show what is behind the mask. The
 * shade draws the same path again, clipped to x below 0, and uses the same rule to keep the holes
 * open there.
 */
function TheatreMask({ features, fill, shade }: { features: string; fill: string; shade: Shade }) {
  return (
    <>
      <Path d={face + features} fill={fill} fillRule="evenodd" />
      <Clipped to={<Rect x={-32} y={-32} width={32} height={66} />}>
        <Path d={face + features} {...shade} fillRule="evenodd" />
      </Clipped>
    </>
  );
}

/** The darker and lighter sides, which the two sizes colour apart. */
interface Shades {
  tragedy: Shade;
  comedy: Shade;
  /**
   * The crescent along the bat's upper right edge.
   */
  batSheen: Shade;
  batRim: Shade;
  /**
   * The right half of the handle, as it stands before it is turned by 58 degrees.
   */
  handle: Shade;
  smallBall: Shade;
}

/**
 * Later shapes lie in front: the smiling mask over the sad one, then the ball, the bat and the
 * small ball. Each mask is tilted about its own centre before it is moved, as the last transform
 * in the string applies first. The large ball's lines run past its radius of 41.837 and are
 * clipped to it.
 */
export function MasksBallAndBat({ shades }: { shades: Shades }) {
  return (
    <>
      <Rect x={-3} y={82} width={159} height={78} fill={colorsRaw['ks-mischka']} />
      <G transform="translate(38 69) rotate(-14)">
        <TheatreMask features={sad} fill={colorsRaw['ks-blue-bayoux']} shade={shades.tragedy} />
      </G>
      <G transform="translate(71 38) rotate(14) scale(1.05)">
        <TheatreMask features={happy} fill={colorsRaw['ks-mischka']} shade={shades.comedy} />
      </G>
      <G transform="translate(114.058 89.453)">
        <Clipped to={<Circle r={41.837} />}>
          <Circle r={41.837} fill={colorsRaw['ks-mischka']} />
          <G stroke={colorsRaw['ks-regent-gray']} strokeWidth={2.2} opacity={0.5}>
            <Path d="M-14-42C8-22 14 12 6 44M-44-6C-20 10 16 8 42-14" />
            <Path d="M-38-26C-18-14-14 14-32 34M20-40C20-14 28 6 44 14" />
          </G>
          <Path
            d="M32.1 26.9A41.8 41.8 0 0 1-39.3-14.3A47 47 0 0 0 32.1 26.9Z"
            fill={colorsRaw['ks-blue-bayoux']}
            opacity={0.5}
          />
          <Circle cx={14.095} cy={-26.084} r={8.282} fill={colorsRaw['ks-white']} opacity={0.5} />
        </Clipped>
      </G>
      <Circle cx={81} cy={119.5} r={19.5} fill={colorsRaw['ks-regent-gray']} />
      <Path d="M76 100.7A19.5 19.5 0 0 1 99.3 126.2A24 24 0 0 0 76 100.7Z" {...shades.batSheen} />
      <Path d="M100.5 119.5A19.5 19.5 0 0 1 68.5 134.4A24 24 0 0 0 100.5 119.5Z" {...shades.batRim} />
      <G transform="translate(81 119.5) rotate(58)">
        <Path d={handle} fill={colorsRaw['ks-blue-bayoux']} />
        <Clipped to={<Rect y={8} width={14} height={36} />}>
          <Path d={handle} {...shades.handle} />
        </Clipped>
      </G>
      <Circle cx={99.99} cy={135.742} r={7.204} fill={colorsRaw['ks-white']} />
      <Path d="M106.8 138.2A7.2 7.2 0 0 1 92.9 134.5A7.6 7.6 0 0 0 106.8 138.2Z" {...shades.smallBall} />
    </>
  );
}

/**
 * These shades are opaque, so each colour appears as written, whatever is under it.
 */
export const CultureSport = picture({ size: [150, 150] }, () => (
  <Disc center={[75, 75]} radius={75} fill={colorsRaw['ks-white']}>
    <MasksBallAndBat
      shades={{
        tragedy: { fill: '#58606B' },
        comedy: { fill: '#B7BFC8' },
        batSheen: { fill: '#DBDFE5' },
        batRim: { fill: '#5D646D' },
        handle: { fill: '#58606B' },
        smallBall: { fill: '#C2C2C1' },
      }}
    />
  </Disc>
));
