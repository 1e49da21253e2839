export { ConsentExplanation } from './components/ConsentExplanation';
export { NotificationControls } from './components/NotificationControls';
export { useLocalAppDownload } from './localApp';
