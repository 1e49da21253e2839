import type { ReactNode } from 'react';

import { Splash } from './Splash';
import type { SplashTimings } from './timings';

type Props = { isAppReady: boolean; timings: SplashTimings; children: ReactNode };

export function WithSplashScreen({ isAppReady, timings, children }: Props) {
  return (
    <>
      {isAppReady && children}
      {timings.fadeAt > 0 && <Splash timings={timings} />}
    </>
  );
}
