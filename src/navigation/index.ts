export { NavigationLogger } from './logger';
export { Navigation } from './Navigation';
export { CollectUserData, ServiceVouchers } from './ScreensIndex';
