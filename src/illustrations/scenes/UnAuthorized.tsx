/*
 * Draws a badge on a lanyard inside a round backdrop, with a large warning sign in front. The
 * parts of the badge share the coordinates of the whole picture, so moving the card means moving
 * the lanyard, the portrait and the pale glare too. The portrait follows the clipped group so that
 * the glare, which crosses the photo area, doesn't tint it. The sign also comes after that group,
 * because it extends beyond the circle.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { Clipped, picture } from '../picture';

const white = colorsRaw['ks-white'];
const pale = colorsRaw['ks-link-water'];
const shade = colorsRaw['ks-dove-gray'];
const signGrey = colorsRaw['ks-blue-bayoux'];
const shirt = '#FEFDFA';

/**
 * The even-odd rule turns the second outline into a hole: the slot for the lanyard, through which
 * the background shows. The text lines are painted twice, first opaque and then half transparent,
 * which blends the two colours without letting the white card through. The photo area ends at y
 * 177, where the portrait's shoulders end as well.
 */
const Badge = () => (
  <>
    <Path
      d="M46 80H204A8 8 0 0 1 212 88V188A8 8 0 0 1 204 196H46A8 8 0 0 1 38 188V88A8 8 0 0 1 46 80ZM109 87A4 4 0 0 0 109 95H141A4 4 0 0 0 141 87Z"
      fill={white}
      fillRule="evenodd"
    />
    <Rect x={56} y={98} width={54} height={79} rx={3} fill={pale} />
    {['M128 112H192', 'M128 128H192', 'M128 144H158'].map((line) => (
      <G key={line} strokeWidth={7} strokeLinecap="round">
        <Path d={line} stroke={pale} />
        <Path d={line} stroke={shade} strokeOpacity={0.5} />
      </G>
    ))}
  </>
);

/**
 * The straps mirror each other around x 125: 79 on the left matches 171 on the right. They start
 * at y -4, above the picture, so that the clip cuts them off without a visible end. The right
 * strap comes later and therefore crosses over the left one.
 */
const Lanyard = () => (
  <>
    <Path d="M79 -4H98L130 61H113Z" fill={shade} />
    <Path d="M125 60H139V88A3 3 0 0 1 136 91H125Z" fill={white} />
    <Path d="M125 60H111V88A3 3 0 0 0 114 91H125Z" fill={colorsRaw['ks-athens-gray']} />
    <Path d="M171 -4H152L120 61H137Z" fill={pale} />
    <Path d="M171 -4H152L120 61H137Z" fill={shade} fillOpacity={0.5} />
    <Circle cx={125} cy={75} r={4.6} fill={colorsRaw['ks-mine-shaft']} />
  </>
);

/** The portrait on the badge, lit from the right. */
const Person = () => (
  <>
    <Path d="M58 177C58 160 65 153.5 75 151L83 160L91 151C101 153.5 108 160 108 177Z" fill={shirt} />
    <Path d="M75.5 138H83V159L75 151Z" fill="#585A5C" />
    <Path d="M90.5 138H83V159L91 151Z" fill="#989B9F" />
    <Path d="M64 177V156.5L73.5 151.5L83 168V177Z" fill={colorsRaw['ks-yellow']} />
    <Path d="M102 177V156.5L92.5 151.5L83 168V177Z" fill={colorsRaw['ks-yellow']} />
    <Path d="M64 177V156.5L73.5 151.5L83 168V177Z" fill={shade} fillOpacity={0.3} />
    <Path d="M75 147.5L83.2 160L77 164.5L71.5 152Z" fill="#F9F8F5" />
    <Path d="M91 147.5L82.8 160L89 164.5L94.5 152Z" fill="#F9F8F5" />
    <Path
      d="M83 105C93 105 98.5 111 97.6 120L96.6 127A1 1 0 0 1 94.6 127L94 118H72L71.4 127A1 1 0 0 1 69.4 127L68.4 120C67.5 111 73 105 83 105Z"
      fill="#2B3141"
    />
    <Path d="M83 115C90 115 94 118 94.5 122C95 135 90 144.5 83 144.5Z" fill={colorsRaw['ks-porcelain']} />
    <Path d="M83 115C76 115 72 118 71.5 122C71 135 76 144.5 83 144.5Z" fill="#B7BDC3" />
  </>
);

/**
 * The origin is the sign's centre, so a half turn of one arrow yields the other without a pivot.
 * The radius plus half the stroke is just under 60, which brings the rim right up to the picture's
 * edges at 282 and 251.
 */
const TryAgainSign = () => (
  <G transform="translate(222 191)">
    <Circle r={54.5} fill="#FFF9E8" stroke={signGrey} strokeWidth={10.9} />
    {[0, 180].map((turn) => (
      <G key={turn} transform={`rotate(${turn})`}>
        <Path d="M28.3 -18.4A33.8 33.8 0 0 0 -31.8 -11.6" stroke={signGrey} strokeWidth={6} />
        <Path d="M-22.4 -8.7L-41 -15.4L-37.4 3.6Z" fill={signGrey} />
      </G>
    ))}
    <Path d="M-4.6 -21H4.6L3.2 5.5H-3.2Z" fill={signGrey} />
    <Circle cy={14.5} r={4.6} fill={signGrey} />
  </G>
);

/** An identity badge with a sign: signing in has not worked. */
export const UnAuthorized = picture({ size: [282, 251], viewBox: '0 0 282 251' }, () => (
  <>
    <Clipped to={<Circle cx={125.2} cy={125.2} r={125.2} />}>
      <Circle cx={125.2} cy={125.2} r={125.2} fill={colorsRaw['ks-mischka']} opacity={0.5} />
      <Rect y={158} width={251} height={93} fill="#B7BDC3" />
      <Badge />
      <Lanyard />
      <Path
        d="M46 80H148L84 196H46A8 8 0 0 1 38 188V88A8 8 0 0 1 46 80Z"
        fill={colorsRaw['ks-athens-gray']}
        fillOpacity={0.4}
      />
    </Clipped>
    <Person />
    <TryAgainSign />
  </>
));
