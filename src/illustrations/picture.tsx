import { type ReactElement, type ReactNode, useId } from 'react';
import Svg, { ClipPath, Defs, G, type SvgProps } from 'react-native-svg';

import { tID } from '@/shared/testId';

/**
 * Every picture of the app is made here and is then only its shapes, drawn from back to front:
 *
 *   export const Garbage = picture({ name: 'garbage', size: [130, 130], viewBox: '0 0 130 130' }, () => (
 *     <Clipped to={<Circle cx={65} cy={65} r={65} />}>
 *       <Path d="…" fill={colorsRaw['ks-heather']} />
 *     </Clipped>
 *   ));
 *
 * Pictures hold no ids of their own: ids are global to a web page, and a badge would cut the scene under it.
 * `Clipped` makes them, also in place of a mask.
 */
export interface PictureSettings {
  /** The test id is "illustration-<name>"; a picture without a name has only the one that its caller gives. */
  name?: string;
  size: readonly [width: number, height: number];
  /** Without one, another width or height crops the picture instead of scaling it. */
  viewBox?: string;
  /** A caller's test id replaces the picture's own, unless that one is `kept`: then it follows the caller's. */
  testId?: 'replaced' | 'kept';
  /** Which props callers may set besides the test id: all SVG props, only the size, or none. */
  callerSets?: 'everything' | 'size' | 'nothing';
}

export type PictureProps = Omit<SvgProps, 'children'>;

export function picture(settings: PictureSettings, shapes: (props: PictureProps) => ReactNode) {
  const { name, size, viewBox, testId = 'replaced', callerSets = 'everything' } = settings;

  return function Picture(props: PictureProps) {
    const { width = size[0], height = size[1], testID, ...others } = props;
    const ownId = name && tID(`illustration-${name}`, { testID }).testID;
    const keepsId = testId === 'kept' || callerSets !== 'everything';
    return (
      <Svg
        viewBox={viewBox}
        fill="none"
        {...(callerSets === 'everything' && others)}
        width={callerSets === 'nothing' ? size[0] : width}
        height={callerSets === 'nothing' ? size[1] : height}
        testID={keepsId ? ownId : (testID ?? ownId)}
      >
        {shapes(props)}
      </Svg>
    );
  };
}

/** Clips its children to the shape `to`. */
export function Clipped({ to, children }: { to: ReactElement; children: ReactNode }) {
  const id = useId();
  return (
    <>
      <Defs>
        <ClipPath id={id}>{to}</ClipPath>
      </Defs>
      <G clipPath={`url(#${id})`}>{children}</G>
    </>
  );
}
