import { addressScreens } from './screens/address';
import { certificatesScreens } from './screens/certificates';
import { chatScreens } from './screens/chat';
import { contactScreens } from './screens/contact';
import { debugScreens } from './screens/debug';
import { eventsScreens } from './screens/events';
import { homeScreens } from './screens/home';
import { inboxScreens } from './screens/inbox';
import { jobsScreens } from './screens/jobs';
import { newsScreens } from './screens/news';
import { openFilesScreens } from './screens/open-files';
import { profileScreens } from './screens/profile';
import { recyclingScreens } from './screens/recycling';
import { themesScreens } from './screens/themes';
import { walletScreens } from './screens/wallet';
import { webviewScreens } from './screens/webview';

/** The screens that the tabs' stacks choose from. A feature with a stack of its own builds it in its file. */
export const ScreensIndex = {
  ...addressScreens,
  ...certificatesScreens,
  ...chatScreens,
  ...contactScreens,
  ...debugScreens,
  ...eventsScreens,
  ...homeScreens,
  ...inboxScreens,
  ...jobsScreens,
  ...newsScreens,
  ...openFilesScreens,
  ...profileScreens,
  ...recyclingScreens,
  ...themesScreens,
  ...walletScreens,
  ...webviewScreens,
};
