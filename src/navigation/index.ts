export { NavigationLogger } from '@/routes/logger';

export { Navigation } from './Navigation';
export { CollectUserData, ServiceVouchers } from './screens/onboarding';
