import config from '@/config';
import { FullLibraryList } from '@/features/library/screens/FullLibraryList';
import { LibraryMemberships } from '@/features/library/screens/LibraryMemberships';
import { LibraryNotConnected } from '@/features/library/screens/LibraryNotConnected';
import { LibraryOverview } from '@/features/library/screens/LibraryOverview';
import { LibraryStackContext } from '@/features/library/stackContext';
import type { LibraryRouteParams } from '@/routes/params/library';
import { useLibraryConnection } from '@/store';

import { type Screens, Stack } from '../Stack';

const libraryScreens: Screens<keyof LibraryRouteParams> = {
  'library-overview': { getComponent: () => LibraryOverview },
  'library-memberships': { getComponent: () => LibraryMemberships },
  'full-library-list': { getComponent: () => FullLibraryList },
  'library-not-connected': { getComponent: () => LibraryNotConnected },
};

/**
 * `redirectUrl` is the app path to which the library's sign-in page returns. The connection screen stays registered
 * when the link is made, so that it can replace itself with the page that the citizen came for.
 */
export function LibraryNavigation({ redirectUrl, backLabel }: { redirectUrl: string; backLabel: string }) {
  const { isConnected } = useLibraryConnection();
  return (
    <LibraryStackContext value={{ redirectUrl: `${config.SCHEME}:/${redirectUrl}`, isConnected }}>
      <Stack
        name="library"
        testID="library-stack"
        screens={libraryScreens}
        without={isConnected ? [] : ['library-overview', 'library-memberships', 'full-library-list']}
        options={{ headerBackTitle: backLabel }}
      />
    </LibraryStackContext>
  );
}
