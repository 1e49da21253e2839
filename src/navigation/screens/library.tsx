import config from '@/config';
import type { LibraryRouteParams } from '@/routes/params/library';

import { type Screens, Stack } from '../Stack';
import { standIn } from '../StandIn';

export const libraryScreens: Screens<keyof LibraryRouteParams> = {
  'library-overview': { getComponent: standIn('Mijn bibliotheek') },
  'library-memberships': { getComponent: standIn('Lidmaatschappen') },
  'full-library-list': { getComponent: standIn('Alle boeken') },
  'library-not-connected': { getComponent: standIn('Bibliotheekprofiel koppelen') },
};

/** `redirectUrl` is the app path to which the library's sign-in page returns. */
export function LibraryNavigation({ redirectUrl, backLabel }: { redirectUrl: string; backLabel: string }) {
  const initialParams = { redirectUrl: `${config.SCHEME}:/${redirectUrl}`, backLabel };
  const notConnected = { ...libraryScreens['library-not-connected'], initialParams };
  return (
    <Stack
      name="library"
      testID="library-stack"
      screens={{ ...libraryScreens, 'library-not-connected': notConnected }}
      options={{ headerBackTitle: backLabel }}
    />
  );
}
