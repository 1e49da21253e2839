/*
 * Draws four vials and a syringe on a disc, over a band across its lower part. Vial and Syringe
 * are drawn round origins of their own, and the picture places each copy with a transform. The
 * order of those groups decides which one lies in front.
 */
import { Ellipse, G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Disc } from './Disc';

const dark = colorsRaw['ks-mine-shaft'];
const slate = colorsRaw['ks-bluey-gray'];
const grey = colorsRaw['ks-heather'];
const light = colorsRaw['ks-mischka'];
const lightest = colorsRaw['ks-athens-gray'];
const white = colorsRaw['ks-white'];

/**
 * The syringe is painted after three vials and before the last. Scaling by -1 mirrors the second
 * vial, which moves its label from the right side to the left. The factor 0.964 only narrows a
 * vial, from 16.6 to about 16.
 */
export const Covid = picture({ name: 'covid', size: [89, 91] }, () => (
  <Disc center={[44.5, 45]} radius={44.5} radiusY={45} fill={white}>
    <Rect x={-1.78} y={38.402} width={94.34} height={52.8} fill={light} />
    <G transform="translate(23.437 17.084) scale(0.964 1)">
      <Vial />
    </G>
    <G transform="translate(54.587 20.084) scale(-1 1)">
      <Vial labelled />
    </G>
    <G transform="translate(36.193 25.485)">
      <Vial labelled />
    </G>
    <G transform="translate(43.048 66.082) rotate(-30.2)">
      <Syringe />
    </G>
    <G transform="translate(79.21 58.485) scale(0.964 1)">
      <Vial />
    </G>
  </Disc>
));

/** Hangs from the middle of its cap. */
function Vial({ labelled = false }: { labelled?: boolean }) {
  // Body, shoulder and cap all use the half width 8.307, so their sides line up. The label's edges
  // bend with the same 8.307 by 4.892 arc as the body's bottom, which makes it look wrapped round
  // the glass. Its dark stripe begins 1.6 below the upper edge and is 1.9 high.
  return (
    <>
      <Path d="M-8.307 14.571V30A8.307 4.892 0 0 0 8.307 30V14.571Z" fill={grey} />
      <Path
        d="M-6.6 4V8.6C-6.6 10.6-8.307 11.6-8.307 14.571H8.307C8.307 11.6 6.6 10.6 6.6 8.6V4Z"
        fill={lightest}
        fillOpacity={0.8}
      />
      <Ellipse cy={14.571} rx={8.307} ry={4.892} fill={light} />
      {labelled && (
        <>
          <Path d="M-2.4 20.6A8.307 4.892 0 0 0 8.307 15.9V26.8A8.307 4.892 0 0 1-2.4 31.5Z" fill={white} />
          <Path d="M-2.4 22.2A8.307 4.892 0 0 0 8.307 17.5V19.4A8.307 4.892 0 0 1-2.4 24.1Z" fill={dark} />
        </>
      )}
      <Path d="M-8.307 0V3.2A8.307 5.082 0 0 0 8.307 3.2V0Z" fill={grey} />
      <Ellipse rx={8.307} ry={5.082} fill={light} />
      <Ellipse rx={8.307} ry={5.082} fill={grey} fillOpacity={0.5} />
      <Ellipse rx={5} ry={2.9} fill={light} />
      <Path d="M-5 0A5 2.9 0 0 1 5 0A5.4 2.2 0 0 0-5 0Z" fill={slate} fillOpacity={0.2} />
    </>
  );
}

/** Lies along its axis, the needle to the left of the barrel's tip at the origin. */
function Syringe() {
  // The plunger's rod comes first, so that it shows faintly through the barrel, which is white at
  // 0.7, and sticks out behind it. The marks are 4.6 apart, long and short in turn, and end before
  // the stopper at 40.35. A narrow ellipse closes the left end of each cylinder and has to keep
  // half that part's height: 2.833 for the height of 5.666.
  return (
    <>
      <Rect x={40} y={-1.7} width={26} height={3.4} fill={slate} />
      <Rect x={65} y={-5.6} width={2.8} height={11.2} rx={1.4} fill={slate} />
      <Path
        d="M0-5.262L3-6.881H53V-8.6H55.6V8.6H53V6.881H3L0 5.262A2.018 5.262 0 0 1 0-5.262Z"
        fill={white}
        fillOpacity={0.7}
      />
      <Ellipse cx={40.35} rx={2.825} ry={6.881} fill={dark} />
      <Path
        d="M8-6.881V-2M12.6-6.881V-4M17.2-6.881V-2M21.8-6.881V-4M26.4-6.881V-2M31-6.881V-4"
        stroke={slate}
        strokeWidth={0.9}
      />
      <Path d="M0-5.262L3-6.881V6.881L0 5.262Z" fill={slate} />
      <Ellipse rx={2.018} ry={5.262} fill={grey} />
      <Rect x={-7.26} y={-2.833} width={7.26} height={5.666} fill={slate} />
      <Ellipse cx={-7.26} rx={1.211} ry={2.833} fill={grey} />
      <Rect x={-10.9} y={-2.024} width={3.64} height={4.048} fill={slate} />
      <Ellipse cx={-10.9} rx={0.807} ry={2.024} fill={grey} />
      <Path d="M-10.9-.6L-22.7 0L-10.9 .6Z" fill={white} />
    </>
  );
}
