/*
 * Draws a closed road with two diversion signs inside a round backdrop, from small parts that each
 * have their own origin and are placed by a translated group. Order is depth: sky and ground
 * first, then the left post, the two barriers and the yellow signs. The right-hand post and the
 * sign on it come after the clipped group, because they reach past the circle's edge at x 238 and
 * would otherwise be cut off.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { Clipped, picture } from '../picture';

const white = colorsRaw['ks-white'];
const black = colorsRaw['ks-black'];
const dark = colorsRaw['ks-dove-gray'];
const grey = '#989B9F';
const pale = '#CCD3DB';
const yellow = '#FE0';

/**
 * The sign's lettering as stroked lines, so no font is needed. The baseline is y 0, capitals rise
 * to -9.2, descenders drop to 3, and the word is about 95 units wide.
 */
const wegomlegging =
  'M0-9.2L2.7 0L5.1-7.5L7.5 0L10.1-9.2M13.1-3.3H18.7C18.7-5.3 17.6-6.4 15.8-6.4C14.1-6.4 13-5.2 13-3.2C13-1.2 14.1 0 15.9 0C17 0 17.9-.5 18.4-1.2M27.2-6.4V.6C27.2 2.3 26.1 3 24.5 3C23.4 3 22.4 2.7 21.9 2M27.2-3.2C27.2-1.2 26.1 0 24.4 0C22.6 0 21.5-1.2 21.5-3.2C21.5-5.2 22.6-6.4 24.4-6.4C26.1-6.4 27.2-5.2 27.2-3.2M33-6.4C34.8-6.4 36-5.2 36-3.2C36-1.3 34.8 0 33 0C31.3 0 30.1-1.3 30.1-3.2C30.1-5.2 31.3-6.4 33-6.4M38.8 0V-6.4M38.8-4C38.8-5.5 39.8-6.4 41.1-6.4C42.4-6.4 43.1-5.6 43.1-4.2V0M43.1-4C43.1-5.5 44.2-6.4 45.4-6.4C46.7-6.4 47.5-5.6 47.5-4.2V0M50.3 0V-9.4M53.3-3.3H58.9C58.9-5.3 57.8-6.4 56-6.4C54.3-6.4 53.2-5.2 53.2-3.2C53.2-1.2 54.3 0 56.1 0C57.2 0 58.1-.5 58.6-1.2M67.4-6.4V.6C67.4 2.3 66.3 3 64.7 3C63.6 3 62.7 2.7 62.1 2M67.4-3.2C67.4-1.2 66.3 0 64.6 0C62.8 0 61.7-1.2 61.7-3.2C61.7-5.2 62.8-6.4 64.6-6.4C66.3-6.4 67.4-5.2 67.4-3.2M76-6.4V.6C76 2.3 74.9 3 73.2 3C72.1 3 71.2 2.7 70.7 2M76-3.2C76-1.2 74.9 0 73.1 0C71.4 0 70.3-1.2 70.3-3.2C70.3-5.2 71.4-6.4 73.1-6.4C74.9-6.4 76-5.2 76-3.2M78.8 0V-6.4M78.8-9.1V-9M81.7 0V-6.4M81.7-3.9C81.7-5.4 82.8-6.4 84.2-6.4C85.6-6.4 86.3-5.6 86.3-4.1V0M94.9-6.4V.6C94.9 2.3 93.7 3 92.1 3C91 3 90.1 2.7 89.5 2M94.9-3.2C94.9-1.2 93.7 0 92 0C90.3 0 89.1-1.2 89.1-3.2C89.1-5.2 90.3-6.4 92-6.4C93.7-6.4 94.9-5.2 94.9-3.2';

const Clouds = () => (
  <Path
    d="M136 58A8 8 0 0 1 136 42A13 13 0 0 1 160 35A17 17 0 0 1 192 41A9 9 0 0 1 193 58ZM27 86A7 7 0 0 1 28 72A10 10 0 0 1 46 67A12 12 0 0 1 68 73A7 7 0 0 1 68 86Z"
    fill={white}
  />
);

/** Lines where a post meets the ground. */
const GroundLines = ({ d }: { d: string }) => (
  <Path d={d} stroke={pale} strokeOpacity={0.5} strokeWidth={3} strokeLinecap="round" />
);

/**
 * The origin is the bottom of a post. Both posts end slightly above it, at -4 and -2, so the foot
 * has to be drawn after the post to hide its end.
 */
const Foot = () => (
  <>
    <Path d="M-12 -6H12L15 4H-15Z" fill={dark} />
    <Rect x={-19} y={3} width={38} height={5} rx={2} fill={black} />
  </>
);

/**
 * The group's origin is where the post meets its foot, so heights are negative. The sign is
 * centred at -158 and its ring reaches down to -127, which hides the post's top at -140.
 */
const LeftPost = () => (
  <G transform="translate(84 208)">
    <Rect x={-4} y={-140} width={8} height={74} fill={pale} />
    <Rect x={-4} y={-66} width={8} height={62} fill={grey} />
    <Foot />
    <Circle cy={-158} r={26.5} fill={white} />
    <Circle cy={-158} r={26.5} stroke={dark} strokeWidth={9} />
  </G>
);

/**
 * Serves as clip shape for the barrier and for the shadow on it, so the two keep the same outline.
 */
const board = <Rect width={206} height={20} rx={2} />;

/**
 * Stripes repeat every 37.1 units and slant 10.5 to the left on the way down. The clip only has to
 * round the corners: the last stripe ends at 185.4 + 18.5 = 203.9, within the width of 206.
 */
const Barrier = () => (
  <Clipped to={board}>
    <Rect width={206} height={20} fill={white} />
    <Path
      d="M37 0h18.5l-10.5 20h-18.5ZM74.1 0h18.5l-10.5 20h-18.5ZM111.2 0h18.5l-10.5 20h-18.5ZM148.3 0h18.5l-10.5 20h-18.5ZM185.4 0h18.5l-10.5 20h-18.5Z"
      fill={dark}
    />
    <Rect width={8} height={20} fill={grey} />
  </Clipped>
);

/**
 * The plate points left and is 122 wide; the mirror transform below relies on that width.
 */
const plate =
  'M13 0H119A3 3 0 0 1 122 3V21A3 3 0 0 1 119 24H13A3 3 0 0 1 10.8 23L1.8 14A3 3 0 0 1 1.8 10L10.8 1A3 3 0 0 1 13 0Z';
const border = 'M13.2 2.6H118.4A1 1 0 0 1 119.4 3.6V20.4A1 1 0 0 1 118.4 21.4H13.2L3.9 12Z';
/**
 * Maps x to 122 - x, so the flat edge at 122 lands on 0 and the plate stays in the same box while
 * pointing right.
 */
const pointRight = 'translate(122) scale(-1 1)';

/**
 * Only the plate and its border are mirrored; the word sits in a group of its own, or it would
 * read backwards. Its offset changes with the direction to keep clear of the point: 17.5 units are
 * free on the pointed side and about 9.5 on the flat side, either way.
 */
const DiversionSign = ({ right = false }: { right?: boolean }) => (
  <>
    <G transform={right ? pointRight : undefined}>
      <Path d={plate} fill={yellow} />
      <Path d={border} stroke={black} strokeWidth={1.3} />
    </G>
    <G transform={right ? 'translate(9.5 15.5)' : 'translate(17.5 15.5)'}>
      <Path d={wegomlegging} stroke={black} strokeWidth={1.7} strokeLinecap="round" strokeLinejoin="round" />
    </G>
  </>
);

/**
 * The ring is drawn last to cover the ends of the yellow slash, which stop about 24 units from the
 * centre, between the ring's edges at 22.5 and 29.5.
 */
const NoRightTurn = () => (
  <G transform="translate(217 96) rotate(4)">
    <Circle r={26} fill={white} />
    <Path d="M-7 15V1A6 6 0 0 1 -1 -5H3" stroke={black} strokeWidth={6} />
    <Path d="M2 -14L14 -5L2 4Z" fill={black} />
    <Path d="M-17 -17L17 17" stroke={yellow} strokeWidth={5.5} />
    <Circle r={26} stroke={dark} strokeWidth={7} />
  </G>
);

/** Road works: this way is closed, two signs lead around it. */
export const PageNotFound = picture({ name: 'page-not-found', size: [251, 238] }, () => (
  <>
    <Circle cx={119} cy={119} r={119} fill={colorsRaw['ks-athens-gray']} fillOpacity={0.5} />
    <Clipped to={<Circle cx={119} cy={119} r={119} />}>
      <Rect y={193} width={238} height={45} fill="#B7BDC3" />
      <Clouds />
      <GroundLines d="M38 214H60M108 214H150M96 222H118M20 200H34M128 200H168" />
      <LeftPost />
      <G transform="translate(10 138)">
        <Barrier />
        <Clipped to={board}>
          <G transform="translate(74 -17) rotate(3)">
            <Path d={plate} transform={pointRight} fill={grey} />
          </G>
        </Clipped>
      </G>
      <G transform="translate(10 165)">
        <Barrier />
      </G>
      <G transform="translate(8 98) rotate(-3)">
        <DiversionSign />
      </G>
      <G transform="translate(80 117) rotate(3)">
        <DiversionSign right />
      </G>
    </Clipped>
    <G transform="translate(212 214) rotate(3)">
      <Rect x={-4} y={-112} width={8} height={110} fill={grey} />
      <Rect x={-4} y={-112} width={8} height={60} fill={pale} fillOpacity={0.5} />
      <Foot />
    </G>
    <GroundLines d="M182 226H200M224 226H240" />
    <NoRightTurn />
  </>
));
