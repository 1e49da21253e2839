export { ConsentExplanation } from './components/ConsentExplanation';
export { NotificationControls } from './components/NotificationControls';
export { useLocalAppDownload } from './localApp';
export { CollectUserData } from './screens/CollectUserData';
export { ServiceVouchers } from './screens/ServiceVouchers';
