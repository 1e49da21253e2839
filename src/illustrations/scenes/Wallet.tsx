/*
 * Builds the wallet from back to front: the dark inside, the right half, two loose cards and then
 * the left half, which covers most of the loose cards. The strap comes last because it folds over
 * the left half's edge. Both halves are the same component, tilted in opposite directions and
 * given different card colours.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { mix } from '@/theme/colorFunctions';
import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Disc } from './Disc';

/**
 * Heights of the card slots. A card starts 6.5 above its slot and is 7 tall, so the first runs
 * from 6.5 to 13.5 and its lower edge disappears under the slot's line at 13 to 14.4. A half can
 * hold at most as many cards as there are slots, and their colours must differ because they serve
 * as keys. Both halves pass three, which leaves the lowest slot empty.
 */
const slots = [13, 23, 33, 43] as const;

/** One half of the wallet, with a card in each of the upper slots. */
const Leaf = ({ cards }: { cards: readonly string[] }) => (
  <>
    <Rect width={46} height={64} rx={5} fill={colorsRaw['ks-bluey-gray']} />
    <Rect width={46} height={64} rx={5} fill={colorsRaw['ks-heather']} fillOpacity={0.3} />
    <Path d="M5 0H41A5 5 0 0 1 46 5V16L0 50V5A5 5 0 0 1 5 0Z" fill={colorsRaw['ks-white']} opacity={0.1} />
    {cards.map((fill, i) => (
      <G key={fill} y={slots[i]! - 6.5}>
        <Path d="M5 7V2A2 2 0 0 1 7 0H39A2 2 0 0 1 41 2V7Z" fill={fill} />
      </G>
    ))}
    {slots.map((y) => (
      <Rect key={y} x={3} y={y} width={40} height={1.4} rx={0.7} fill={colorsRaw['ks-mine-shaft']} />
    ))}
  </>
);

/**
 * The inner panel leaves a border of 3 units in the card's own colour on all sides.
 */
const LooseCard = ({ fill }: { fill: string }) => (
  <>
    <Rect width={33} height={56} rx={3} fill={fill} />
    <Rect x={3} y={3} width={27} height={50} rx={1.5} fill={colorsRaw['ks-athens-gray-blue']} />
  </>
);

/**
 * Has the same tilt as the left half, so the two must be turned together. The dark strip shows 0.8
 * to the right of the strap and 1 below it, as a shadow.
 */
const Strap = () => (
  <G transform="translate(4.2 66.5) rotate(-4)">
    <Path d="M14 1H16.6V12H14Z" fill={colorsRaw['ks-mine-shaft']} fillOpacity={0.8} />
    <Path d="M5.5 0H15.8V11H5.5A5.5 5.5 0 0 1 5.5 0Z" fill={colorsRaw['ks-bluey-gray']} />
    <Circle cx={6} cy={5.5} r={3.2} fill={colorsRaw['ks-white-lilac']} />
    <Circle cx={6} cy={5.5} r={1.9} fill={colorsRaw['ks-mischka']} />
  </G>
);

/** An open wallet, full of cards. */
export const Wallet = picture({ name: 'wallet', size: [130, 130], testId: 'kept' }, () => (
  <Disc center={[65, 65]} radius={65} fill={colorsRaw['ks-white']}>
    <Rect y={86} width={130} height={44} fill={colorsRaw['ks-mischka']} />
    <Path d="M58 46L66 49L74 46L104 106L66 109L26 106Z" fill={colorsRaw['ks-mine-shaft']} />
    <G transform="translate(69.5 41) rotate(4)">
      <Leaf
        cards={[colorsRaw['ks-white-lilac'], colorsRaw['ks-mischka'], colorsRaw['ks-athens-gray-blue']]}
      />
    </G>
    <G transform="translate(48 20) rotate(12)">
      <LooseCard fill={colorsRaw['ks-mischka']} />
    </G>
    <G transform="translate(39 25) rotate(6)">
      <LooseCard fill={colorsRaw['ks-white']} />
    </G>
    <G transform="translate(16.6 44.2) rotate(-4)">
      <Rect x={5} y={-10} width={30} height={22} rx={3} fill={colorsRaw['ks-athens-gray-blue']} />
      <Rect x={5} y={-5.5} width={30} height={4} fill={colorsRaw['ks-white']} opacity={0.6} />
      <Leaf
        cards={[
          colorsRaw['ks-athens-gray-blue'],
          colorsRaw['ks-mischka'],
          mix(colorsRaw['ks-white'], colorsRaw['ks-bluey-gray'], 60),
        ]}
      />
    </G>
    <Strap />
  </Disc>
));
