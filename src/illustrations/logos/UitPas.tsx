/*
 * Builds the pass's mark from the shared UitMark plus lettering, in a single colour, and wraps it
 * at three scales. The colour is a prop, so that other drawings can embed the mark too.
 */
import { G, Path } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture, type PictureProps } from '../picture';
import { UitMark } from './UitMark';

const green = '#149773';
const dark = colorsRaw['ks-mine-shaft'];

/** The leisure pass's mark, 163 by 45. */
export const UitPasMark = ({ color }: { color: string }) => (
  <G fill={color}>
    <G scale={45 / 28}>
      <UitMark />
    </G>
    <Path
      d="M80.5 6.5H96.18A9.28 9.28 0 0 1 96.18 25.06H88.5V38.5H80.5ZM88.5 14.5V17.06H96.18A1.28 1.28 0 0 0 96.18 14.5ZM105.06 38.5L115.52 6.5L124.68 6.5L135.14 38.5L126.18 38.5L124.04 31.94L116.16 31.94L114.02 38.5ZM118.41 25.06L121.79 25.06L120.1 19.9ZM153.34 15.44A2 2 0 0 0 151.64 14.5L148.44 14.5A2 2 0 0 0 148.44 18.5L151.64 18.5A10 10 0 0 1 151.64 38.5L148.44 38.5A10 10 0 0 1 139.96 33.8L146.74 29.56A2 2 0 0 0 148.44 30.5L151.64 30.5A2 2 0 0 0 151.64 26.5L148.44 26.5A10 10 0 0 1 148.44 6.5L151.64 6.5A10 10 0 0 1 160.12 11.2Z"
      opacity={0.5}
    />
  </G>
);

export const UitPas = picture({ size: [163, 45] }, () => <UitPasMark color={green} />);

/**
 * 25 / 45 brings the height of 45 to 25 and the width of 163 to about 90.6, just within 91.
 */
export const UitPasDark = picture({ size: [91, 25], viewBox: '0 0 91 25' }, () => (
  <G scale={25 / 45}>
    <UitPasMark color={dark} />
  </G>
));

/**
 * A third of 163 by 45 is about 54.3 by 15; moved by 3, the mark ends near 57.3 of the 61.
 */
const small = (color: string) =>
  picture({ size: [61, 15] }, () => (
    <G transform="translate(3) scale(0.3333)">
      <UitPasMark color={color} />
    </G>
  ));

/**
 * Made once, outside any render: calling `picture` while rendering would give a new component type
 * each time, and React would remount the logo.
 */
const Small = small(green);
const SmallDark = small(dark);

/** Shifted down slightly to align with a line of text; a caller's style overrides that. */
export const UitPasSmall = ({ isDark, ...props }: PictureProps & { isDark?: boolean }) => {
  const Logo = isDark ? SmallDark : Small;
  return <Logo style={{ top: 5 }} {...props} />;
};
