import { type ReactNode, useState } from 'react';

import { Splash } from './Splash';
import type { SplashTimings } from './timings';

type Props = { isAppReady: boolean; timings: SplashTimings; children: ReactNode };

export function WithSplashScreen({ isAppReady, timings, children }: Props) {
  // Turning reduced motion off later must not start the splash over the running app.
  const [isSkipped, setIsSkipped] = useState(timings.fadeAt === 0);
  if (timings.fadeAt === 0 && !isSkipped) setIsSkipped(true);
  return (
    <>
      {isAppReady && children}
      {!isSkipped && <Splash timings={timings} />}
    </>
  );
}
