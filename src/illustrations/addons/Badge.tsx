import { type ReactNode } from 'react';
import { Circle, G } from 'react-native-svg';

const small = 36;
export const badgeGrey = '#687483';

interface BadgeProps {
  size: number;
  fill: string;
  ring?: string;
  children?: ReactNode;
}

/** A ringed disc with a symbol, drawn on a square of 36. */
export function Badge({ size, fill, ring = badgeGrey, children }: BadgeProps) {
  const width = small / 11;
  return (
    <G scale={size / small}>
      <Circle cx={18} cy={18} r={18 - width / 2} fill={fill} stroke={ring} strokeWidth={width} />
      {children}
    </G>
  );
}
