import { type ReactNode } from 'react';
import { Ellipse } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { Clipped } from '../picture';

interface DiscProps {
  center: readonly [x: number, y: number];
  radius: number;
  /** For the discs that are one unit taller than wide. */
  radiusY?: number;
  fill?: string;
  /** Laid over the fill, or over the page, at half strength. */
  tint?: string;
  outline?: string;
  children: ReactNode;
}

/** The circular background of a scene, which clips its content. */
export function Disc({ center, radius, radiusY = radius, fill, tint, outline, children }: DiscProps) {
  const disc = { cx: center[0], cy: center[1], rx: radius, ry: radiusY };
  return (
    <Clipped to={<Ellipse {...disc} />}>
      {fill && <Ellipse {...disc} fill={fill} />}
      {tint && <Ellipse {...disc} fill={tint} fillOpacity={0.5} />}
      <Ellipse {...disc} stroke={outline ?? colorsRaw['ks-athens-gray']} />
      {children}
    </Clipped>
  );
}
