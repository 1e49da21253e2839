import { isKestria } from '@/config';
import { translate } from '@/i18n';

import { LibraryNavigation } from './screens/library';
import { RecyclingNavigation } from './screens/recycling';
import { SportNavigation } from './screens/sport';
import { ScreensIndex } from './ScreensIndex';
import { noHeader, Stack } from './Stack';

/** Two tabs have the library's stack; its sign-in must return to the one that started it. */
function library(redirectUrl: string) {
  const Library = () => (
    <LibraryNavigation redirectUrl={redirectUrl} backLabel={translate('general.overview')} />
  );
  return { getComponent: () => Library, options: noHeader };
}

const overviewScreens = {
  ...ScreensIndex,
  library: library('/library/redirect'),
  sport: { getComponent: () => SportNavigation, options: noHeader },
  recycling: { getComponent: () => RecyclingNavigation, options: noHeader },
};
const profileScreens = { ...ScreensIndex, library: library('/profile/connections/library/redirect') };

export function OverviewNavigation() {
  return <Stack name="overview-navigation" testID="overview-stack" screens={overviewScreens} />;
}

export function InboxNavigation() {
  return <Stack name="inbox" testID="contact-stack" screens={ScreensIndex} />;
}

export function WalletNavigation() {
  return <Stack name="wallet" testID="contact-stack" screens={ScreensIndex} />;
}

export function ContactNavigation() {
  return (
    <Stack
      name="contact"
      testID="contact-stack"
      screens={ScreensIndex}
      without={isKestria() ? ['contact-kestrian'] : []}
    />
  );
}

export function ProfileNavigation() {
  return <Stack name="profile" testID="profile-stack" screens={profileScreens} />;
}
